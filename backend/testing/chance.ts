/** Random numbers that come the same way again for the same seed, so that a failure can be repeated. */
export class Chance {
  constructor(private state: number) {}

  /** A whole number below the given one. */
  below(end: number): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) % end;
  }
  pick<T>(options: readonly T[]): T {
    return options[this.below(options.length)]!;
  }
}
