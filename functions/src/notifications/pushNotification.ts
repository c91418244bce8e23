import { FieldValue } from 'firebase-admin/firestore';
import { onDocumentWritten } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { push } from '../services/push';
import { DATABASE, db, REGION } from '../shared/backend';

/**
 * Brings a new notification to the recipient's devices. A data message: one with a notification record of
 * its own would be shown twice.
 */
export const pushNotification = onDocumentWritten(
  { document: 'users/{uid}/notifications/{id}', database: DATABASE, region: REGION },
  async ({ params, data }) => {
    const notification = data?.after.data();
    // A further notice may take the place of an earlier one; one that was merely read keeps its time.
    const last = data?.before.data();
    if (!notification || (last && readTime(last.createdAt) === readTime(notification.createdAt))) return;
    const recipient = db.doc(`users/${params.uid}`);
    const account: AccountDocument | undefined = (await recipient.get()).data();
    if (!account || account.status === 'banned') return;
    const tokens = new Set([...(account.pushTokens ?? []), account.pushToken ?? ''].filter(Boolean));
    const message = {
      ...messageOf(notification),
      notificationId: params.id, // an open page shows it under the same mark: the later one replaces the other
      role: account.role ?? 'candidate', // a press leads companies and seafarers to different screens
    };
    const gone = await push([...tokens], message);
    if (gone.length)
      await recipient.update({
        pushTokens: FieldValue.arrayRemove(...gone),
      } satisfies DocumentChange<AccountDocument>);
  },
);

/** Push data holds texts only; ids and the like go along, so that a tap finds its screen. */
export function messageOf(notification: Record<string, unknown>): Record<string, string> {
  const { data, body, message, content, ...fields } = notification;
  const texts = Object.entries({ ...fields, ...(data as object | undefined) }).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  return {
    ...Object.fromEntries(texts),
    body: String(body || message || content || 'Yeni bir bildiriminiz var.'),
  };
}
