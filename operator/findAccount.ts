import type { CollectionReference, DocumentReference } from 'firebase-admin/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { UsageError } from './command';
import type { AdminServices } from './connect';

export interface Account {
  uid: string;
  /** Knows the fields: a misspelt one in an update does not compile. */
  ref: DocumentReference<AccountDocument, AccountDocument>;
  data: AccountDocument;
}

/** By e-mail address or id. */
export async function findAccount({ auth, db }: AdminServices, who: string): Promise<Account> {
  const signIn = who.includes('@') ? await auth.getUserByEmail(who).catch(() => null) : { uid: who };
  const accounts = db.collection('users') as CollectionReference<AccountDocument, AccountDocument>;
  const found = signIn?.uid.match(/^[^/]+$/) ? await accounts.doc(signIn.uid).get() : undefined;
  const data = found?.data();
  if (!found || !data) throw new UsageError(`There is no account "${who}".`);
  return { uid: found.id, ref: found.ref, data };
}

/**
 * What commands take for an account: the address of its sign-in. The one in the document is its owner's word, and may be
 * another account's.
 */
export const addressOf = async ({ auth }: AdminServices, uid: string): Promise<string> =>
  (await auth.getUser(uid).catch(() => undefined))?.email ?? uid;

export const nameOf = (account: AccountDocument) =>
  String(account.companyName || account.name || account.email || account.uid);
