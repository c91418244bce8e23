import { collection, doc, serverTimestamp } from 'firebase/firestore';
import { getDownloadURL, ref, uploadBytesResumable } from 'firebase/storage';
import { checkConnection } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { storage } from '@/services/backend/storage';
import { transact } from '@/services/backend/transact';
import { codeOf } from '@/utils/errorFields';
import { waitAtMost } from '@/utils/waitAtMost';
import type { ContactMessage } from './contactMessage';

const DAYS_KEPT = 20;
/** A slow line may take its time with a photo; one on which nothing moves for so long is lost. */
const PATIENCE = 20_000;

type Attempt = { id: string; imageUrl?: string; mayHaveArrived?: boolean };
/** By the very object: a message that was changed after a failure is another one. */
const attempts = new WeakMap<ContactMessage, Attempt>();

/**
 * Fails when the backend does not answer, and then for good: nothing is sent later. The next try with the same
 * message goes to the same document, so a message whose answer was lost is not stored twice.
 */
export async function storeContactMessage(message: ContactMessage): Promise<void> {
  if (!(await checkConnection())) throw new Error('network unavailable');
  const messages = collection(db, 'contact_messages');
  const attempt = attempts.get(message) ?? { id: doc(messages).id };
  attempts.set(message, attempt);

  const { photo, ...texts } = message;
  attempt.imageUrl ??= photo ? await storePhoto(photo) : '';
  const content = {
    ...texts,
    imageUrl: attempt.imageUrl,
    status: 'new',
    createdAt: serverTimestamp(),
    deleteAt: daysFromNow(DAYS_KEPT),
  };
  try {
    // Without a second attempt: it would be refused if only the answer to the first was lost.
    const write = transact(
      async (transaction) => Boolean(transaction.set(doc(messages, attempt.id), content)),
      { maxAttempts: 1 },
    );
    if (!(await waitAtMost(write, PATIENCE))) throw new Error('network unavailable');
  } catch (error) {
    const isRefused = codeOf(error) === 'permission-denied';
    // Nobody may write over a stored message, so this refusal tells that the last attempt arrived after all.
    if (isRefused && attempt.mayHaveArrived) return;
    attempt.mayHaveArrived ||= !isRefused;
    throw error;
  }
}

function daysFromNow(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
}

async function storePhoto(photo: File): Promise<string> {
  const name = photo.name.split(/[\\/]/).pop() || 'upload.jpg';
  const target = ref(storage, `contact_images/${Date.now()}_${name}`);
  const upload = uploadBytesResumable(target, photo);
  const giveUp = () => upload.cancel();
  let patience = setTimeout(giveUp, PATIENCE);
  let most = 0;
  upload.on('state_changed', ({ bytesTransferred }) => {
    if (bytesTransferred <= most) return; // after a break the count starts lower again
    most = bytesTransferred;
    clearTimeout(patience);
    patience = setTimeout(giveUp, PATIENCE);
  });
  try {
    await upload;
  } finally {
    clearTimeout(patience);
  }
  const address = await waitAtMost(getDownloadURL(target), PATIENCE);
  if (!address) throw new Error('network unavailable');
  return address;
}
