import { collection, doc, orderBy, query, serverTimestamp } from 'firebase/firestore';
import { updateAccount } from '@/services/account/accountStore';
import { isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { readDocs } from '@/services/backend/readDocs';
import { transact } from '@/services/backend/transact';
import { meterQuery } from '@/services/meters/readMeter';
import type { NewDocument } from '@/services/storedDocument';
import { quietly } from '@/utils/quietly';
import type { FeedbackNote } from './feedbackNote';

const notesOf = (owner: string) => collection(db, 'feedback', owner, 'notes');

/** The notes of a seafarer or a company about all screens, newest first. */
export async function readNotes(owner: string): Promise<FeedbackNote[]> {
  const { docs } = await readDocs(query(notesOf(owner), orderBy('createdAt', 'desc')));
  meterQuery('Geri bildirim notları', docs);
  return docs.map((document) => ({ ...document.data(), id: document.id }));
}

/** Fails without a connection, at once and for good: a plain write would wait, and arrive after all. */
export async function addNote(owner: string, note: Pick<FeedbackNote, 'text' | 'page' | 'authorName'>) {
  if (!isConnected()) throw new Error('network unavailable');
  const created = doc(notesOf(owner));
  await transact(
    async (transaction) => {
      transaction.set(created, {
        ...note,
        status: 'beklemede',
        createdAt: serverTimestamp(),
      } satisfies NewDocument<FeedbackNote>);
    },
    { maxAttempts: 1 },
  );
  // Only tells the support team where to look; the note is stored without it too.
  updateAccount(owner, { hasPendingFeedback: true }).catch(quietly);
}
