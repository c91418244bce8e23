import { type DocumentSnapshot, FieldValue, Timestamp } from 'firebase-admin/firestore';
import { onValueCreated } from 'firebase-functions/database';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { ChatMessage } from '@/services/messaging/chatMessage';
import type { ChatSwitches } from '@/services/messaging/chatSwitches';
import type { ChatPerson, DirectChat } from '@/services/messaging/directChat';
import { readTime } from '@/utils/dates/readTime';
import { MESSAGE_PREVIEWS, TAKEN_BACK } from '@/utils/messaging/messagePreview';
import { asName } from '@/utils/text/asName';
import { beginningOf } from '@/utils/text/beginningOf';
import { unlessGone } from '../account/unlessGone';
import { auth, db, REGION } from '../shared/backend';
import { hasConfirmedAddress } from '../shared/callable';
import { createOnce } from '../shared/createOnce';
import { isPathSegment } from '../shared/input';
import { type Chat, isChatKind, newestMessage, summaryPath } from './chat';
import { unreadField } from './chatNotices';

const LONGEST = 500;

const accountOf = async (uid: string): Promise<AccountDocument | undefined> =>
  isPathSegment(uid) ? (await db.doc(`users/${uid}`).get()).data() : undefined;

/** Whether the access rules would take a summary from this side. Keldo's own staff has no account, and writes its own. */
async function mayWrite(uid: string, kind: Chat['kind']): Promise<boolean> {
  const account = await accountOf(uid);
  // In chats, staff are their company.
  if (!account || account.status === 'banned' || account.role === 'sub-user') return false;
  // One that waits for its approval speaks with Keldo alone.
  if (account.role === 'company' && kind !== 'support') return account.status === 'Chosen';
  // Its sign-in may have been deleted right after the message.
  return hasConfirmedAddress((await auth.getUser(uid).catch(unlessGone))?.emailVerified, account);
}

function cardOf(uid: string, account: AccountDocument): ChatPerson | undefined {
  const name = asName(account.role === 'company' ? account.companyName : account.name);
  return name ? { uid, name, photoURL: account.photoURL || null } : undefined;
}

/** The first word to somebody. Nothing is opened with an account that is gone. */
async function openDirectChat(id: string): Promise<void> {
  const participants = id.split('_');
  const accounts = await Promise.all(participants.map(accountOf));
  if (participants.length !== 2 || participants[0]! >= participants[1]! || !accounts.every(Boolean)) return;
  const cards = participants.flatMap((uid, side) => cardOf(uid, accounts[side]!) ?? []);
  await createOnce<Omit<DirectChat, 'id'>>(db.doc(`directChats/${id}`), {
    participants,
    participantInfo: Object.fromEntries(cards.map((card) => [card.uid, card])),
    ...{ lastMessage: '', lastMessageTime: null, lastSenderId: null },
    unread: Object.fromEntries(participants.map((uid) => [uid, false])),
    ...{ createdAt: FieldValue.serverTimestamp(), updatedAt: FieldValue.serverTimestamp() },
  });
}

const previewsOf = (message: ChatMessage) =>
  Object.values(MESSAGE_PREVIEWS).map((preview) => beginningOf(preview(message), LONGEST));

/** Both sides have written at once, and the summary of the earlier message came last: the newest one stands there again. */
export async function correctSummary(chat: DocumentSnapshot, newest: ChatMessage): Promise<void> {
  const shown = chat.get('lastMessage');
  const [lastMessage, ...others] = previewsOf(newest);
  if (shown === lastMessage || others.includes(shown)) return;
  await db.runTransaction(async (transaction) => {
    const now = await transaction.get(chat.ref);
    if (now.get('lastMessage') !== shown) return;
    const isDirect = now.get('lastSenderId') !== undefined;
    transaction.update(chat.ref, { lastMessage, ...(isDirect && { lastSenderId: newest.senderId }) });
  });
}

const isSummedUp = (chat: DocumentSnapshot, { createdAt = 0 }: ChatMessage) =>
  (readTime(chat.get('lastMessageTime')) ?? 0) >= createdAt;

/** The other side of the chat; in a support chat Keldo's staff. */
function readerOf({ kind, id }: Chat, chat: DocumentSnapshot, sender: string): string {
  const sides = kind === 'application' ? [chat.get('companyUid'), chat.get('candidateUid')] : id.split('_');
  return sides.find((uid) => uid !== sender) ?? 'support';
}

async function sumUp(thread: Chat): Promise<void> {
  const { kind, id } = thread;
  const summary = db.doc(summaryPath(thread));
  const [, message] = (await newestMessage(thread)) ?? [];
  if (!message || message.deletedForEveryone || isSummedUp(await summary.get(), message)) return;
  const { senderId, readBy, createdAt = 0 } = message;
  if (!(await mayWrite(senderId, kind))) return;
  if (kind === 'direct') await openDirectChat(id);
  const isWritten = await db.runTransaction(async (transaction) => {
    const chat = await transaction.get(summary);
    if (!chat.exists || isSummedUp(chat, message)) return false;
    const reader = readerOf(thread, chat, senderId);
    const { blockedBy } = chat.data() as ChatSwitches;
    if (blockedBy?.[reader]) return false;
    const time = Timestamp.fromMillis(createdAt);
    transaction.update(summary, {
      ...{ lastMessage: beginningOf(MESSAGE_PREVIEWS.full(message), LONGEST), lastMessageTime: time },
      ...(kind !== 'application' && { updatedAt: time }),
      ...(kind === 'direct' && { lastSenderId: senderId }),
      ...(!readBy?.[reader] && { [unreadField(kind, chat, reader)]: true }),
    });
    return true;
  });
  // Its sender may have taken it back in between.
  if (isWritten && (await newestMessage(thread))?.[1].deletedForEveryone)
    await summary.update({ lastMessage: TAKEN_BACK });
}

/**
 * A message stands in the other side's inbox, and is told of, by its chat's summary. The sender's program writes that one
 * after the message, unless it was closed in between: then it is made here, from the newest message, in whatever order
 * the messages are heard of. Functions of the realtime tree run where the tree lies.
 */
export const sumUpMessage = onValueCreated(
  { ref: 'chats/{kind}/{chat}/messages/{message}', region: REGION, retry: true },
  async ({ params: { kind, chat } }) => {
    if (isChatKind(kind)) await sumUp({ kind, id: chat });
  },
);
