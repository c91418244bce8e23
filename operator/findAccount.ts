import type { DocumentReference } from 'firebase-admin/firestore';
import { UsageError } from './command';
import type { AdminServices } from './connect';

export interface Account {
  uid: string;
  ref: DocumentReference;
  data: Record<string, unknown>;
}

/** By e-mail address or id. */
export async function findAccount({ auth, db }: AdminServices, who: string): Promise<Account> {
  const signIn = who.includes('@') ? await auth.getUserByEmail(who).catch(() => null) : { uid: who };
  const found = signIn?.uid.match(/^[^/]+$/) ? await db.doc(`users/${signIn.uid}`).get() : undefined;
  if (!found?.exists) throw new UsageError(`There is no account "${who}".`);
  return { uid: found.id, ref: found.ref, data: found.data()! };
}

export const nameOf = (account: Record<string, unknown>) =>
  String(account.companyName || account.name || account.email || account.uid);
