import { tx, txk } from '@/i18n/tx';
import { Listeners } from '@/utils/Listeners';
import type { AnswerProgress, AssistantMessage, Said } from './assistantMessage';

export const WELCOME = txk('Köprüüstü hazır. Filo verilerinizi analiz ediyorum. 🚢');
const STOPPED = txk('Yanıt durduruldu.');
const FAILED = txk('Bağlantı hatası oluştu. Lütfen tekrar deneyin.');

/** One answer in the making. */
export type Work = {
  /** Aborted when the answer is wanted no more. */
  signal: AbortSignal;
  show: (progress: AnswerProgress) => void;
};
type Pending = { row: Said; stop: AbortController };

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
/** As the document store makes them: a message is stored under the id that it has on the screen. */
export const newId = () =>
  [...crypto.getRandomValues(new Uint8Array(20))].map((byte) => LETTERS[byte % LETTERS.length]).join('');

export const newAnswerId = () => `m_${Date.now()}_${Math.random().toString(36).slice(2, 8)}`;

/**
 * The last question, when its answer has failed, or when the page was left before it came. What a card has asked for is
 * wanted there again: its words alone say nothing.
 */
export function openQuestion(said: readonly Said[]): Said | undefined {
  const last = said.at(-1)?.isFailure ? said.at(-2) : said.at(-1);
  return last?.sender === 'user' && last.answerId ? last : undefined;
}

/**
 * One conversation with the staff assistant. It goes on while another one is open, so that an answer that comes late
 * finds its own place.
 */
export class StaffTalk {
  readonly id = newId();
  #said: readonly Said[];
  #shown: readonly Said[];
  #pending: Pending | undefined;
  #tasks = 0;
  #listeners = new Listeners();

  constructor(said: readonly Said[] = [{ id: newId(), sender: 'ai', type: 'text', text: tx(WELCOME) }]) {
    this.#said = said;
    this.#shown = said;
  }

  subscribe = this.#listeners.subscribe;
  /** Oldest first; while an answer is awaited, the last one is that answer as far as it has come. */
  getMessages = () => this.#shown;
  /** Without the answer that is awaited. */
  getSaid = () => this.#said;
  isWaiting = () => this.#pending !== undefined;
  /** Something is still to be said in it. */
  isBusy = () => this.isWaiting() || this.#tasks > 0;

  say(message: AssistantMessage): void {
    this.#tell([...this.#said, { id: newId(), ...message }]);
  }

  change(id: string, change: Partial<AssistantMessage>): void {
    this.#tell(this.#said.map((one) => (one.id === id ? { ...one, ...change } : one)));
  }

  remove(id: string): void {
    this.#tell(this.#said.filter((one) => one.id !== id));
  }

  /**
   * Says `question`, when there is one, and waits for what `answer` brings; null is nothing to be said. Does nothing and
   * answers false while another answer is awaited.
   */
  async ask(
    question: string | null,
    answer: (work: Work) => Promise<AssistantMessage | null>,
    asked: Pick<AssistantMessage, 'answerId' | 'jobId'> = {},
  ): Promise<boolean> {
    if (this.#pending) return false;
    const stop = new AbortController();
    const row: Said = { id: newId(), sender: 'ai', text: '', isStreaming: true };
    this.#pending = { row, stop };
    if (question === null) this.#tell();
    else this.say({ sender: 'user', type: 'text', text: question, ...asked });

    const isAwaited = () => this.#pending?.stop === stop;
    const show = ({ text, ...progress }: AnswerProgress) => {
      if (!isAwaited()) return;
      this.#pending = { row: { ...row, text, progress }, stop };
      this.#tell();
    };
    const message = await answer({ signal: stop.signal, show }).catch(
      (): AssistantMessage => ({ sender: 'ai', type: 'text', text: tx(FAILED), isFailure: true }),
    );
    if (isAwaited()) this.#end(message);
    return true;
  }

  /** Runs what a card does, and then says in it. */
  async during(task: () => Promise<void>): Promise<void> {
    this.#tasks++;
    await task().finally(() => this.#tasks--);
  }

  /** The words that are there stay. */
  stop(): void {
    if (!this.#pending) return;
    const { row, stop } = this.#pending;
    this.#end({ sender: 'ai', type: 'text', text: row.text || tx(STOPPED), isFailure: !row.text });
    stop.abort();
  }

  /** In the row where the answer has grown. */
  #end(message: AssistantMessage | null): void {
    const { id, progress } = this.#pending!.row;
    this.#pending = undefined;
    this.#tell(message ? [...this.#said, { id, progress, ...message }] : undefined);
  }

  #tell(said = this.#said): void {
    this.#said = said;
    this.#shown = this.#pending ? [...said, this.#pending.row] : said;
    this.#listeners.tell();
  }
}
