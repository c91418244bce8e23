import {
  doc,
  getDocs,
  getDocsFromServer,
  limit,
  query,
  serverTimestamp,
  where,
  writeBatch,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { shouldRunThrottled } from '@/services/caches/timedCache';
import { meterQuery } from '@/services/meters/readMeter';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import type { RegistryRecord } from '@/utils/documents/registryExpiryFor';
import { expiryNoticesFor } from './expiryNotices';
import type { NotificationDocument } from './notificationDocument';
import { changeNotifications, notificationsOf } from './notificationStore';

const DAY = 86_400_000;

/** Of the read ones; what is left of more goes on the next days. */
const MOST_REMOVED = 200;

/** What was read more than a day ago goes, once a day. */
export async function removeOldNotifications(uid: string) {
  if (!(await shouldRunThrottled(`@keldo_notif_cleanup_at_${uid}`, DAY))) return;
  const { docs } = await getDocs(query(notificationsOf(uid), where('read', '==', true), limit(MOST_REMOVED)));
  meterQuery('Okunmuş bildirimler', docs);
  const isOld = ({ readAt, createdAt }: Partial<NotificationDocument>) => {
    const time = readTime(readAt ?? createdAt);
    return time !== null && Date.now() - time > DAY;
  };
  const removed = docs.filter((document) => isOld(document.data())).map(({ id }) => id);
  if (removed.length > 0) await changeNotifications(uid, { removed });
}

/** Tells the seafarer once a day which registry papers end soon; what is still in the list is not told again. */
export async function warnOfExpiry(uid: string, record: RegistryRecord) {
  if (!(await shouldRunThrottled(`@keldo_doc_expiry_check_at_${uid}`, DAY))) return;
  const notices = expiryNoticesFor(record);
  if (notices.length === 0) return;
  // The backend has to say it: what this device does not remember may be there, and must not be written again.
  const { docs } = await getDocsFromServer(
    query(notificationsOf(uid), where('type', '==', 'document_expiry')),
  );
  const told = new Set(docs.map(({ id }) => id));
  const batch = writeBatch(db);
  const untold = notices.filter(({ id }) => !told.has(id));
  for (const { id, ...notice } of untold)
    batch.set(doc(notificationsOf(uid), id), {
      ...notice,
      createdAt: serverTimestamp(),
    } satisfies NewDocument<NotificationDocument>);
  if (untold.length > 0) await batch.commit();
}
