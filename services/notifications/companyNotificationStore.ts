import { collection, doc, limit, onSnapshot, orderBy, query, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { Watch } from '@/services/liveData/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import type { CompanyNotification } from './companyNotification';

const LIST_SIZE = 50;
const listOf = (companyUid: string) => collection(db, 'users', companyUid, 'notifications');

export const watchCompanyNotifications: Watch<{ notifications: CompanyNotification[] | null }> = (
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
  for (const id of ids) batch.update(doc(listOf(companyUid), id), { read: true, isRead: true });
  return batch.commit();
}
