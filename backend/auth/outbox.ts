import { randomBytes } from 'node:crypto';
import type { Db } from '../db.js';
import { withPresentPort } from '../ownAddresses.js';
import type { Account } from './accounts.js';
import { AuthError } from './authError.js';

const HOUR_MS = 60 * 60_000;
const KINDS = {
  PASSWORD_RESET: { mode: 'resetPassword', life: HOUR_MS },
  VERIFY_EMAIL: { mode: 'verifyEmail', life: 24 * HOUR_MS },
} as const;

export type LetterKind = keyof typeof KINDS;
export const isLetterKind = (value: unknown): value is LetterKind =>
  typeof value === 'string' && Object.hasOwn(KINDS, value);

/** A letter that would go out by e-mail: a link that works once and for a short time. */
export interface Letter {
  code: string;
  kind: LetterKind;
  localId: string;
  email: string;
  link: string;
  expires: number;
  used: boolean;
}

/** Nothing is sent from here: the letters wait until the operator reads them. */
export class Outbox {
  private readonly insert;
  private readonly byCode;
  private readonly markUsed;
  private readonly unused;
  private readonly dropKind;
  private readonly dropExpired;

  constructor(
    db: Db,
    private readonly address: string,
  ) {
    db.exec(`CREATE TABLE IF NOT EXISTS letters (
      code TEXT PRIMARY KEY, kind TEXT NOT NULL, localId TEXT NOT NULL, email TEXT NOT NULL,
      link TEXT NOT NULL, expires INTEGER NOT NULL, used INTEGER NOT NULL DEFAULT 0)`);
    this.insert = db.prepare(
      'INSERT INTO letters(code, kind, localId, email, link, expires) VALUES(?, ?, ?, ?, ?, ?)',
    );
    this.byCode = db.prepare('SELECT * FROM letters WHERE code = ? AND expires > ?');
    this.markUsed = db.prepare('UPDATE letters SET used = 1 WHERE code = ?');
    this.unused = db.prepare('SELECT * FROM letters WHERE used = 0 AND expires > ? ORDER BY expires');
    this.dropKind = db.prepare('UPDATE letters SET used = 1 WHERE kind = ? AND localId = ?');
    this.dropExpired = db.prepare('DELETE FROM letters WHERE expires <= ?');
  }

  write(kind: LetterKind, account: Account, continueUrl: string | undefined): Letter {
    const { mode, life } = KINDS[kind];
    const code = randomBytes(24).toString('base64url');
    const query = new URLSearchParams({
      mode,
      oobCode: code,
      apiKey: 'local',
      lang: 'tr',
      ...(continueUrl && { continueUrl }),
    });
    const letter: Letter = {
      code,
      kind,
      localId: account.localId,
      email: account.email!,
      link: `${this.address}/emulator/auth/action?${query}`,
      expires: Date.now() + life,
      used: false,
    };
    this.dropExpired.run(Date.now());
    this.insert.run(code, kind, letter.localId, letter.email, letter.link, letter.expires);
    return letter;
  }

  /** The letter of a code that still counts; used ones only when asked for. */
  find(code: string, kind: LetterKind, orUsed = false): Letter {
    const row = this.byCode.get(code, Date.now()) as Letter | undefined;
    if (row?.kind !== kind || (row.used && !orUsed)) throw new AuthError('INVALID_OOB_CODE');
    return row;
  }

  /** The code's own letter, and for a new password every other one that could set it once more. */
  use(letter: Letter): void {
    if (letter.kind === 'PASSWORD_RESET') this.dropKind.run(letter.kind, letter.localId);
    else this.markUsed.run(letter.code);
  }

  waiting(): Letter[] {
    const letters = this.unused.all(Date.now()) as Letter[];
    return letters.map((letter) => ({ ...letter, link: withPresentPort(letter.link, this.address) }));
  }
}
