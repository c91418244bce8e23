import {
  confirmPasswordReset,
  createUserWithEmailAndPassword,
  deleteUser,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  linkWithCredential,
  reload,
  sendEmailVerification,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  type UserCredential,
  updatePassword,
  updateProfile,
} from 'firebase/auth';
import { getAuth } from 'firebase-admin/auth';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type Client, codeOf, PAGE, RunningBackend } from '../testing/runningBackend.js';

let backend: RunningBackend;
let client: Client;
const PASSWORD = 'deniz-yolu';

beforeAll(async () => {
  backend = await RunningBackend.start('--google-test-sign-in');
  client = backend.client();
});
afterAll(() => backend?.stop());

const register = async (email: string) =>
  (await createUserWithEmailAndPassword(client.auth, email, PASSWORD)).user;
const signIn = (who: Client, email: string, password = PASSWORD) =>
  signInWithEmailAndPassword(who.auth, email, password);

async function lastLetterTo(email: string): Promise<string> {
  const answer = await fetch(`${backend.address}/emulator/v1/projects/demo-keldo/oobCodes`, {
    headers: { authorization: 'Bearer owner' },
  });
  const { oobCodes } = (await answer.json()) as { oobCodes: { email: string; oobLink: string }[] };
  return oobCodes.filter((letter) => letter.email === email).at(-1)!.oobLink;
}

it('says what is wrong with a registration or sign-in', async () => {
  await register('Ada@test.example');
  const { auth } = backend.client();
  const codes = await Promise.all([
    codeOf(createUserWithEmailAndPassword(auth, 'ada@TEST.example', PASSWORD)),
    codeOf(createUserWithEmailAndPassword(auth, 'ece@test.example', '12345')),
    codeOf(createUserWithEmailAndPassword(auth, 'ece', PASSWORD)),
    codeOf(signInWithEmailAndPassword(auth, 'ada@test.example', 'wrong')),
    codeOf(signInWithEmailAndPassword(auth, 'nobody@test.example', PASSWORD)),
    codeOf(signInWithEmailAndPassword(auth, 'ADA@test.example', PASSWORD)),
  ]);
  expect(codes).toEqual([
    'auth/email-already-in-use',
    'auth/weak-password',
    'auth/invalid-email',
    'auth/invalid-credential',
    'auth/invalid-credential',
    'ok',
  ]);
});

it('tells a new account from a known one', async () => {
  const person = [client.auth, 'yeni@test.example', PASSWORD] as const;
  const isNew = async (work: Promise<UserCredential>) => getAdditionalUserInfo(await work)?.isNewUser;
  expect(await isNew(createUserWithEmailAndPassword(...person))).toBe(true);
  expect(await isNew(signInWithEmailAndPassword(...person))).toBe(false);
});

it('makes guessing wait', async () => {
  await register('target@test.example');
  const guesses = Array.from({ length: 12 }, (_, n) =>
    codeOf(signIn(client, 'target@test.example', `guess${n}`)),
  );
  expect(await Promise.all(guesses)).toContain('auth/too-many-requests');
});

it('ends the other sessions when the password changes, and goes on with the own one', async () => {
  await register('ekin@test.example');
  const other = backend.client();
  await signIn(other, 'ekin@test.example');
  const { user } = await signIn(client, 'ekin@test.example');
  await updatePassword(user, 'yeni-sifre');
  await updateProfile(user, { displayName: 'Ekin' });
  await reload(user);
  expect(user.displayName).toBe('Ekin');
  expect(await codeOf(reload(other.auth.currentUser!))).toBe('auth/user-token-expired');
  expect(await codeOf(signIn(other, 'ekin@test.example'))).toBe('auth/invalid-credential');
});

it('verifies an address through the link in the letter, which only the operator reads', async () => {
  const user = await register('mert@test.example');
  await sendEmailVerification(user);
  const others: Record<string, string>[] = [
    {},
    { authorization: `Bearer ${await user.getIdToken()}` },
    { authorization: 'Bearer owner', origin: PAGE },
  ];
  for (const headers of others)
    expect(
      (await fetch(`${backend.address}/emulator/v1/projects/demo-keldo/oobCodes`, { headers })).status,
    ).toBe(403);
  const link = await lastLetterTo('mert@test.example');
  for (const _ of ['first', 'again'])
    expect(await (await fetch(link)).text()).toContain('adresiniz doğrulandı');
  await reload(user);
  expect(user.emailVerified).toBe(true);
});

it('sets a forgotten password once through the page behind the link', async () => {
  await register('selin@test.example');
  await sendPasswordResetEmail(client.auth, 'nobody@test.example');
  await sendPasswordResetEmail(client.auth, 'selin@test.example');
  const link = await lastLetterTo('selin@test.example');
  const type = async (password: string, repeated = password) => {
    const answer = await fetch(link, { method: 'POST', body: new URLSearchParams({ password, repeated }) });
    return /<h1>(.*?)<\/h1>|role="alert">(.*?)</
      .exec((await answer.text()).replace(/<h1>Yeni.*?<\/h1>/, ''))!
      .slice(1)
      .join('');
  };
  expect(await type('12345')).toBe('Şifre en az 6 karakter olmalıdır.');
  expect(await type('unutmam', 'unuttum')).toBe('İki şifre aynı değil.');
  expect(await type('unutmam')).toBe('Şifreniz değişti');
  expect(await type('tekrar-olmaz')).toBe('Bu bağlantı artık geçerli değil');
  const code = new URL(link).searchParams.get('oobCode')!;
  expect(await codeOf(confirmPasswordReset(client.auth, code, 'tekrar-olmaz'))).toBe(
    'auth/invalid-action-code',
  );
  expect(await codeOf(signIn(client, 'selin@test.example', 'unutmam'))).toBe('ok');
});

it('keeps accounts, their sessions and letters over a kill', async () => {
  const user = await register('kalan@test.example');
  await sendPasswordResetEmail(client.auth, 'kalan@test.example');
  await backend.end('SIGKILL');
  await backend.start();
  await user.getIdToken(true);
  expect(await lastLetterTo('kalan@test.example')).toContain('resetPassword');
});

it('takes accounts from the server library with all their options', async () => {
  const admin = getAuth(backend.admin());
  await admin.createUser({
    uid: 'staff-1',
    email: 'staff@test.example',
    password: PASSWORD,
    displayName: 'Kaptan',
    emailVerified: true,
  });
  await admin.setCustomUserClaims('staff-1', { companyUid: 'c1' });
  const { user } = await signIn(client, 'staff@test.example');
  const { claims } = await user.getIdTokenResult();
  expect([user.uid, user.emailVerified, claims.name, claims.companyUid]).toEqual([
    'staff-1',
    true,
    'Kaptan',
    'c1',
  ]);
  await admin.updateUser('staff-1', { disabled: true });
  expect(await codeOf(user.getIdToken(true))).toBe('auth/user-disabled');
  expect(await codeOf(signIn(client, 'staff@test.example'))).toBe('auth/user-disabled');
  await admin.deleteUser('staff-1');
  expect(await codeOf(admin.getUser('staff-1'))).toBe('auth/user-not-found');
});

const google = (sub: string, email: string) =>
  GoogleAuthProvider.credential(JSON.stringify({ sub, email, name: 'Deniz' }));

it('links and signs in with a test Google account, but never opens an account that has a password', async () => {
  const user = await register('deniz@test.example');
  const credential = google('g1', 'deniz@test.example');
  const other = backend.client();
  expect(await codeOf(signInWithCredential(other.auth, credential))).toBe(
    'auth/account-exists-with-different-credential',
  );
  await linkWithCredential(user, credential);
  expect(user.providerData.map(({ providerId }) => providerId)).toEqual(['google.com', 'password']);
  expect((await signInWithCredential(other.auth, credential)).user.uid).toBe(user.uid);
  const third = await register('third@test.example');
  expect(await codeOf(linkWithCredential(third, credential))).toBe('auth/credential-already-in-use');
  await deleteUser(third);
  expect(await codeOf(signIn(client, 'third@test.example'))).toBe('auth/invalid-credential');
});
