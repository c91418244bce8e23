import type { Claims } from './tokens.js';

const MINUTE_MS = 60_000;
/** Who changes the own password goes on with new tokens; they must have arrived before the old ones count no more. */
const PAUSE_MS = 1000;

interface Line {
  account: string;
  token: string;
  /** What the token said when the line was opened. */
  claims: string;
  end: () => void;
}

/** Lines that clients hold open for hours. Each ends when its token does, or when it would be read differently now. */
export class OpenLines {
  private readonly lines = new Set<Line>();

  constructor(private readonly verify: (token: string) => Claims | null) {
    setInterval(() => this.check([...this.lines]), MINUTE_MS).unref(); // tokens grow old
  }

  /** Calls `end` once the line must not go on. The answer is for a line that closes before that. */
  hold(token: string, end: () => void): () => void {
    const claims = this.verify(token);
    if (!claims) return () => {}; // guests and the server library: no account can lose its rights
    const line = { account: claims.user_id, token, claims: JSON.stringify(claims), end };
    this.lines.add(line);
    return () => this.lines.delete(line);
  }

  /** The account has a new password, is banned, deleted or otherwise not what it was. */
  accountChanged(account: string): void {
    const lines = [...this.lines].filter((line) => line.account === account);
    if (lines.length) setTimeout(() => this.check(lines), PAUSE_MS).unref();
  }

  private check(lines: Line[]): void {
    for (const line of lines) {
      if (!this.lines.has(line) || JSON.stringify(this.verify(line.token)) === line.claims) continue;
      this.lines.delete(line);
      line.end();
    }
  }
}
