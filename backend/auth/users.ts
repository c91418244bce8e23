import { randomBytes, scryptSync } from 'node:crypto';
import type { Db } from '../db.js';

export interface ProviderInfo {
  providerId: string;
  rawId: string;
  federatedId?: string;
  email?: string;
  displayName?: string;
  photoUrl?: string;
}
export interface User {
  localId: string;
  email?: string;
  emailVerified?: boolean;
  displayName?: string;
  photoUrl?: string;
  phoneNumber?: string;
  salt?: string;
  passwordHash?: string;
  providers: ProviderInfo[];
  disabled?: boolean;
  customAttributes?: string;
  createdAt: string;
  lastLoginAt?: string;
  validSince: string;
}
export const hashPassword = (password: string, salt: string) =>
  scryptSync(password, salt, 32, { N: 1024 }).toString('base64');

export class Users {
  private byId = new Map<string, User>();
  private put;
  constructor(private db: Db) {
    this.put = db.prepare(
      'INSERT INTO users(uid, json) VALUES(?,?) ON CONFLICT(uid) DO UPDATE SET json=excluded.json',
    );
    for (const r of db.prepare('SELECT json FROM users').all() as { json: string }[]) {
      const u = JSON.parse(r.json);
      this.byId.set(u.localId, u);
    }
  }
  get(uid: string) {
    return this.byId.get(uid);
  }
  all() {
    return [...this.byId.values()];
  }
  byEmail(email: string) {
    const e = email.toLowerCase();
    return this.all().find((u) => u.email === e);
  }
  byProvider(providerId: string, rawId: string) {
    return this.all().find((u) => u.providers.some((p) => p.providerId === providerId && p.rawId === rawId));
  }
  create(u: Partial<User>): User {
    const user: User = {
      localId: randomBytes(21).toString('base64url').replace(/[-_]/g, 'x').slice(0, 28),
      providers: [],
      createdAt: String(Date.now()),
      validSince: String(Math.floor(Date.now() / 1000)),
      ...u,
    };
    this.save(user);
    return user;
  }
  setPassword(u: User, password: string) {
    u.salt = randomBytes(8).toString('hex');
    u.passwordHash = hashPassword(password, u.salt);
    u.validSince = String(Math.floor(Date.now() / 1000));
    this.syncPassword(u);
  }
  syncPassword(u: User) {
    u.providers = u.providers.filter((p) => p.providerId !== 'password');
    if (u.passwordHash && u.email)
      u.providers.push({
        providerId: 'password',
        rawId: u.email,
        federatedId: u.email,
        email: u.email,
        displayName: u.displayName,
        photoUrl: u.photoUrl,
      });
  }
  save(u: User) {
    this.byId.set(u.localId, u);
    this.put.run(u.localId, JSON.stringify(u));
  }
  remove(uid: string) {
    this.byId.delete(uid);
    this.db.prepare('DELETE FROM users WHERE uid=?').run(uid);
  }
}
