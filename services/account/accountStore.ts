import {
  doc,
  getDoc,
  getDocFromCache,
  getDocFromServer,
  onSnapshot,
  serverTimestamp,
  setDoc,
  type Transaction,
  updateDoc,
  waitForPendingWrites,
} from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { CompanysOwn } from '@/services/company/companysOwn';
import { istemciPlatformu } from '@/services/desktop/istemciPlatformu';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { asDocuments } from '@/utils/documents/asDocuments';
import { asRegistryRecord } from '@/utils/documents/asRegistryRecord';
import { waitAtMost } from '@/utils/waitAtMost';
import type { AccountDocument } from './accountDocument';

export type AccountSnapshot = {
  /** None when there is no such document. */
  document: AccountDocument | undefined;
  /** The server has not been heard yet. */
  fromCache: boolean;
};

const accountOf = (uid: string) => doc(db, 'users', uid);

/** What no screen writes back as a whole; the other lists keep all that stands in them. */
function inShape(account: AccountDocument | undefined) {
  if (!account?.gemiadamiData && !account?.documents) return account;
  const { gemiadamiData, documents } = account;
  return {
    ...account,
    ...(gemiadamiData && {
      gemiadamiData: asRegistryRecord(gemiadamiData) as AccountDocument['gemiadamiData'],
    }),
    ...(documents && { documents: asDocuments(documents) as AccountDocument['documents'] }),
  };
}

// Metadata too: "missing in the cache" and "missing on the server" are two different answers.
export const watchAccount = (
  uid: string,
  receive: (snapshot: AccountSnapshot) => void,
  fail: (error: Error) => void,
) =>
  onSnapshot(
    accountOf(uid),
    { includeMetadataChanges: true },
    (snapshot) => {
      meterQuery('AuthContext · users/{uid}', [snapshot], 'listen');
      receive({ document: inShape(snapshot.data()), fromCache: snapshot.metadata.fromCache });
    },
    fail,
  );

export const updateAccount = (uid: string, change: DocumentChange<AccountDocument>) =>
  updateDoc(accountOf(uid), change);

/** Now or not at all: a plain write would wait on the device for a line, and nobody could be forgotten there. */
const stamp = (
  uid: string,
  change: DocumentChange<AccountDocument>,
  writeMore = (_transaction: Transaction) => {},
) =>
  transact(async (transaction) => writeMore(transaction.update(accountOf(uid), change)), {
    maxAttempts: 1,
  });

const HOUR = 3_600_000;

/**
 * Tells that somebody is there, once an hour: each change of an account sets server functions to work. Who has only
 * begun to register has no account yet.
 */
async function stampVisit(uid: string, state: Pick<AccountDocument, 'sessionActive' | 'lastPlatform'>) {
  const account = (await getDoc(accountOf(uid))).data();
  const isKnown = Object.entries(state).every(
    ([field, value]) => account?.[field as keyof typeof state] === value,
  );
  const lastVisit = readTime(account?.lastActiveAt) ?? 0;
  if (!account || (isKnown && Math.abs(Date.now() - lastVisit) < HOUR)) return;
  await stamp(uid, { ...state, lastActiveAt: serverTimestamp() });
}

export const stampActivity = (uid: string) => stampVisit(uid, {});

export const stampSignIn = (uid: string) =>
  stampVisit(uid, { sessionActive: true, lastPlatform: istemciPlatformu() });

/** A company's account is open to everybody: where it is told news stands in its own document. */
const companysOwn = (uid: string) => doc(db, 'companies', uid);

/** This browser alone is pushed to from now on. */
export const storePushToken = (uid: string, role: string | undefined, token: string) =>
  role === 'company'
    ? setDoc(companysOwn(uid), { pushTokens: [token] } satisfies CompanysOwn, { merge: true })
    : updateAccount(uid, { pushTokens: [token], pushToken: token, lastTokenUpdate: serverTimestamp() });

const stampSignOut = (uid: string, role: string | undefined) =>
  stamp(
    uid,
    { sessionActive: false, lastActiveAt: serverTimestamp(), pushToken: '', pushTokens: [] },
    (transaction) => {
      if (role === 'company')
        transaction.set(companysOwn(uid), { pushTokens: [] } satisfies CompanysOwn, { merge: true });
    },
  );

/** Its presence tells every device that this person has been asked for a review and gave one. */
export const stampReview = (uid: string) => updateAccount(uid, { reviewCompletedAt: serverTimestamp() });

const PATIENCE = 2_000;
/**
 * What has not arrived then keeps the account's documents on the device. Without a line only they are waited for who
 * have written something; a busy device needs its time to tell that nobody has.
 */
const PATIENCE_FOR_WRITES = { online: 10_000, offline: 5_000 };

/**
 * Notes the sign-out, and tells whether the backend has all that was written in this account's name. Never fails.
 * Another page that stands still behind a box of the browser may hold the store of documents: then nobody can tell, and
 * they do not stay for the next person, who could not even sign in beside that page.
 */
export async function takeLeave(uid: string, role?: string): Promise<boolean> {
  let isAllWritten = false;
  let isStoreHeld = true;
  const written = waitForPendingWrites(db).then(() => {
    isAllWritten = true;
  });
  const answer = () => {
    isStoreHeld = false;
  };
  void getDocFromCache(accountOf(uid)).then(answer, answer);
  await Promise.allSettled([
    waitAtMost(written, PATIENCE_FOR_WRITES[isConnected() ? 'online' : 'offline']),
    waitAtMost(stampSignOut(uid, role), PATIENCE),
  ]);
  return isAllWritten || (isStoreHeld && isConnected());
}

export const writeLanguage = (uid: string, dil: string) => updateAccount(uid, { dil });

/** What the backend says, never the cache: people are let in or registered by it. */
export const readAccount = async (uid: string): Promise<AccountDocument | undefined> =>
  (await getDocFromServer(accountOf(uid))).data();

/** In a transaction, because a plain write would wait without end for a lost connection, and arrive after all. */
export const createAccount = (uid: string, document: AccountDocument) =>
  transact(async (transaction) => void transaction.set(accountOf(uid), document), {
    maxAttempts: 2,
  });
