import {
  collection,
  type DocumentChange,
  limit,
  onSnapshot,
  orderBy,
  type QueryDocumentSnapshot,
  query,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { showNativeNotification } from '@/services/desktop/showNativeNotification';
import { localBackend } from '@/services/settings';
import { readTime } from '@/utils/dates/readTime';
import { quietly } from '@/utils/quietly';
import { resolveNotificationPath } from '@/utils/resolveNotificationPath';
import { newsFilter } from './newsFilter';
import type { NotificationDocument } from './notificationDocument';
import { startWebPush } from './startWebPush';

const FEED_SIZE = 5;

/** Each once, however often this page begins to listen anew. */
const told = new Set<string>();
const isUntold = ({ time, data }: ReturnType<typeof readNews>) => {
  const key = `${data.notificationId} ${time}`;
  return !told.has(key) && told.add(key);
};

export type Reader = {
  uid: string;
  companyUid?: string | null;
  role?: string;
  /** Leads the page to an address, when a notification is pressed. */
  open: (address: string) => void;
};

/**
 * Shows what happens from now on to the reader, and to the company that the reader acts for, until the
 * returned function is called.
 */
export function announceNotifications(reader: Reader) {
  const { uid, companyUid, role } = reader;
  const owners = new Set([uid, companyUid || uid]);
  const stops = [...owners].map((owner) => watchFeed(owner, reader));
  if (!localBackend) stops.push(startWebPush(uid, role));
  return () => {
    for (const stop of stops) stop();
  };
}

const timeOf = (notice: QueryDocumentSnapshot) => readTime(notice.get('createdAt'));

function watchFeed(owner: string, { role, open }: Reader) {
  const pickNews = newsFilter<ReturnType<typeof readNews>>(FEED_SIZE);
  const known = new Map<string, number | null>();
  /** A further notice may take the place of an earlier one; one that was merely read keeps its time. */
  const isNews = ({ doc }: DocumentChange) => {
    const time = timeOf(doc);
    // Written here, and told with the server's time: it would be another one then.
    if (time === null && doc.metadata.hasPendingWrites) return false;
    const isNew = known.get(doc.id) !== time;
    known.set(doc.id, time);
    return isNew;
  };
  return onSnapshot(
    query(collection(db, 'users', owner, 'notifications'), orderBy('createdAt', 'desc'), limit(FEED_SIZE)),
    // Metadata tell when the server has answered: until then the list is what this device remembers.
    { includeMetadataChanges: true },
    (feed) => {
      const added = feed.docChanges().filter((change) => change.type !== 'removed' && isNews(change));
      const news = pickNews(
        {
          added: added.map(({ doc }) => readNews(doc, role)),
          times: feed.docs.map(timeOf),
          fromCache: feed.metadata.fromCache,
        },
        Date.now(),
      );
      for (const { title, text, icon, data } of news.filter(isUntold))
        showNativeNotification(title, text, icon, data, open);
    },
    quietly, // what was shown stays, the next start tries again
  );
}

function readNews(document: QueryDocumentSnapshot, role?: string) {
  const fields: Partial<NotificationDocument> = document.data();
  const { title, body, message, content, createdAt, icon } = fields;
  return {
    time: readTime(createdAt),
    title: title || 'Keldo Videvida',
    text: body || message || content || 'Yeni bir bildiriminiz var.',
    icon: typeof icon === 'string' && icon.startsWith('http') ? icon : undefined,
    data: {
      notificationId: document.id,
      url: resolveNotificationPath(fields, role) ?? undefined,
    },
  };
}
