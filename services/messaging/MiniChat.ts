import { isWatched, subscribeAttention } from '@/services/attention';
import { checkConnection, subscribeConnection } from '@/services/backend/connection';
import { codeOf } from '@/utils/errorFields';
import { quietly } from '@/utils/quietly';
import type { ChatActor } from './chatActor';
import type { ReceivedMessage } from './chatMessage';
import {
  type ChatSummary,
  isUnread,
  markThreadRead,
  summaryAfter,
  watchSummary,
  writeSummary,
} from './chatSummary';
import { threadOf } from './chatThread';
import { type ChatPerson, directChatId } from './directChat';
import { ensureDirectChat } from './directChats';
import { sendMessage, subscribeToAllMessages } from './messageStore';
import { TypingSignal } from './TypingSignal';
import { setTyping, subscribeToTyping } from './typing';

const WINDOW = 50;
const TYPING_PAUSE = 1_500;

export type MiniChatMe = Omit<ChatActor, 'uploaderUid'>;
type Publish = (change: { messages?: readonly ReceivedMessage[]; isOtherTyping?: boolean }) => void;

/** A direct chat with text alone, while its small window is open. */
export class MiniChat {
  readonly #id: string;
  readonly #typing: TypingSignal;
  readonly #stops: (() => void)[];
  #isShown = false;
  #summary: ChatSummary | null = null;
  /** After a refusal the mark would go and come back without end. */
  #mayClear = true;

  constructor(
    private readonly me: MiniChatMe,
    private readonly other: ChatPerson,
    publish: Publish,
  ) {
    this.#id = directChatId(me.uid, other.uid);
    const id = this.#id;
    ensureDirectChat(me, other).catch(quietly); // the first message makes it
    this.#typing = new TypingSignal((isTyping) => setTyping('direct', id, me.uid, isTyping), 0, TYPING_PAUSE);
    this.#stops = [
      subscribeToAllMessages(
        'direct',
        id,
        (messages) => {
          publish({ messages });
          this.#isShown = true;
          this.#markRead();
        },
        WINDOW,
      ),
      subscribeToTyping('direct', id, me.uid, (isOtherTyping) => publish({ isOtherTyping })),
      watchSummary(threadOf(id), (summary) => {
        this.#summary = summary;
        this.#markRead();
      }),
      subscribeAttention(this.#markRead),
      subscribeConnection(this.#markRead),
    ];
  }

  #markRead = () => {
    const [thread, summary] = [threadOf(this.#id), this.#summary];
    if (!summary || !isUnread(thread, this.me, summary)) return;
    if (!this.#isShown || !this.#mayClear || !isWatched()) return;
    markThreadRead(thread, this.me, summary).catch((error) => {
      if (codeOf(error) === 'permission-denied') this.#mayClear = false;
    });
  };

  type = (text: string) => this.#typing.change(text);

  /** Fails when the message could not be sent: nothing waits for a connection here. */
  async send(text: string): Promise<void> {
    this.#typing.stop();
    const { me, other } = this;
    if (!(await checkConnection())) throw new Error('No connection');
    await sendMessage('direct', this.#id, { text, senderId: me.uid, senderType: me.side, type: 'text' });
    const thread = threadOf(this.#id);
    const firestoreUpdate = summaryAfter(thread, me, text, other);
    await writeSummary({ firestoreCollection: thread.collection, docId: this.#id, firestoreUpdate }).catch(
      quietly,
    );
  }

  close(): void {
    for (const stop of this.#stops.splice(0)) stop();
    this.#typing.stop();
  }
}
