import { isDeepStrictEqual } from 'node:util';
import { type DocumentSnapshot, FieldValue } from 'firebase-admin/firestore';
import { onDocumentUpdated } from 'firebase-functions/firestore';
import type { Application } from '@/services/applications/application';
import type { ChatMessage } from '@/services/messaging/chatMessage';
import type { ChatSwitches } from '@/services/messaging/chatSwitches';
import type { DirectChat } from '@/services/messaging/directChat';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { beginningOf } from '@/utils/text/beginningOf';
import { DATABASE, db, REGION, tree } from '../shared/backend';
import { createOnce } from '../shared/createOnce';
import type { Chat } from './chat';
import { keepBlocks } from './keepBlocks';

const LONGEST = 200;

/** Who hears of a message, from whom, and which chat a press opens; nothing when nobody has to hear of it. */
type Telling = { to: string; from: string; about: Partial<NotificationDocument> };

const TELLINGS: Record<Chat['kind'], (chat: DocumentSnapshot, sender: string) => Telling | undefined> = {
  application: (chat, sender) => {
    const { companyUid, candidateUid, companyName, candidateName } = chat.data() as Application;
    if (!companyUid || !candidateUid) return undefined;
    const about = { type: 'chat_message' as const, appId: chat.id };
    return sender === candidateUid
      ? { to: companyUid, from: candidateName || 'Aday', about }
      : { to: candidateUid, from: companyName || 'Şirket', about };
  },
  direct: (chat, sender) => {
    const to = chat.id.split('_').find((uid) => uid !== sender);
    const { participantInfo }: Partial<DirectChat> = chat.data() ?? {};
    const from = participantInfo?.[sender]?.name || 'Yeni mesaj';
    return to ? { to, from, about: { type: 'direct_message', chatId: chat.id } } : undefined;
  },
  support: (chat, sender) =>
    sender === chat.id
      ? undefined
      : { to: chat.id, from: 'Keldo Resmî Destek', about: { type: 'support_chat', userId: chat.id } },
};

async function newestMessage(kind: Chat['kind'], id: string) {
  const messages = tree().ref(`chats/${kind}/${id}/messages`);
  const newest = (await messages.orderByChild('createdAt').limitToLast(1).get()).val();
  return Object.entries<ChatMessage>(newest ?? {})[0];
}

/** A summary's new time tells of a message: the other party gets a notice of it, unless it has been read already. */
const tellOf = (kind: Chat['kind'], collection: string) =>
  onDocumentUpdated({ document: `${collection}/{id}`, database: DATABASE, region: REGION }, async (event) => {
    const { before, after } = event.data!;
    if (!isDeepStrictEqual(before.get('blockedBy'), after.get('blockedBy')))
      await keepBlocks({ kind, id: after.id }, collection);
    const time = readTime(after.get('lastMessageTime'));
    if (time === null || time === readTime(before.get('lastMessageTime'))) return;
    const [key, message] = (await newestMessage(kind, after.id)) ?? [];
    if (!message || message.deletedForEveryone) return;
    const telling = TELLINGS[kind](after, message.senderId);
    if (!telling) return;
    const { to, from, about } = telling;
    const { mutedBy, blockedBy } = after.data() as ChatSwitches;
    if (mutedBy?.[to] || blockedBy?.[to] || message.readBy?.[to]) return;
    const notices = db.collection(`users/${to}/notifications`);
    const notice = notices.doc(`message-${key}`);
    // By chat where a notice names it: a company has many with something unread.
    const { type, appId, chatId } = about;
    const earlier = await (appId
      ? notices.where('appId', '==', appId)
      : chatId
        ? notices.where('chatId', '==', chatId)
        : notices.where('type', '==', type)
    ).get();
    await createOnce<Omit<NotificationDocument, 'id'>>(notice, {
      ...{ ...about, userId: to, senderUid: message.senderId },
      ...{ title: `💬 ${from}`, body: beginningOf(message.text, LONGEST) },
      ...{ createdAt: FieldValue.serverTimestamp(), read: false },
    } satisfies NewDocument<NotificationDocument>);
    // A lively chat would drive everything else out of the list: only its newest message stands there.
    await Promise.all(
      earlier.docs
        .filter((old) => old.id !== notice.id && old.get('type') === type)
        .map(({ ref }) => ref.delete()),
    );
  });

export const tellOfApplicationMessage = tellOf('application', 'applications');
export const tellOfDirectMessage = tellOf('direct', 'directChats');
export const tellOfSupportMessage = tellOf('support', 'support_chats');
