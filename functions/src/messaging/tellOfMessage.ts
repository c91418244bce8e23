import { isDeepStrictEqual } from 'node:util';
import { type DocumentSnapshot, FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { ChatSwitches } from '@/services/messaging/chatSwitches';
import type { DirectChat } from '@/services/messaging/directChat';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { asName } from '@/utils/text/asName';
import { beginningOf } from '@/utils/text/beginningOf';
import { db, following } from '../shared/backend';
import { createOnce } from '../shared/createOnce';
import { type Chat, newestMessage, summaryPath } from './chat';
import { ABOUT, noticesOf, readersSince, settleNotices, unreadField } from './chatNotices';
import { keepBlocks } from './keepBlocks';
import { correctSummary } from './sumUpMessage';

const LONGEST = 200;

/** Who hears of a message, and from whom; nothing when nobody has to hear of it. */
type Telling = { to: string; from: string };

const TELLINGS: Record<Chat['kind'], (chat: DocumentSnapshot, sender: string) => Telling | undefined> = {
  application: (chat, sender) => {
    const { companyUid, candidateUid, companyName, candidateName } = chat.data() as Application;
    if (!companyUid || !candidateUid) return undefined;
    return sender === candidateUid
      ? { to: companyUid, from: asName(candidateName) || 'Aday' }
      : { to: candidateUid, from: asName(companyName) || 'Şirket' };
  },
  direct: (chat, sender) => {
    const to = chat.id.split('_').find((uid) => uid !== sender);
    const { participantInfo }: Partial<DirectChat> = chat.data() ?? {};
    const from = asName(participantInfo?.[sender]?.name) || 'Yeni mesaj';
    return to ? { to, from } : undefined;
  },
  support: (chat, sender) => (sender === chat.id ? undefined : { to: chat.id, from: 'Keldo Resmî Destek' }),
};

/** The newest message was read before its summary came, as happens behind a slow line: there is nothing new in the chat. */
const clearUnread = (chat: DocumentSnapshot, field: string) =>
  db.runTransaction(async (transaction) => {
    const now = await transaction.get(chat.ref);
    const isSame = readTime(now.get('lastMessageTime')) === readTime(chat.get('lastMessageTime'));
    if (isSame && now.get(field) === true) transaction.update(chat.ref, { [field]: false });
  });

/** A further application or invitation takes the place of the last one. Whom the other side has blocked stays so. */
const restoreBlocks = ({ ref }: DocumentSnapshot, { blockedBy }: ChatSwitches) =>
  db.runTransaction(async (transaction) => {
    const now = await transaction.get(ref);
    if (now.exists && !now.get('blockedBy')) transaction.update(ref, { blockedBy });
  });

const noticeId = (messageKey: string) => `message-${messageKey}`;

/**
 * A lively chat would drive everything else out of the list: only its newest message stands there. While the notice of
 * the message `key` was written, a newer one may have been told of, or this one taken back.
 */
async function keepNewest(chat: Chat, key: string, reader: string): Promise<void> {
  const [newestKey = key, newest] = (await newestMessage(chat)) ?? [];
  const notices = await noticesOf(reader, ABOUT[chat.kind](chat.id));
  const isNewestTold = notices.some(({ id }) => id === noticeId(newestKey));
  const kept = isNewestTold && newest?.deletedForEveryone ? null : noticeId(isNewestTold ? newestKey : key);
  const outdated = notices.filter(({ id }) => id !== kept);
  await Promise.all(outdated.map(({ ref }) => ref.delete()));
}

/** A summary's new time tells of a message: the other party gets a notice of it, unless it has been read already. */
const tellOf = (kind: Chat['kind']) =>
  onDocumentUpdated(following(summaryPath({ kind, id: '{id}' })), async (event) => {
    const { before, after } = event.data!;
    if (!isDeepStrictEqual(before.get('blockedBy'), after.get('blockedBy'))) {
      if (!after.get('blockedBy')) await restoreBlocks(after, before.data() as ChatSwitches);
      await keepBlocks({ kind, id: after.id });
    }
    if (readersSince(kind, before, after).length > 0) await settleNotices(kind, before);
    const time = readTime(after.get('lastMessageTime'));
    if (time === null || time === readTime(before.get('lastMessageTime'))) return;
    const [key, message] = (await newestMessage({ kind, id: after.id })) ?? [];
    if (!key || !message || message.deletedForEveryone) return;
    await correctSummary(after, message);
    const telling = TELLINGS[kind](after, message.senderId);
    if (!telling) return;
    const { to, from } = telling;
    const { mutedBy, blockedBy } = after.data() as ChatSwitches;
    if (message.readBy?.[to]) return clearUnread(after, unreadField(kind, after, to));
    if (mutedBy?.[to] || blockedBy?.[to]) return;
    const about = ABOUT[kind](after.id);
    const notice = db.doc(`users/${to}/notifications/${noticeId(key)}`);
    await createOnce<Omit<NotificationDocument, 'id'>>(notice, {
      ...{ ...about, userId: to, senderUid: message.senderId },
      ...{ title: `💬 ${from}`, body: beginningOf(message.text, LONGEST) },
      ...{ createdAt: FieldValue.serverTimestamp(), read: false },
    } satisfies NewDocument<NotificationDocument>);
    await keepNewest({ kind, id: after.id }, key, to);
    await settleNotices(kind, after); // read while the notice was on its way
  });

export const tellOfApplicationMessage = tellOf('application');
export const tellOfDirectMessage = tellOf('direct');
export const tellOfSupportMessage = tellOf('support');
