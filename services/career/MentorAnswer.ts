import { isIndeterminateCallableError } from '@/services/assistants/answerRules';
import { type ChatStreamNode, isFinal } from '@/services/assistants/chatStreamNode';
import { type AnswerPlace, type FollowedAnswer, followAnswer } from '@/services/assistants/followAnswer';
import { quietly } from '@/utils/quietly';
import type { AiChatMessage } from './aiChat';
import { endAnswer, isEndedOnServer, storeDuration } from './chatStore';
import { type LiveAnswerEntry, secondsText } from './displayMessage';

const LOOK_AGAIN = 15_000;
const TIMED_OUT = '⏱️ Sunucu zaman aşımına uğradı Kaptan.';
const FAILED = 'Bir sorun oluştu Kaptan, tekrar deneyelim. 🔄';
const STOPPED = 'Yanıt durduruldu.';

const NOTHING: LiveAnswerEntry = {
  text: '',
  reasoning: '',
  steps: [],
  isStreaming: true,
  toolType: null,
  toolName: null,
  toolsHistory: [],
};

const entryOf = (progress: ChatStreamNode): LiveAnswerEntry => ({
  text: progress.text,
  reasoning: progress.reasoningContent,
  steps: progress.steps,
  isStreaming: progress.status !== 'done',
  toolType: progress.current_tool?.type ?? null,
  toolName: progress.current_tool?.name ?? null,
  toolsHistory: progress.tools_history,
});

/** One answer on its way. Each watches over itself, so that several at once do not disturb each other. */
export class MentorAnswer {
  /** Nothing until the server has begun. */
  live: LiveAnswerEntry | undefined;
  /** Nothing more is awaited: the stored message tells how it ended. */
  isOver = false;
  readonly #progress: FollowedAnswer;

  constructor(
    private readonly place: AnswerPlace,
    private readonly startedAt: number,
    private readonly onChange: () => void,
  ) {
    this.#progress = followAnswer(place, {
      onProgress: (progress) => this.#show(progress),
      onSilence: () => this.#fail({ text: TIMED_OUT, isTimeout: true }),
    });
  }

  /** Looks no more; the answer goes on. */
  leave(): void {
    this.#progress.leave();
  }

  /** The words that are there stay. */
  stop(): void {
    this.#progress.stop();
    const text = this.live?.text || STOPPED;
    const reasoning = this.live?.reasoning ?? '';
    this.live = { ...(this.live ?? NOTHING), text, isStreaming: false, toolType: null, toolName: null };
    this.#end();
    endAnswer(this.place, { text, reasoningContent: reasoning || null }).catch(quietly);
  }

  /** The server may be at work all the same, and may have ended the answer already. */
  async requestFailed(error: Error): Promise<void> {
    if (this.isOver) return;
    if (isIndeterminateCallableError(error)) {
      if (await isEndedOnServer(this.place).catch(() => false)) this.#detach();
    } else if (!(await this.#fail({ text: error.message || FAILED }))) this.#progress.arm(LOOK_AGAIN);
  }

  #show(progress: ChatStreamNode): void {
    const hasSeenIt = this.live !== undefined;
    this.live = entryOf(progress);
    if (!isFinal(progress)) {
      this.onChange();
      return;
    }
    // Who comes back after the end does not know when that was.
    if (hasSeenIt) this.#keepDuration();
    this.#end();
  }

  #keepDuration(): void {
    const durationMs = Date.now() - this.startedAt;
    const duration = { durationMs, durationSec: secondsText(durationMs) };
    this.live = { ...this.live!, ...duration };
    storeDuration(this.place, duration).catch(quietly);
  }

  /** Tells whether the message has an end now, be it the server's. */
  async #fail(reason: Pick<AiChatMessage, 'text' | 'isTimeout'>): Promise<boolean> {
    try {
      await endAnswer(this.place, { ...reason, isError: true });
    } catch {
      return false;
    }
    this.#detach();
    return true;
  }

  #detach(): void {
    this.#progress.leave();
    this.#end();
  }

  #end(): void {
    this.isOver = true;
    this.onChange();
  }
}
