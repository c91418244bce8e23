import { collection, doc, query, serverTimestamp, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import { listSource } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import type { SeafarerNote } from './seafarerNote';

const notes = collection(db, 'seafarerNotes');
const timeOf = ({ updatedAt }: SeafarerNote) => readTime(updatedAt) ?? 0;

/** All companies' notes on a seafarer, live, newest first. */
export const seafarerNotesSource = listSource<SeafarerNote>(
  async () => (seafarerUid, publish, fail) =>
    watchList(
      'Şirket notları',
      query(notes, where('seafarerUid', '==', seafarerUid)),
      publish,
      fail,
      (one, other) => timeOf(other) - timeOf(one),
    ),
);

type Written = { seafarerUid: string; companyUid: string; companyName: string; note: string };

export const saveSeafarerNote = (written: Written) =>
  inOneStep(async (transaction) => {
    const { seafarerUid, companyUid } = written;
    transaction.set(
      doc(notes, `${seafarerUid}_${companyUid}`),
      {
        ...written,
        createdAt: serverTimestamp(),
        updatedAt: serverTimestamp(),
      } satisfies NewDocument<SeafarerNote>,
      { merge: true },
    );
  });
