/*
 * Reads a single application with its interview questions and answers brought into shape, and
 * reports a finished interview through `trackEvent`. Reading keeps a record that is absent or
 * refused, which gives null, apart from one that could not be fetched, which throws. Rewarding
 * swallows its failures instead.
 */
import {
  collection,
  doc,
  type FirestoreError,
  getCountFromServer,
  getDoc,
  query,
  where,
} from 'firebase/firestore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { restartClient } from '@/services/backend/restartClient';
import { trackEvent } from '@/services/gamification/trackEvent';
import { readTime } from '@/utils/dates/readTime';
import { quietly } from '@/utils/quietly';
import { arrivingAs, asFields, asList, asMap, asStored, asText } from '@/utils/shapes';
import type { Application } from './application';

/** The access rules cannot look into lists and maps. */
const INTERVIEW = arrivingAs<Application>(
  asFields({ customQuestions: asList(asText), interviewAnswers: asMap(asText) }, asStored),
);

/** None when it does not exist, or is not the reader's to see. */
export async function readApplication(id: string): Promise<Application | null> {
  const found = await getDoc(doc(db, 'applications', id).withConverter(INTERVIEW)).catch(
    (error: FirestoreError) => {
      // A refusal leaves `found` undefined, which becomes null below; other errors go on to the
      // caller.
      if (error.code !== 'permission-denied') throw error;
    },
  );
  if (!found) return null;
  // A miss in the local cache does not prove that the server has no such record, so it must not
  // end as null.
  if (!found.exists() && found.metadata.fromCache) {
    if (isConnected()) await restartClient(); // the next try is not answered from memory again
    throw new Error('unavailable');
  }
  return found.exists() ? { ...found.data(), id: found.id } : null;
}

const DAY = 86_400_000;

/**
 * The server does the counting, so no documents are loaded; without a connection this fails.
 */
const countAnswered = async (uid: string) => {
  const mine = [where('candidateUid', '==', uid), where('status', '==', 'interview_submitted')];
  return (await getCountFromServer(query(collection(db, 'applications'), ...mine))).data().count;
};

/** Never fails: the answers have been sent by then. */
export async function rewardInterview(
  { interviewLaunchedAt }: Application,
  account: { uid: string; role?: string },
): Promise<void> {
  const launchedAt = readTime(interviewLaunchedAt);
  // Exactly 86,400,000 ms after the launch is still quick; an unreadable launch time never is.
  const isQuick = launchedAt !== null && Date.now() - launchedAt <= DAY;
  // When the count fails, the event still goes out, with a total of 1 and `respondedIn24h` false.
  const counted = await countAnswered(account.uid).then(
    (totalInterviews) => ({ totalInterviews, respondedIn24h: isQuick }),
    () => ({ totalInterviews: 1, respondedIn24h: false }),
  );
  const metadata = { description: 'Asenkron mülakat tamamlandı', ...counted };
  await trackEvent(account.uid, { type: 'interview_complete', metadata }, account).catch(quietly);
}
