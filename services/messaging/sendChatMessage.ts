import { MESSAGE_PREVIEWS, type MessagePreview } from '@/utils/messaging/messagePreview';
import type { ChatActor } from './chatActor';
import type { NewMessage, QuotedMessage, ReceivedMessage } from './chatMessage';
import { summaryAfter } from './chatSummary';
import { type ChatThread, threadOf } from './chatThread';
import { type ChatPerson, directChatId } from './directChat';
import { flushPendingMessages } from './flushPendingMessages';
import { newMessageId } from './messageStore';
import { enqueuePendingMessage } from './pendingMessages';

/** What the sender adds to a message of a kind. */
export type MessageContent = Omit<NewMessage, 'senderId' | 'senderType' | 'replyTo'>;

const quoted = ({ id, text, type, senderType, senderId }: ReceivedMessage): QuotedMessage => ({
  ...{ messageId: id, text: text ?? '', type: type ?? 'text' },
  ...{ senderType: senderType ?? 'company', senderId: senderId ?? '' },
});

type SendOptions = {
  preview: MessagePreview;
  replyTo?: ReceivedMessage;
  /** Who a direct chat is with, as far as it is known. */
  other?: ChatPerson;
};

/** The one road of every message: kept on the device first, sent as soon as there is a connection. */
export function sendChatMessage(
  thread: ChatThread,
  me: ChatActor,
  content: MessageContent,
  { preview, replyTo, other }: SendOptions,
): void {
  const { kind, chatId, collection } = thread;
  const message: NewMessage = {
    ...content,
    ...{ senderId: me.uid, senderType: me.side, type: content.type ?? 'text' },
    ...(replyTo && { replyTo: quoted(replyTo) }),
  };
  const now = Date.now();
  enqueuePendingMessage({
    localId: `local_${now}_${Math.random().toString(36).slice(2)}`,
    messageId: newMessageId(kind, chatId),
    ...{ chatType: kind, chatId, isSupport: kind === 'support', docId: chatId },
    ...{ message, firestoreCollection: collection, createdAt: now },
    firestoreUpdate: summaryAfter(thread, me, preview(message), other),
  });
  void flushPendingMessages();
}

/** A word to somebody, without an open room. */
export function sendDirectMessage(me: ChatActor, other: ChatPerson, text: string): void {
  const words = text.trim();
  if (!words) return;
  const thread = threadOf(directChatId(me.uid, other.uid));
  sendChatMessage(thread, me, { text: words }, { preview: MESSAGE_PREVIEWS.full, other });
}
