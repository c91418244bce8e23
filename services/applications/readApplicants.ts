import { collection, doc, getDoc, getDocs, onSnapshot, query, where } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import type { Application } from './application';

/** By seafarer. Who is missing has no account that this company may read. */
export type KnownAccounts = Map<string, AccountDocument>;

export async function readApplications(companyUid: string, jobId: string): Promise<Application[]> {
  const { docs } = await getDocs(
    query(collection(db, 'applications'), where('companyUid', '==', companyUid), where('jobId', '==', jobId)),
  );
  meterQuery('company-jobs · applicants', docs);
  return docs.map((found) => ({ ...found.data(), id: found.id }) as Application);
}

/** Adds the accounts that are still missing. One by one: the access rules look up one link for each. */
export async function readAccounts(applications: readonly Application[], known: KnownAccounts) {
  const missing = new Set(applications.map(({ candidateUid }) => candidateUid));
  await Promise.all(
    [...missing].map(async (uid) => {
      if (!uid || known.has(uid)) return;
      const account = await getDoc(doc(db, 'users', uid)).catch(() => undefined);
      if (account?.exists()) known.set(uid, account.data());
    }),
  );
}

/** What is missing, closed or out of reach is passed over: then the list's own copy stays. */
const follow = <Fields>(path: string, receive: (fields: Fields) => void) =>
  onSnapshot(
    doc(db, path),
    (found) => found.exists() && receive({ ...found.data(), id: found.id } as Fields),
    () => {},
  );

export const followApplication = (id: string, receive: (application: Application) => void) =>
  follow(`applications/${id}`, receive);
export const followAccount = (uid: string, receive: (account: AccountDocument) => void) =>
  follow(`users/${uid}`, receive);
