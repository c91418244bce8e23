const PAUSE = 2_000;
/** Rooms hide an old signal, so that a long text needs several. */
const REPEAT = 3_000;

/** Turns the changes of a text field into "writes" and "writes no more". */
export class TypingSignal {
  #timer: ReturnType<typeof setTimeout> | undefined;
  #sentAt: number | undefined;

  constructor(
    private readonly send: (isTyping: boolean) => void,
    /** Until a first letter counts. */
    private readonly delay = 0,
    /** Without a change it ends. */
    private readonly pause = PAUSE,
  ) {}

  change(text: string): void {
    clearTimeout(this.#timer);
    if (!text.trim()) this.stop();
    else if (this.#sentAt === undefined && this.delay) this.#timer = setTimeout(this.#begin, this.delay);
    else this.#begin();
  }

  stop = (): void => {
    clearTimeout(this.#timer);
    if (this.#sentAt === undefined) return;
    this.#sentAt = undefined;
    this.send(false);
  };

  #begin = () => {
    const now = Date.now();
    if (this.#sentAt === undefined || now - this.#sentAt >= REPEAT) {
      this.#sentAt = now;
      this.send(true);
    }
    this.#timer = setTimeout(this.stop, this.pause);
  };
}
