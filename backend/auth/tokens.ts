import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Db } from '../db.js';
import type { Account, Accounts } from './accounts.js';

export const TOKEN_LIFE_SECONDS = 3600;
const LATE_SECONDS = 60;

/** One sign-in: how it was made and when, in seconds with fractions, which tell it from the others of an account. */
export interface Session {
  provider: string;
  authTime: number;
}
/** What an ID token says; access rules read these. */
export interface Claims extends Record<string, unknown> {
  user_id: string;
  auth_time: number;
  exp: number;
  firebase: { identities: Record<string, string[]>; sign_in_provider: string };
}

/** Makes and checks tokens. Every check also looks at the account, so a new password ends old sessions at once. */
export class Tokens {
  private readonly secret: Buffer;

  constructor(
    db: Db,
    private readonly accounts: Accounts,
    private readonly projectId: string,
  ) {
    db.prepare("INSERT OR IGNORE INTO meta(key, value) VALUES('secret', ?)").run(
      randomBytes(32).toString('hex'),
    );
    const row = db.prepare("SELECT value FROM meta WHERE key = 'secret'").get() as { value: string };
    this.secret = Buffer.from(row.value, 'hex');
  }

  idToken(account: Account, session: Session): string {
    const issued = Math.floor(Date.now() / 1000);
    const identities: Record<string, string[]> = {};
    for (const { providerId, rawId } of account.providers) identities[providerId] = [rawId];
    if (account.email) identities.email = [account.email];
    const claims: Claims = {
      ...(account.displayName && { name: account.displayName }),
      ...(account.photoUrl && { picture: account.photoUrl }),
      ...customClaims(account),
      iss: `https://securetoken.google.com/${this.projectId}`,
      aud: this.projectId,
      auth_time: session.authTime,
      user_id: account.localId,
      sub: account.localId,
      iat: issued,
      exp: issued + TOKEN_LIFE_SECONDS,
      ...(account.email && { email: account.email, email_verified: !!account.emailVerified }),
      firebase: { identities, sign_in_provider: session.provider },
    };
    // The server library accepts only unsigned tokens from a local backend, so the seal travels as a claim.
    const sealed = { ...claims, seal: this.seal('id', JSON.stringify(claims), account) };
    return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(sealed)}.`;
  }

  /** Claims of a valid ID token of a living session; null otherwise. */
  verify(token: string): Claims | null {
    const payload = decode(token.split('.')[1]);
    if (!payload) return null;
    const { seal, ...claims } = payload as unknown as Claims & { seal: unknown };
    const account = this.accounts.get(String(claims.user_id));
    if (!account || account.disabled) return null;
    if (!sameText(seal, this.seal('id', JSON.stringify(claims), account))) return null;
    if (claims.exp * 1000 <= Date.now()) return null;
    // A claim that came later, such as a ban, counts at once and not only in the next token.
    return { ...customClaims(account), ...claims };
  }

  refreshToken(account: Account, session: Session): string {
    const payload = encode({
      ...session,
      localId: account.localId,
      nonce: randomBytes(9).toString('base64'),
    });
    return `${payload}.${this.seal('refresh', payload, account)}`;
  }

  readRefreshToken(token: string): { account: Account; session: Session } | null {
    const [payload = '', seal] = token.split('.');
    const { localId, provider, authTime } = decode(payload) ?? {};
    const account = this.accounts.get(String(localId));
    if (!account) return null;
    const session = { provider: String(provider), authTime: Number(authTime) };
    const isSealed = (by: Account) => sameText(seal, this.seal('refresh', payload, by));
    if (isSealed(account)) return { account, session };
    // Another tab of whoever has just changed the password may ask before it has heard of the new tokens.
    const isLasting = session.authTime === account.lastingSession && secondsSince(account) < LATE_SECONDS;
    const before = { ...account, sessionGeneration: account.sessionGeneration - 1 };
    return isLasting && isSealed(before) ? { account, session } : null;
  }

  private seal(kind: 'id' | 'refresh', text: string, account: Account): string {
    const { localId, sessionGeneration } = account;
    return createHmac('sha256', this.secret)
      .update(JSON.stringify([kind, localId, sessionGeneration, text]))
      .digest('base64url');
  }
}

const secondsSince = ({ validSince }: Account) => Math.abs(Date.now() / 1000 - Number(validSince));

const customClaims = ({ customAttributes }: Account): Record<string, unknown> =>
  customAttributes ? JSON.parse(customAttributes) : {};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

function decode(part = ''): Record<string, unknown> | null {
  try {
    const value: unknown = JSON.parse(Buffer.from(part, 'base64url').toString());
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : null;
  } catch {
    return null;
  }
}

function sameText(given: unknown, wanted: string): boolean {
  const a = Buffer.from(String(given));
  const b = Buffer.from(wanted);
  return a.length === b.length && timingSafeEqual(a, b);
}
