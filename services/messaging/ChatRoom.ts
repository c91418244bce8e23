import { subscribeConnection } from '@/services/backend/connection';
import { codeOf } from '@/utils/errorFields';
import { Listeners } from '@/utils/Listeners';
import type { MessagePreview } from '@/utils/messaging/messagePreview';
import { quietly } from '@/utils/quietly';
import type { ChatActor } from './chatActor';
import { getChatCache, saveChatCache } from './chatCache';
import type { ChatKind, ReceivedMessage } from './chatMessage';
import { type ChatSummary, isUnread, markThreadRead, switchChat, watchSummary } from './chatSummary';
import type { ChatSwitches } from './chatSwitches';
import { type ChatThread, otherIn } from './chatThread';
import { deleteForEveryone } from './deleteForEveryone';
import type { ChatPerson } from './directChat';
import { flushPendingMessages } from './flushPendingMessages';
import {
  deleteMessageForUser,
  fetchMessage,
  fetchOlderMessages,
  markMessagesAsRead,
  subscribeToAllMessages,
  toggleReaction,
} from './messageStore';
import { pendingMessages, subscribePendingMessages, takeBackPendingMessage } from './pendingMessages';
import { otherOfApplication } from './roomDetails';
import { type MessageContent, sendChatMessage } from './sendChatMessage';
import { TypingSignal } from './TypingSignal';
import { setTyping, subscribeToTyping } from './typing';

const WINDOW = 100;
const PAGE = 50;
const TYPING_SHOWN = 5_000;
/** A new application's chat opens to its sides a moment after the application itself. */
const FIRST_PAUSE = 500;

/** The backend does not have it yet. */
export type ShownMessage = ReceivedMessage & { pending?: true };

export type ChatRoomState = {
  /** Oldest first, without those that the reader has hidden. */
  messages: readonly ShownMessage[];
  isLoading: boolean;
  hasOlder: boolean;
  isLoadingOlder: boolean;
  isOtherTyping: boolean;
  /** What was new when the room was opened. */
  firstUnread: { id: string; count: number } | null;
  /** Null when there is none, undefined until that is known. */
  summary: ChatSummary | null | undefined;
  /** There is no such chat, or not for this reader. */
  isMissing: boolean;
};

export type ChatRoomOptions = {
  preview: MessagePreview;
  /** Until the first letter counts as typing. */
  typingDelay?: number;
};

const START: ChatRoomState = {
  messages: [],
  isLoading: true,
  hasOlder: true,
  isLoadingOlder: false,
  isOtherTyping: false,
  firstUnread: null,
  summary: undefined,
  isMissing: false,
};

/** One chat while it is open: every room draws its state and calls its deeds. */
export class ChatRoom {
  #state = START;
  #listeners = new Listeners();
  /** Before the live ones, oldest first. */
  #older: readonly ReceivedMessage[] = [];
  #live: readonly ReceivedMessage[];
  /** The page before the oldest message that is shown, fetched before it is wanted. */
  #ahead: { oldest: number; page: Promise<ReceivedMessage[]> } | undefined;
  #hasAnswer = false;
  /** False while the reader looks elsewhere: then nothing counts as read. */
  #isFocused = false;
  /** Already reported as read: a refusal must not start it anew. */
  #marked = new Set<string>();
  #mayClear = true;
  #typing: TypingSignal;
  #typingTimer: ReturnType<typeof setTimeout> | undefined;
  #isRefused = false;
  #retry: ReturnType<typeof setTimeout> | undefined;
  #pause = FIRST_PAUSE;
  #stopMessages = () => {};
  #stops: (() => void)[];

  constructor(
    readonly thread: ChatThread,
    /** A company's name and logo may come later. */
    public me: ChatActor,
    private readonly options: ChatRoomOptions,
  ) {
    const { kind, chatId } = thread;
    this.#live = getChatCache(chatId);
    const { length } = this.#live;
    // A device remembers as much as the live window holds: what is less was the whole chat.
    this.#show({ isLoading: length === 0, hasOlder: length === 0 || length >= WINDOW });
    this.#typing = new TypingSignal(
      (isTyping) => setTyping(kind, chatId, me.uid, isTyping),
      options.typingDelay,
    );
    this.#listen();
    this.#stops = [
      () => this.#stopMessages(),
      subscribeToTyping(kind, chatId, me.uid, this.#showTyping),
      subscribePendingMessages(() => this.#show()),
      subscribeConnection(() => this.#markRead()),
      watchSummary(thread, (summary) => {
        this.#publish({ summary });
        this.#judge();
        this.#markRead();
      }),
    ];
  }

  getState = () => this.#state;
  subscribe = this.#listeners.subscribe;

  close(): void {
    for (const stop of this.#stops.splice(0)) stop();
    clearTimeout(this.#typingTimer);
    clearTimeout(this.#retry);
    this.#typing.stop();
  }

  /** Shows a message at once; it arrives as soon as there is a connection. `other` is who a direct chat is with. */
  send(content: MessageContent, replyTo?: ReceivedMessage, other?: ChatPerson): void {
    this.#typing.stop();
    sendChatMessage(this.thread, this.me, content, { preview: this.options.preview, replyTo, other });
  }

  /** The composer's text has changed. */
  type = (text: string) => this.#typing.change(text);

  setFocused(isFocused: boolean): void {
    this.#isFocused = isFocused;
    this.#markRead();
  }

  async loadOlder(): Promise<void> {
    const { isLoadingOlder, hasOlder } = this.#state;
    const oldest = (this.#older[0] ?? this.#live[0])?.createdAt;
    if (isLoadingOlder || !hasOlder || typeof oldest !== 'number') return;
    this.#publish({ isLoadingOlder: true });
    try {
      const ahead = this.#ahead?.oldest === oldest ? this.#ahead.page : this.#fetchBefore(oldest);
      this.#ahead = undefined;
      const page = await ahead;
      const known = new Set([...this.#older, ...this.#live].map(({ id }) => id));
      const more = page.filter(({ id }) => !known.has(id));
      this.#older = [...more, ...this.#older];
      this.#show({ hasOlder: more.length > 0 });
      const next = more[0]?.createdAt;
      if (next === undefined) return;
      // Whoever scrolls on finds the next page here. Its failure shows when it is wanted.
      this.#ahead = { oldest: next, page: this.#fetchBefore(next) };
      this.#ahead.page.catch(() => {});
    } catch (error) {
      // The next scroll asks again.
      quietly(error);
    } finally {
      this.#publish({ isLoadingOlder: false });
    }
  }

  /** Several messages may share a moment: those of the oldest one come again. */
  #fetchBefore(oldest: number): Promise<ReceivedMessage[]> {
    const { kind, chatId } = this.thread;
    return fetchOlderMessages(kind, chatId, oldest + 1, PAGE + 1);
  }

  react = (id: string, emoji: string) =>
    this.#change([id], (kind, chatId) => toggleReaction(kind, chatId, id, emoji, this.me.uid));
  /** What still waits for a connection is not sent any more. */
  async hide(id: string): Promise<void> {
    if (takeBackPendingMessage(id)) return;
    await this.#change([id], (kind, chatId) => deleteMessageForUser(kind, chatId, id, this.me.uid));
  }

  async deleteForEveryone(id: string): Promise<void> {
    if (takeBackPendingMessage(id)) return;
    // Quotes are newer than what they quote: the room holds them all.
    const quotes = [...this.#older, ...this.#live].flatMap((message) =>
      message.replyTo?.messageId === id && message.replyTo.text ? message.id : [],
    );
    const { thread, me } = this;
    const { summary } = this.#state;
    const reader =
      thread.kind === 'direct' ? otherIn(thread.chatId, me.uid) : summary && otherOfApplication(summary, me);
    await this.#change([id, ...quotes], () =>
      deleteForEveryone(me.uid, { ...thread, id, quotes, reader: reader ?? undefined }),
    );
  }

  /** Mutes the chat or blocks the other party, or takes that back. */
  flip = (field: keyof ChatSwitches) =>
    switchChat(this.thread, field, this.me.uid, !this.#state.summary?.[field]?.[this.me.uid]).catch(quietly);

  /** What the backend has afterwards is shown. */
  async #change(
    ids: readonly string[],
    deed: (kind: ChatKind, chatId: string) => Promise<void>,
  ): Promise<void> {
    const { kind, chatId } = this.thread;
    try {
      await deed(kind, chatId);
    } catch {
      return;
    }
    // No listener tells of the older ones.
    const older = ids.filter((id) => this.#older.some((message) => message.id === id));
    if (older.length === 0) return;
    const fetchAnew = async (id: string) =>
      [id, await fetchMessage(kind, chatId, id).catch(() => null)] as const;
    const renewed = new Map(await Promise.all(older.map(fetchAnew)));
    this.#older = this.#older.map((message) => {
      const now = renewed.get(message.id);
      return now ? { ...now, id: message.id } : message;
    });
    this.#show();
  }

  #publish(change: Partial<ChatRoomState>): void {
    this.#state = { ...this.#state, ...change };
    this.#listeners.tell();
  }

  #listen = () => {
    const { kind, chatId } = this.thread;
    this.#isRefused = false;
    this.#stopMessages = subscribeToAllMessages(kind, chatId, this.#receive, WINDOW, () => {
      this.#isRefused = true;
      this.#pause *= 2;
      this.#judge();
    });
  };

  /** Refused messages of a chat that exists are asked for again. */
  #judge(): void {
    const { summary } = this.#state;
    if (!this.#isRefused || summary === undefined) return;
    clearTimeout(this.#retry);
    if (summary) this.#retry = setTimeout(this.#listen, this.#pause);
    else this.#publish({ isMissing: true });
  }

  #receive = (received: ReceivedMessage[]) => {
    const { chatId } = this.thread;
    const last = new Map(this.#live.map((message) => [message.id, message]));
    // What has not changed stays the same object, so that its row is not drawn again.
    const live = received.map((message) => {
      const known = last.get(message.id);
      return known && JSON.stringify(known) === JSON.stringify(message) ? known : message;
    });
    this.#older = this.#olderThan(live);
    this.#live = live;
    saveChatCache(chatId, live);
    const isFirst = !this.#hasAnswer;
    this.#hasAnswer = true;
    const unread = isFirst ? this.#unreadIds() : [];
    // A new application's chat may have refused a message a moment ago.
    if (isFirst) void flushPendingMessages();
    this.#show({
      isLoading: false,
      ...((isFirst || live.length < WINDOW) && { hasOlder: live.length >= WINDOW }),
      ...(unread[0] && { firstUnread: { id: unread[0], count: unread.length } }),
    });
    this.#markRead();
  };

  /** New messages push old ones out of the live window; they stay in sight. */
  #olderThan(live: readonly ReceivedMessage[]): readonly ReceivedMessage[] {
    if (live.length < WINDOW) return [];
    const ids = new Set(live.map(({ id }) => id));
    // After a long absence there may be a gap, which only new pages fill.
    if (!this.#live.some(({ id }) => ids.has(id))) return [];
    const start = live[0]!.createdAt ?? 0;
    return [...this.#older, ...this.#live].filter(
      ({ id, createdAt = 0 }) => !ids.has(id) && createdAt <= start,
    );
  }

  #show(change?: Partial<ChatRoomState>): void {
    const { chatId, kind } = this.thread;
    const me = this.me.uid;
    const unsent = new Map(
      pendingMessages()
        .filter(
          (entry) => entry.chatId === chatId && entry.chatType === kind && entry.message.senderId === me,
        )
        .map((entry) => [entry.messageId ?? entry.localId, entry]),
    );
    const received = [...this.#older, ...this.#live]
      .filter(({ deletedFor }) => !deletedFor?.[me])
      .map((message): ShownMessage => (unsent.delete(message.id) ? { ...message, pending: true } : message));
    const waiting = [...unsent].map(
      ([id, { message, createdAt }]): ShownMessage => ({ ...message, id, createdAt, pending: true }),
    );
    this.#publish({ ...change, messages: [...received, ...waiting] });
  }

  #unreadIds = () =>
    this.#live
      .filter(({ senderId, readBy }) => senderId !== this.me.uid && !readBy?.[this.me.uid])
      .map(({ id }) => id);

  #markRead(): void {
    if (!this.#isFocused || !this.#hasAnswer) return;
    const { kind, chatId } = this.thread;
    const ids = this.#unreadIds().filter((id) => !this.#marked.has(id));
    for (const id of ids) this.#marked.add(id);
    markMessagesAsRead(kind, chatId, ids, this.me.uid).catch(quietly);
    const { summary } = this.#state;
    if (this.#mayClear && summary && isUnread(this.thread, this.me, summary))
      markThreadRead(this.thread, this.me, summary).catch((error) => {
        if (codeOf(error) === 'permission-denied') this.#mayClear = false;
      });
  }

  #showTyping = (isOtherTyping: boolean) => {
    clearTimeout(this.#typingTimer);
    this.#publish({ isOtherTyping });
    if (isOtherTyping)
      this.#typingTimer = setTimeout(() => this.#publish({ isOtherTyping: false }), TYPING_SHOWN);
  };
}
