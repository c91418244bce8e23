import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Db, openDb } from '../db.js';
import { CLIENT_CALLS } from './clientCalls.js';
import { type AuthContext, openAuth } from './context.js';

let db: Db;
let auth: AuthContext;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date', 'performance'] });
  db = openDb(mkdtempSync(join(tmpdir(), 'accounts-')));
  const address = 'http://127.0.0.1:1';
  auth = openAuth(db, { projectId: 'demo', address, origins: [], googleTestSignIn: false });
});
afterEach(() => {
  db.close();
  vi.useRealTimers();
});

const call = async (name: string, body: object) =>
  (await CLIENT_CALLS[name]!(auth, body as Record<string, unknown>)) as Record<string, string>;
const person = { email: 'ada@test.example', password: 'deniz-yolu' };
const pass = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000);

it('wants a recent sign-in for what cannot be undone, however fresh the token is', async () => {
  const { refreshToken } = await call('accounts:signUp', person);
  pass(6);
  const { id_token } = await call('token', { refresh_token: refreshToken });
  const { idToken } = await call('accounts:update', {
    idToken: id_token,
    displayName: 'Ada',
    returnSecureToken: true,
  });
  const tooOld = 'CREDENTIAL_TOO_OLD_LOGIN_AGAIN';
  await expect(call('accounts:delete', { idToken })).rejects.toThrow(tooOld);
  await expect(call('accounts:update', { idToken, password: 'yeni-sifre' })).rejects.toThrow(tooOld);
  const again = await call('accounts:signInWithPassword', person);
  await call('accounts:delete', { idToken: again.idToken });
  await expect(call('accounts:lookup', { idToken })).rejects.toThrow('TOKEN_EXPIRED');
});

it('lets other tabs of whoever changes the password find the new tokens, and nobody else', async () => {
  const own = await call('accounts:signUp', person);
  pass(1);
  const thief = await call('accounts:signInWithPassword', person);
  const refresh = ({ refreshToken }: typeof own) => call('token', { refresh_token: refreshToken });
  await call('accounts:update', { idToken: own.idToken, password: 'yeni-sifre' });
  await expect(refresh(thief)).rejects.toThrow('TOKEN_EXPIRED');
  const { id_token } = await refresh(own);
  expect((await call('accounts:lookup', { idToken: id_token })).users).toHaveLength(1);
  pass(2);
  await expect(refresh(own)).rejects.toThrow('TOKEN_EXPIRED');
});

it('lets links and tokens grow old', async () => {
  const { idToken, localId } = await call('accounts:signUp', person);
  await call('accounts:sendOobCode', { requestType: 'PASSWORD_RESET', ...person });
  const [letter] = auth.outbox.waiting();
  pass(59);
  await call('accounts:resetPassword', { oobCode: letter!.code });
  expect((await call('accounts:lookup', { idToken })).users).toMatchObject([{ localId }]);
  pass(2);
  await expect(call('accounts:resetPassword', { oobCode: letter!.code })).rejects.toThrow('INVALID_OOB_CODE');
  await expect(call('accounts:lookup', { idToken })).rejects.toThrow('TOKEN_EXPIRED');
});

it('gains nothing by many guesses at once, and lets a patient owner in after them', async () => {
  await call('accounts:signUp', person);
  const guesses = Array.from({ length: 12 }, (_, n) =>
    call('accounts:signInWithPassword', { ...person, password: `guess${n}` }).catch(String),
  );
  const answers = await Promise.all(guesses);
  expect(answers.filter((answer) => String(answer).includes('INVALID'))).toHaveLength(5);
  expect(answers.filter((answer) => String(answer).includes('TOO_MANY_ATTEMPTS'))).toHaveLength(7);
  await expect(call('accounts:signInWithPassword', person)).rejects.toThrow('TOO_MANY_ATTEMPTS');
  pass(1);
  await call('accounts:signInWithPassword', person);
});

it('is not confused by a clock that was ahead', async () => {
  const now = Date.now();
  vi.setSystemTime(now + 24 * 60 * 60_000);
  const { idToken } = await call('accounts:signUp', person);
  await call('accounts:signInWithPassword', { ...person, password: 'wrong' }).catch(() => {});
  vi.setSystemTime(now);
  await expect(call('accounts:delete', { idToken })).rejects.toThrow('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
  await call('accounts:signInWithPassword', person);
});
