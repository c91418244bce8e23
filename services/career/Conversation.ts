import { isStillStreamingOnServer, shouldUseLiveStream } from '@/services/assistants/answerRules';
import { newSessionId } from '@/services/assistants/chatSessions';
import { checkConnection, isConnected, subscribeConnection } from '@/services/backend/connection';
import { codeOf } from '@/utils/errorFields';
import type { AiChatMessage } from './aiChat';
import { buildChatHistory } from './buildChatHistory';
import { storePlaceholder, storeQuestion, watchMessages } from './chatStore';
import { type DisplayChatMessage, type LiveAnswerEntry, toDisplayMessage } from './displayMessage';
import { type Enclosure, getGeminiResponse } from './getGeminiResponse';
import { MentorAnswer } from './MentorAnswer';

const NOT_STARTED = 'Sohbet başlatılamadı. Lütfen tekrar deneyin.';
const NOT_SENT = 'Mesaj gönderilemedi. Lütfen tekrar deneyin.';

type Shown = { live: LiveAnswerEntry | undefined; message: DisplayChatMessage };

/** One conversation with the mentor, from its first question on. */
export class Conversation {
  #stored: readonly AiChatMessage[] = [];
  #shown = new WeakMap<AiChatMessage, Shown>();
  #answers = new Map<string, MentorAnswer>();
  /** The newest answer: the stop button is for it. */
  #followed: string | undefined;
  #unanswered = new Set<string>();
  #lastQuestion: Promise<unknown> = Promise.resolve();
  #isLeft = false;
  /** Before there was an answer to stop. */
  #isStoppedEarly = false;
  /** What was said in it has not come yet. */
  isOpening: boolean;
  #close = () => {};
  /** For questions, which need to know what was said before. */
  readonly #opened: Promise<void>;
  #open = () => {};

  constructor(
    private readonly uid: string,
    /** None before the first question. */
    public id: string | null,
    private readonly onChange: () => void,
  ) {
    this.isOpening = id !== null;
    this.#opened = new Promise((resolve) => {
      this.#open = resolve;
    });
    if (id) this.#watch(id);
  }

  /** Answers that are on their way go on without it. */
  leave(): void {
    this.#isLeft = true;
    // A question that waits for what was said before it needs it all the same.
    if (!this.isOpening || this.#unanswered.size === 0) this.#close();
    for (const answer of this.#answers.values()) answer.leave();
  }

  /** A message that has not changed stays the same object. */
  get messages(): readonly DisplayChatMessage[] {
    return this.#stored.map((stored) => {
      const live = this.#answers.get(stored.id)?.live;
      const known = this.#shown.get(stored);
      if (known && known.live === live) return known.message;
      const message = toDisplayMessage(stored, live);
      this.#shown.set(stored, { live, message });
      return message;
    });
  }

  get isGenerating(): boolean {
    return this.#unanswered.size > 0 || this.#running !== undefined;
  }

  /**
   * Settles when the question stands and its answer is on the way; fails with words for the seafarer. One that comes
   * earlier waits for that, and a second press asks nothing.
   */
  ask(question: string, enclosure: Enclosure): Promise<void> {
    if (this.#unanswered.has(question)) return Promise.resolve();
    this.#unanswered.add(question);
    this.onChange();
    const asked = this.#lastQuestion
      .then(() => this.#whenOpen())
      .then(() => this.#ask(question, enclosure))
      .finally(() => {
        this.#unanswered.delete(question);
        this.#isStoppedEarly = false;
        this.onChange();
      });
    this.#lastQuestion = asked.catch(() => {});
    return asked;
  }

  stop(): void {
    const answer = this.#running;
    if (answer) answer.stop();
    else this.#isStoppedEarly = this.#unanswered.size > 0;
  }

  get #running(): MentorAnswer | undefined {
    const answer = this.#followed && this.#answers.get(this.#followed);
    const stored = this.#stored.find(({ id }) => id === this.#followed);
    return answer && !answer.isOver && (!stored || shouldUseLiveStream(stored)) ? answer : undefined;
  }

  /** As stored, with the words of answers whose end is still on its way there. */
  get #said(): readonly AiChatMessage[] {
    return this.#stored.map((stored) => {
      const { isOver, live } = this.#answers.get(stored.id) ?? {};
      if (!isOver || !live || !shouldUseLiveStream(stored)) return stored;
      return { ...stored, text: live.text, toolsHistory: live.toolsHistory };
    });
  }

  /** Fails when the line is gone: the question belongs back into its field then. */
  async #whenOpen(): Promise<void> {
    if (!this.isOpening) return;
    let stop = () => {};
    const lost = new Promise<never>((_, reject) => {
      const hear = (isThere: boolean) => isThere || reject(new Error(NOT_SENT));
      stop = subscribeConnection(hear);
      if (hear(isConnected())) void checkConnection();
    });
    await Promise.race([this.#opened, lost]).finally(stop);
  }

  async #ask(question: string, enclosure: Enclosure): Promise<void> {
    const before = this.#said;
    const isNew = this.id === null;
    const failure = isNew ? NOT_STARTED : NOT_SENT;
    if (!isConnected()) throw new Error(failure);
    const session = this.id ?? newSessionId(this.uid);
    if (isNew) this.#watch(session);
    const isFirst = !before.some(({ sender }) => sender === 'user');
    const { images, files } = enclosure;
    const message = { uid: this.uid, session, text: question, isNew, isFirst, images, files };
    const fault = await storeQuestion(message).catch((error) => error ?? failure);
    if (fault) {
      const isGone = !isNew && codeOf(fault) === 'not-found'; // deleted on another device
      if (isNew || isGone) this.#begin();
      if (isGone) return this.#ask(question, enclosure);
      throw new Error(failure);
    }
    const startedAt = Date.now();
    const messageId = await storePlaceholder(this.uid, session, startedAt).catch(() => {
      throw new Error(NOT_STARTED);
    });
    const answer = this.#follow(session, messageId, startedAt);
    if (this.#isStoppedEarly) return answer.stop();
    getGeminiResponse({
      ...enclosure,
      userMessage: question,
      history: buildChatHistory(before),
      streamId: { userId: this.uid, sessionId: session, messageId },
    }).catch((error) => answer.requestFailed(error));
  }

  #watch(session: string): void {
    this.id = session;
    if (this.#isLeft) return;
    this.#close = watchMessages(
      this.uid,
      session,
      (messages) => {
        this.#stored = messages;
        this.isOpening = false;
        this.#open();
        if (this.#isLeft) this.#close();
        // Those of an earlier visit, too, and of other devices.
        for (const message of messages)
          if (isStillStreamingOnServer(message) && message.createdAt)
            this.#follow(session, message.id, message.requestStartTimeMs ?? Date.now());
        this.onChange();
      },
      () => {
        this.#followed = undefined;
        this.isOpening = false;
        this.#open();
        this.onChange();
      },
    );
  }

  /** Back to a conversation that is not stored. */
  #begin(): void {
    this.#close();
    this.id = null;
    this.#stored = [];
  }

  #follow(session: string, messageId: string, startedAt: number): MentorAnswer {
    const known = this.#answers.get(messageId);
    if (known) return known;
    const place = { uid: this.uid, conversation: session, messageId };
    const answer = new MentorAnswer(place, startedAt, this.onChange);
    if (this.#isLeft) answer.leave();
    this.#answers.set(messageId, answer);
    this.#followed = messageId;
    return answer;
  }
}
