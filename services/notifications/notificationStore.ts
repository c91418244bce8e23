import { collection, doc, orderBy, query, serverTimestamp, writeBatch } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchPages } from '@/services/backend/watchPages';
import type { DocumentChange } from '@/services/storedDocument';
import type { NotificationDocument } from './notificationDocument';

export const notificationsOf = (uid: string) => collection(db, 'users', uid, 'notifications');

export const watchNewestNotifications: Watch<LiveItems<NotificationDocument>> = (uid, ...answers) =>
  watchPages('Bildirim listesi', query(notificationsOf(uid), orderBy('createdAt', 'desc')), ...answers);

export type NotificationChange = {
  read?: readonly string[];
  /** Read just now: it goes a day later. */
  seen?: readonly string[];
  removed?: readonly string[];
};

/** Settles when the backend has it, which offline is never: the live list shows it at once. */
export function changeNotifications(uid: string, { read = [], seen = [], removed = [] }: NotificationChange) {
  const batch = writeBatch(db);
  const update = (id: string, change: DocumentChange<NotificationDocument>) =>
    batch.update(doc(notificationsOf(uid), id), change);
  for (const id of read) update(id, { read: true, isRead: true });
  for (const id of seen) update(id, { read: true, isRead: true, readAt: serverTimestamp() });
  for (const id of removed) batch.delete(doc(notificationsOf(uid), id));
  return batch.commit();
}
