import { deleteSession, watchSessions } from '@/services/assistants/chatSessions';
import { isConnected } from '@/services/backend/connection';
import type { Watch } from '@/services/backend/useLive';
import { Listeners } from '@/utils/Listeners';
import type { AiChatSession } from './aiChat';
import { Conversation } from './Conversation';
import type { DisplayChatMessage } from './displayMessage';
import type { Enclosure } from './getGeminiResponse';
import type { MentorFeed } from './mentorFeed';

const NOT_DELETED = 'Sohbet silinemedi.';

/** The seafarer's conversations with the mentor; one of them is open. */
export class MentorChat {
  #sessions: readonly AiChatSession[] = [];
  #open: Conversation | undefined;
  #messages: readonly DisplayChatMessage[] = [];
  #told: Partial<MentorFeed> = {};
  #listeners = new Listeners();
  readonly #closeList: () => void;

  constructor(
    private readonly uid: string,
    private readonly publish: (change: Partial<MentorFeed>) => void,
  ) {
    this.#closeList = watchSessions(
      uid,
      ({ items = [] }) => {
        this.#sessions = items;
        if (!this.#open) this.openNew();
      },
      () => {
        if (!this.#open) this.openNew();
      },
    );
  }

  close(): void {
    this.#closeList();
    this.#open?.leave();
  }

  /** Of the open conversation, oldest first. */
  getMessages = () => this.#messages;
  subscribe = this.#listeners.subscribe;

  /** Tells whether the question was taken; fails with words for the seafarer. */
  async ask(text: string, enclosure: Enclosure): Promise<boolean> {
    const question = text.trim();
    if (!question || !this.#open) return false;
    await this.#open.ask(question, enclosure);
    return true;
  }

  stop = () => this.#open?.stop();

  openNew = () => this.#show(null);

  openSession = (id: string) => {
    if (id !== this.#open?.id) this.#show(id);
  };

  async deleteSession(id: string): Promise<void> {
    if (!isConnected()) throw new Error(NOT_DELETED);
    const next = this.#sessions.find((session) => session.id !== id)?.id ?? null;
    if (id === this.#open?.id) this.#show(next);
    await deleteSession(this.uid, id).catch(() => {
      throw new Error(NOT_DELETED);
    });
  }

  #show(id: string | null): void {
    this.#open?.leave();
    const opened = new Conversation(this.uid, id, () => {
      if (opened === this.#open) this.#tell(opened);
    });
    this.#open = opened;
    this.#tell(opened);
  }

  #tell({ id, messages, isGenerating, isOpening }: Conversation): void {
    this.#messages = messages;
    this.#listeners.tell();
    const { sessionId, isEmpty, isGenerating: wasGenerating } = this.#told;
    const now = { sessionId: id ?? 'new', isEmpty: messages.length === 0 && !isOpening, isGenerating };
    // The whole screen hears of it, so not with every word of an answer.
    if (now.sessionId === sessionId && now.isEmpty === isEmpty && isGenerating === wasGenerating) return;
    this.#told = now;
    this.publish(now);
  }
}

export const watchMentor: Watch<MentorFeed> = (uid, publish) => {
  const chat = new MentorChat(uid, publish);
  publish({ chat });
  return () => chat.close();
};
