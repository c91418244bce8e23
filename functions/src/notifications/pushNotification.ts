import { type DocumentData, FieldValue } from 'firebase-admin/firestore';
import { onDocumentCreated, onDocumentUpdated } from 'firebase-functions/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CompanysOwn } from '@/services/company/companysOwn';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { push } from '../services/push';
import { DATABASE, db, REGION } from '../shared/backend';

const NOTICE = { document: 'users/{uid}/notifications/{id}', database: DATABASE, region: REGION } as const;

/**
 * Brings a notification to the recipient's devices. A data message: one with a notification record of its own would be
 * shown twice.
 */
async function tellDevices({ uid, id }: { uid: string; id: string }, notification: DocumentData) {
  const recipient = db.doc(`users/${uid}`);
  const account: AccountDocument | undefined = (await recipient.get()).data();
  if (!account || account.status === 'banned') return;
  const own = db.doc(`companies/${uid}`);
  const { pushTokens = [] }: CompanysOwn = (account.role === 'company' && (await own.get()).data()) || {};
  const stored = [...(account.pushTokens ?? []), account.pushToken ?? '', ...pushTokens];
  const message = {
    ...messageOf(notification),
    notificationId: id, // an open page shows it under the same mark: the later one replaces the other
    role: account.role ?? 'candidate', // a press leads companies and seafarers to different screens
  };
  const gone = await push([...new Set(stored.filter(Boolean))], message);
  if (gone.length === 0) return;
  const change = { pushTokens: FieldValue.arrayRemove(...gone) };
  await recipient.update(change satisfies DocumentChange<AccountDocument>);
  if (pushTokens.length) await own.update(change satisfies DocumentChange<CompanysOwn>);
}

export const pushNotification = onDocumentCreated(NOTICE, ({ params, data }) =>
  tellDevices(params, data!.data()),
);

/** A further notice may take the place of an earlier one; one that was merely read keeps its time. */
export const pushRenewedNotification = onDocumentUpdated(NOTICE, async ({ params, data }) => {
  const [last, notification] = [data!.before.data(), data!.after.data()];
  if (readTime(last.createdAt) !== readTime(notification.createdAt)) await tellDevices(params, notification);
});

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
