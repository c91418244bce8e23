const LONGEST_WAIT_MS = 5 * 60_000;
const FORGOTTEN_AFTER_MS = 60 * 60_000;
const MOST_ADDRESSES = 10_000;

/** Slows down what is tried again and again for one address: after some free tries, each waits twice as long. */
export class Attempts {
  private readonly made = new Map<string, { count: number; last: number; wait: number }>();

  constructor(
    private readonly freeTries: number,
    private readonly firstWaitMs: number,
    /** Not the time of day: set back, it would keep people out for as long as it had been ahead. */
    private readonly now = () => performance.now(),
  ) {}

  /** Counts the try before its outcome is known, so that many at once gain nothing. False: too early. */
  begin(address: string): boolean {
    const now = this.now();
    const known = this.made.get(address);
    const before = known && now - known.last < FORGOTTEN_AFTER_MS ? known : { count: 0, last: 0, wait: 0 };
    if (now < before.last + before.wait) return false;
    const count = before.count + 1;
    const wait =
      count < this.freeTries
        ? 0
        : Math.min(this.firstWaitMs * 2 ** (count - this.freeTries), LONGEST_WAIT_MS);
    this.made.delete(address); // so that the oldest always stands first
    this.made.set(address, { count, last: now, wait });
    if (this.made.size > MOST_ADDRESSES) this.made.delete(this.made.keys().next().value!);
    return true;
  }

  succeed(address: string): void {
    this.made.delete(address);
  }
}
