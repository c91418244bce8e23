/*
 * Names a chat by its kind and id, and derives from these where its summary and messages stand.
 * Requests from outside go through `readChat`, which checks both parts before they become pieces
 * of a path; `isPartyOf` then decides whether the caller belongs to the chat.
 */
import type { ChatMessage } from '@/services/messaging/chatMessage';
import type { ChatParties } from '@/services/messaging/chatParties';
import { tree } from '../shared/backend';
import type { Caller } from '../shared/callable';
import { invalid, isPathSegment } from '../shared/input';

/** Where the summaries of each kind of chat stand. */
const SUMMARIES = {
  application: 'applications',
  support: 'support_chats',
  direct: 'directChats',
} as const;

export interface Chat {
  kind: keyof typeof SUMMARIES;
  id: string;
}

export const summaryPath = ({ kind, id }: Chat) => `${SUMMARIES[kind]}/${id}`;

/**
 * Looks at own keys only, so an inherited name such as `toString` is no kind.
 */
export const isChatKind = (kind: unknown): kind is Chat['kind'] =>
  typeof kind === 'string' && Object.hasOwn(SUMMARIES, kind);

export async function newestMessage({ kind, id }: Chat) {
  const messages = tree().ref(`chats/${kind}/${id}/messages`);
  const newest = (await messages.orderByChild('createdAt').limitToLast(1).get()).val();
  // The pair of message id and message, or undefined when the chat has none.
  return Object.entries<ChatMessage>(newest ?? {})[0];
}

export function readChat({ chatType, chatId }: { chatType?: unknown; chatId?: unknown }): Chat {
  if (!isChatKind(chatType) || !isPathSegment(chatId)) throw invalid('Sohbet bulunamadı.');
  return { kind: chatType, id: chatId };
}

/** Whether the caller may read a chat. In chats, staff are their company. */
export async function isPartyOf({ kind, id }: Chat, { uid, role, account }: Caller): Promise<boolean> {
  const me = role === 'sub-user' ? account.companyUid : uid;
  // Without this, an undefined uid would equal the missing sides of an application chat that has
  // no parties.
  if (!me) return false;
  if (kind === 'support') return id === me;
  // The id joins two uids with an underscore: `a_b` belongs to `a` and to `b`.
  if (kind === 'direct') return id.startsWith(`${me}_`) || id.endsWith(`_${me}`);
  const parties: ChatParties | null = (await tree().ref(`chatParties/${id}`).get()).val();
  return parties?.companyUid === me || parties?.candidateUid === me;
}
