import { deleteApp, initializeApp } from 'firebase/app';
import { createUserWithEmailAndPassword, deleteUser, inMemoryPersistence, type User } from 'firebase/auth';
import { collection, doc, getDocFromServer, serverTimestamp, type Transaction } from 'firebase/firestore';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import { openAuth } from '@/services/backend/auth';
import { callFunction } from '@/services/backend/callFunction';
import { db } from '@/services/backend/db';
import { onlyOnce } from '@/services/backend/onlyOnce';
import { requireConnection } from '@/services/backend/requireConnection';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { CompanyModule } from '@/services/company/accountFields';
import { firebaseConfig } from '@/services/settings';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import { nameProblem } from '@/utils/text/nameProblem';
import type { NewStaff, StaffMember } from './staffMember';

const recordOf = (companyUid: string, id: string) => doc(db, 'users', companyUid, 'subUsers', id);
const accountOf = (uid: string) => doc(db, 'users', uid);

export const watchStaff: Watch<LiveItems<StaffMember>> = (companyUid, ...answers) =>
  watchList('Alt kullanıcılar', collection(db, 'users', companyUid, 'subUsers'), ...answers);

/** Both documents of a person or neither: the account decides what the person may do, the record what the company sees. */
async function together(write: (transaction: Transaction) => void) {
  await requireConnection();
  await onlyOnce(write);
}

/** Signs somebody up on a second instance of the client, so that the company stays signed in on the first. */
export async function createStaff(companyUid: string, member: NewStaff): Promise<void> {
  const problem = nameProblem(member.name);
  if (problem) throw new Error(tx(problem));
  await requireConnection();
  const second = initializeApp(firebaseConfig, `secondary-${Date.now()}`);
  try {
    const email = member.email.trim();
    const signIn = openAuth(second, inMemoryPersistence);
    const { user } = await createUserWithEmailAndPassword(signIn, email, member.password);
    await writeNewStaff(companyUid, user, { ...member, email });
  } finally {
    deleteApp(second).catch(quietly);
  }
}

async function writeNewStaff(companyUid: string, user: User, { name, email, permissions }: NewStaff) {
  const { uid } = user;
  const record = {
    ...{ uid, name, email, companyUid, permissions },
    role: 'sub-user',
    createdAt: serverTimestamp(),
  } satisfies NewDocument<StaffMember>;
  const account = {
    ...record,
    status: 'Chosen',
    providers: ['password'],
  } satisfies NewDocument<AccountDocument>;
  try {
    await together((transaction) =>
      transaction.set(recordOf(companyUid, uid), record).set(accountOf(uid), account),
    );
  } catch (error) {
    // On a bad line every answer may have been lost, and without the sign-in they would stand in the list for nothing.
    const stored = await getDocFromServer(recordOf(companyUid, uid)).catch(() => null);
    if (stored?.exists()) return;
    await deleteUser(user).catch(quietly); // or the address would be taken at the next try
    throw error;
  }
}

export const setPermission = (
  companyUid: string,
  { id, uid }: StaffMember,
  module: CompanyModule,
  isPermitted: boolean,
) =>
  together((transaction) => {
    const change: DocumentChange<StaffMember> = { [`permissions.${module}`]: isPermitted };
    transaction.update(recordOf(companyUid, id), change);
    if (uid) transaction.update(accountOf(uid), change);
  });

export async function deleteStaff(companyUid: string, { id, uid }: StaffMember): Promise<void> {
  await together((transaction) => {
    transaction.delete(recordOf(companyUid, id));
    if (uid) transaction.delete(accountOf(uid));
  });
  // Without documents the sign-in opens nothing any more.
  if (uid) await callFunction('deleteSubUserAuth', { subUserUid: uid }).catch(quietly);
}
