import { randomInt } from 'node:crypto';
import type { Db } from '../db.js';
import { AuthError } from './authError.js';

/** An account elsewhere that opens this one, such as a Google account. */
export interface LinkedProvider {
  providerId: string;
  rawId: string;
  federatedId?: string;
  email?: string;
  displayName?: string;
  photoUrl?: string;
}

/** Names follow the sign-in protocol; times are texts, `validSince` in seconds, the others in milliseconds. */
export interface Account {
  localId: string;
  email?: string;
  emailVerified?: boolean;
  displayName?: string;
  photoUrl?: string;
  phoneNumber?: string;
  passwordHash?: string;
  providers: LinkedProvider[];
  disabled?: boolean;
  /** JSON text with the claims that the server library set. */
  customAttributes?: string;
  createdAt: string;
  lastLoginAt?: string;
  validSince: string;
  /** Counts up when all sessions end: tokens made before that are worth nothing. */
  sessionGeneration: number;
  /** The session that ended all others, by its `authTime`. */
  lastingSession?: number;
}

/** All accounts in memory, each written through to its row. */
export class Accounts {
  private readonly byId = new Map<string, Account>();
  private readonly idByEmail = new Map<string, string>();
  private readonly put;
  private readonly drop;

  constructor(
    db: Db,
    private readonly onChange: (localId: string) => void,
  ) {
    this.put = db.prepare('INSERT OR REPLACE INTO users(uid, json) VALUES(?, ?)');
    this.drop = db.prepare('DELETE FROM users WHERE uid = ?');
    for (const row of db.prepare('SELECT json FROM users').all() as { json: string }[])
      this.remember(JSON.parse(row.json) as Account);
  }

  get(localId: string): Account | undefined {
    return this.byId.get(localId);
  }

  all(): Account[] {
    return [...this.byId.values()];
  }

  byEmail(email: string): Account | undefined {
    return this.byId.get(this.idByEmail.get(email.toLowerCase()) ?? '');
  }

  byProvider(providerId: string, rawId: string): Account | undefined {
    return this.all().find((account) =>
      account.providers.some((p) => p.providerId === providerId && p.rawId === rawId),
    );
  }

  create(fields: Partial<Account>): Account {
    const now = Date.now();
    return this.store({
      localId: newId(),
      providers: [],
      createdAt: String(now),
      validSince: String(Math.floor(now / 1000)),
      sessionGeneration: 0,
      ...fields,
    });
  }

  /** Changes the account as it is now, not as a caller saw it before it waited for something. */
  update(localId: string, changes: Partial<Account>): Account {
    const account = this.byId.get(localId);
    if (!account) throw new AuthError('USER_NOT_FOUND');
    return this.store({ ...account, ...changes });
  }

  remove(localId: string): void {
    this.drop.run(localId);
    this.idByEmail.delete(this.byId.get(localId)?.email ?? '');
    this.byId.delete(localId);
    this.onChange(localId);
  }

  /** On disk first: nobody may see what a failed write would lose. */
  private store(account: Account): Account {
    this.put.run(account.localId, JSON.stringify(account));
    this.idByEmail.delete(this.byId.get(account.localId)?.email ?? '');
    this.remember(account);
    this.onChange(account.localId);
    return account;
  }

  private remember(account: Account): void {
    this.byId.set(account.localId, account);
    if (account.email) this.idByEmail.set(account.email, account.localId);
  }
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const newId = () => Array.from({ length: 28 }, () => LETTERS[randomInt(LETTERS.length)]).join('');
