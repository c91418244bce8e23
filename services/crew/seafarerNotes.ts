import { collection, doc, onSnapshot, query, serverTimestamp, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveSource } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { inOneStep } from './changeMember';
import type { SeafarerNote } from './seafarerNote';

const notes = collection(db, 'seafarerNotes');
const timeOf = ({ updatedAt }: SeafarerNote) => readTime(updatedAt) ?? 0;

/** All companies' notes on a seafarer, live, newest first. */
export const seafarerNotesSource: LiveSource<{ notes: SeafarerNote[] }> = {
  start: () => ({ notes: [] }),
  load: async () => (seafarerUid, publish) =>
    onSnapshot(
      query(notes, where('seafarerUid', '==', seafarerUid)),
      ({ docs }) => {
        meterQuery('Şirket notları', docs, 'listen');
        const found = docs.map((stored) => ({ ...stored.data(), id: stored.id }) as SeafarerNote);
        publish({ notes: found.sort((one, other) => timeOf(other) - timeOf(one)) });
      },
      () => {}, // the last ones stay
    ),
};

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
