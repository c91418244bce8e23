import { collection, doc, query, serverTimestamp, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { inOneStep } from '@/services/backend/inOneStep';
import { listSource } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import type { SeafarerNote } from './seafarerNote';

const notes = () => collection(db, 'seafarerNotes');
const timeOf = ({ updatedAt }: SeafarerNote) => readTime(updatedAt) ?? 0;

/** All companies' notes on a seafarer, live, newest first. */
export const seafarerNotesSource = listSource<SeafarerNote>(
  async () => (seafarerUid, publish, fail) =>
    watchList(
      'Şirket notları',
      query(notes(), where('seafarerUid', '==', seafarerUid)),
      publish,
      fail,
      (one, other) => timeOf(other) - timeOf(one),
    ),
);

type Written = { seafarerUid: string; companyUid: string; companyName: string; note: string };

/**
 * Replaces the company's note, of which `read` is what stood there when it was last shown. A colleague's newer one stays and
 * comes back, to be read first.
 */
export const saveSeafarerNote = (written: Written, read = '') =>
  inOneStep(async (transaction) => {
    const { seafarerUid, companyUid } = written;
    const place = doc(notes(), `${seafarerUid}_${companyUid}`);
    const stored = (await transaction.get(place)).data() as SeafarerNote | undefined;
    if (stored?.note && ![read, written.note].includes(stored.note)) return stored;
    transaction.set(
      place,
      {
        ...written,
        createdAt: serverTimestamp(),
        updatedAt: serverTimestamp(),
      } satisfies NewDocument<SeafarerNote>,
      { merge: true },
    );
    return null;
  });
