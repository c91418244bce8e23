import type { Db } from '../db.js';
import { Accounts } from './accounts.js';
import { Attempts } from './attempts.js';
import { OpenLines } from './openLines.js';
import { Outbox } from './outbox.js';
import { Tokens } from './tokens.js';

export interface AuthSettings {
  projectId: string;
  /** Where the backend answers, for the links in letters. */
  address: string;
  origins: readonly string[];
  googleTestSignIn: boolean;
}

/** What all sign-in calls work on. */
export interface AuthContext {
  settings: AuthSettings;
  accounts: Accounts;
  tokens: Tokens;
  lines: OpenLines;
  outbox: Outbox;
  signIns: Attempts;
  letters: Attempts;
}

export function openAuth(db: Db, settings: AuthSettings): AuthContext {
  const accounts = new Accounts(db, (localId) => lines.accountChanged(localId));
  const tokens = new Tokens(db, accounts, settings.projectId);
  const lines = new OpenLines((token) => tokens.verify(token));
  return {
    settings,
    accounts,
    tokens,
    lines,
    outbox: new Outbox(db, settings.address),
    signIns: new Attempts(5, 2_000),
    letters: new Attempts(5, 60_000),
  };
}
