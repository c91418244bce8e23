import type { Query } from 'firebase-admin/firestore';
import type { Application } from '@/services/applications/application';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { db } from '../shared/backend';

const AT_ONCE = 50;

type Step = {
  /** Asked of the application as it stands by then: the seafarer may answer at the same moment. */
  isDue: (stored: Application) => boolean;
  change: DocumentChange<Application>;
  noticeOf: (stored: Application) => NewDocument<NotificationDocument> & { userId: string };
};

/** Moves interview requests whose time has come, each with its notice or not at all. */
export async function moveRequests(query: Query, { isDue, change, noticeOf }: Step): Promise<void> {
  const { docs } = await query.get();
  const move = ({ ref }: (typeof docs)[number]) =>
    db.runTransaction(async (transaction) => {
      const stored = { ...(await transaction.get(ref)).data(), id: ref.id } as Application;
      if (stored.status !== 'interview_requested' || !isDue(stored)) return;
      transaction.update(ref, change);
      const notice = noticeOf(stored);
      if (notice.userId)
        transaction.create(db.collection(`users/${notice.userId}/notifications`).doc(), notice);
    });
  for (let start = 0; start < docs.length; start += AT_ONCE)
    await Promise.all(docs.slice(start, start + AT_ONCE).map(move));
}
