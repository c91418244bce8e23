import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Db } from '../db.js';
import type { User } from './users.js';

const b64 = (o: unknown) => Buffer.from(JSON.stringify(o)).toString('base64url');

export class Tokens {
  private secret: Buffer;
  constructor(
    db: Db,
    readonly projectId: string,
  ) {
    db.prepare("INSERT OR IGNORE INTO meta(key, value) VALUES('secret', ?)").run(
      randomBytes(32).toString('hex'),
    );
    this.secret = Buffer.from(
      (db.prepare("SELECT value FROM meta WHERE key='secret'").get() as { value: string }).value,
      'hex',
    );
  }
  private sign(text: string) {
    return createHmac('sha256', this.secret).update(text).digest('base64url');
  }
  idToken(u: User, provider: string, authTime = Math.floor(Date.now() / 1000), extra: object = {}): string {
    const iat = Math.floor(Date.now() / 1000);
    const identities: Record<string, string[]> = {};
    for (const p of u.providers) if (p.providerId !== 'password') identities[p.providerId] = [p.rawId];
    if (u.email) identities.email = [u.email];
    const body = {
      ...(u.displayName && { name: u.displayName }),
      ...(u.photoUrl && { picture: u.photoUrl }),
      ...(u.customAttributes && JSON.parse(u.customAttributes)),
      ...extra,
      iss: `https://securetoken.google.com/${this.projectId}`,
      aud: this.projectId,
      auth_time: authTime,
      user_id: u.localId,
      sub: u.localId,
      iat,
      exp: iat + 3600,
      ...(u.email && { email: u.email, email_verified: !!u.emailVerified }),
      firebase: { identities, sign_in_provider: provider },
    };
    // firebase-admin accepts only unsigned tokens from a local backend, so the seal travels as a claim.
    return `${b64({ alg: 'none', typ: 'JWT' })}.${b64({ ...body, seal: this.sign(JSON.stringify(body)) })}.`;
  }
  /** Claims of a valid, unexpired ID token; null otherwise. */
  verify(token: string): Record<string, any> | null {
    const p = token.split('.')[1];
    if (!p) return null;
    const { seal, ...claims } = JSON.parse(Buffer.from(p, 'base64url').toString());
    const want = Buffer.from(this.sign(JSON.stringify(claims))),
      got = Buffer.from(String(seal));
    if (want.length !== got.length || !timingSafeEqual(want, got)) return null;
    return claims.exp * 1000 > Date.now() ? claims : null;
  }
  refreshToken(uid: string, provider: string, authTime: number): string {
    const p = b64({ uid, provider, authTime });
    return `${p}.${this.sign(p)}`;
  }
  readRefresh(token: string): { uid: string; provider: string; authTime: number } | null {
    const [p, s] = token.split('.');
    return p && s === this.sign(p) ? JSON.parse(Buffer.from(p, 'base64url').toString()) : null;
  }
}
