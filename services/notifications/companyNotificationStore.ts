import { collection, doc, limit, onSnapshot, orderBy, query, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { DocumentChange } from '@/services/storedDocument';
import type { NotificationDocument } from './notificationDocument';

const LIST_SIZE = 50;
const listOf = (companyUid: string) => collection(db, 'users', companyUid, 'notifications');

export const watchCompanyNotifications: Watch<{ notifications: NotificationDocument[] | null }> = (
  companyUid,
  publish,
) => {
  let hasAnswered = false;
  return onSnapshot(
    query(listOf(companyUid), orderBy('createdAt', 'desc'), limit(LIST_SIZE)),
    ({ docs }) => {
      meterQuery('Sirket bildirim zili limit(50)', docs, 'listen');
      hasAnswered = true;
      publish({ notifications: docs.map((document) => ({ ...document.data(), id: document.id })) });
    },
    () => hasAnswered || publish({ notifications: [] }),
  );
};

/** Settles when the backend has it, which offline is never: the list shows it at once. */
export function markNotificationsRead(companyUid: string, ids: readonly string[]): Promise<void> {
  const batch = writeBatch(db);
  for (const id of ids) {
    const read = { read: true, isRead: true } satisfies DocumentChange<NotificationDocument>;
    batch.update(doc(listOf(companyUid), id), read);
  }
  return batch.commit();
}
