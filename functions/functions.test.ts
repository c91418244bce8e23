/*
 * Runs callable functions, triggers and a schedule against a local backend, mostly through the
 * clients of a seafarer and a guest. A test asks as a client, then looks with admin access at what
 * was stored: kept registry answers, letters in the outbox, sign-in records. What a trigger does
 * comes after the write, so those tests poll. The tests share people and data and run in order;
 * some undo their changes, others leave a person changed for good.
 */
import { applyActionCode, confirmPasswordReset, signInWithEmailAndPassword } from 'firebase/auth';
import { doc, setDoc, updateDoc } from 'firebase/firestore';
import { httpsCallable } from 'firebase/functions';
import { FieldValue } from 'firebase-admin/firestore';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { cuzdanNoDuzelt, readRegistryAnswer, UAB_KAYIT_YOK_MESAJI } from '@/utils/documents/gemiadami';
import { type Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, startWithPeople } from '../tests/support/people';
import { messageOf } from './src/notifications/pushNotification';

let backend: LocalBackend;
let seafarer: Client;
let guest: Client;

beforeAll(async () => {
  backend = await startWithPeople({ KELDO_TEST_REGISTRY: '1' });
  seafarer = await backend.signIn(addressOf('seafarer'));
  guest = backend.visit();
});
beforeEach(async () => {
  // Uses counted in one test must not shut people out in the next, and the test of the daily limit
  // needs a count that starts at zero.
  const used = await backend.admin.db.collection('rateLimits').get();
  await Promise.all(used.docs.map((limit) => limit.ref.delete()));
});
afterAll(() => backend?.stop());

/** The answer of a function, or its error as "code: message". */
const call = (client: Client, name: string, data: object = {}): Promise<unknown> =>
  httpsCallable(
    client.functions,
    name,
  )(data).then(
    (result) => result.data,
    (error) => `${error.code}: ${error.message}`,
  );

const lettersTo = async (to: string) =>
  (await backend.admin.db.collection('outbox').where('to', '==', to).get()).docs.map((letter) =>
    letter.data(),
  );
/**
 * Reads the one-time code from the first link in the letter. Without a letter or a link, new URL
 * throws and the test fails here.
 */
const codeIn = (letter: { text: string } | undefined) =>
  new URL(/http\S+/.exec(letter?.text ?? '')?.[0] ?? '').searchParams.get('oobCode')!;

describe('verifyGemiadami', () => {
  // The spaces and the small letter must not matter: this number is taken as S00000001, the form
  // in the records below.
  const query = { identityNumber: '10000000001', walletNumber: ' s 1 ' };

  it('gives the record that the account may then take over, without the identity number', async () => {
    const answer = (await call(seafarer, 'verifyGemiadami', query)) as { rawApiResponse: unknown };
    const record = readRegistryAnswer(answer.rawApiResponse);
    expect(record?.personalInfo).toMatchObject({ name: 'DENİZ', surname: 'AKINTI' });
    // The seafarer's own client writes this, so it passes only if the security rules of the
    // database accept it.
    await updateDoc(doc(seafarer.db, 'users/seafarer'), {
      gemiadamiData: { ...record, source: 'cloud-function', verifiedAt: new Date().toISOString() },
      cuzdanNo: cuzdanNoDuzelt(query.walletNumber),
      isVerified: true,
    });
    const kept = await backend.admin.db.doc('registryAnswers/seafarer').get();
    expect(JSON.stringify(kept.data())).not.toContain(query.identityNumber);
  });

  it.each([
    [
      { ...query, identityNumber: '1000000000' },
      'functions/invalid-argument: TCKN 11 haneli bir sayı olmalıdır.',
    ],
    [{ walletNumber: 'S1' }, 'functions/invalid-argument: Eksik veya hatalı bilgi: identityNumber'],
  ])('refuses %j', async (data, error) => {
    expect(await call(seafarer, 'verifyGemiadami', data)).toContain(error);
  });

  it('does not know every pair of numbers', async () => {
    expect(await call(seafarer, 'verifyGemiadami', { ...query, walletNumber: 'S2' })).toEqual({
      success: false,
      error: UAB_KAYIT_YOK_MESAJI,
    });
  });

  it('gives nobody the record that another account holds, unless that one is banned', async () => {
    const colleague = await backend.signIn(addressOf('colleague'));
    const ask = async () => (await call(colleague, 'verifyGemiadami', query)) as { error?: string };
    const holder = backend.admin.db.doc('users/seafarer');
    await holder.update({ gemiadamiData: { walletInfo: { number: 'S00000001' } } });
    expect((await ask()).error).toMatch(/^Bu cüzdan numarası başka bir Keldo hesabında doğrulanmış\./);
    const answer = backend.admin.db.doc('registryAnswers/colleague');
    expect((await answer.get()).exists).toBe(false);
    await answer.set({ record: { walletInfo: { number: 'S00000001' } } }); // had asked first
    // Asking again as the holder succeeds and also removes the older answer kept for the
    // colleague.
    expect(await call(seafarer, 'verifyGemiadami', query), 'the own one').toMatchObject({ success: true });
    expect((await answer.get()).exists).toBe(false);
    // A ban frees the number: the same request that failed above now succeeds.
    await holder.update({ status: 'banned' });
    expect(await ask()).toMatchObject({ success: true });
    // The backend is shared, so the ban is taken back; the seafarer asks again in the next test.
    await holder.update({ status: FieldValue.delete() });
  });

  it('is for seafarers who are signed in, and not without end', async () => {
    expect(await call(guest, 'verifyGemiadami', query)).toContain('functions/unauthenticated');
    const company = await backend.signIn(addressOf('company'));
    expect(await call(company, 'verifyGemiadami', query)).toContain('functions/permission-denied');
    const banned = await backend.signIn(addressOf('banned'));
    expect(await call(banned, 'verifyGemiadami', query)).toContain('functions/permission-denied');
    // Ten requests use up the day's allowance, and the eleventh is refused although it is the
    // same.
    for (let i = 0; i < 10; i++) await call(seafarer, 'verifyGemiadami', query);
    expect(await call(seafarer, 'verifyGemiadami', query)).toContain('functions/resource-exhausted: Bugünkü');
  });

  it('forgets what was used up long ago', async () => {
    const counts = backend.admin.db.collection('rateLimits');
    // 86,400,000 milliseconds are a day, so 'ended' ran out two days ago and 'running' has a day
    // left.
    const inDays = (days: number) => ({ uses: 1, expiresAt: new Date(Date.now() + days * 86_400_000) });
    await Promise.all([counts.doc('ended').set(inDays(-2)), counts.doc('running').set(inDays(1))]);
    await backend.runSchedule('forgetUses');
    expect((await counts.get()).docs.map(({ id }) => id)).toEqual(['running']);
  });

  it('says so when no registry is connected', async () => {
    vi.stubEnv('KELDO_TEST_REGISTRY', '');
    // Loaded after the variable is changed, so that the module sees the new value even if it reads
    // it while loading.
    const { askRegistry } = await import('./src/services/registry');
    expect(await askRegistry('10000000001', 'S00000001')).toEqual({
      error: 'Bu kurulumda Bakanlık sorgusu bağlı değil.',
    });
  });
});

it('sendVerificationEmail writes a letter whose link verifies the address', async () => {
  const unverified = await backend.signIn(addressOf('unverified'));
  expect(await call(unverified, 'sendVerificationEmail')).toBeNull();
  const [letter] = await lettersTo(addressOf('unverified'));
  await applyActionCode(guest.auth, codeIn(letter as { text: string }));
  expect((await backend.admin.auth.getUser('unverified')).emailVerified).toBe(true);
  expect(await call(guest, 'sendVerificationEmail')).toContain('functions/unauthenticated');
});

it('sendPasswordReset answers alike for known and unknown addresses', async () => {
  // Spaces and the capital letter must not matter, since the letter is looked up under the
  // veteran's plain address. The language given in dil shows in the subject and in the link.
  expect(await call(guest, 'sendPasswordReset', { email: ' Veteran@keldo.example ', dil: 'en' })).toBeNull();
  expect(await call(guest, 'sendPasswordReset', { email: addressOf('nobody') })).toBeNull();
  expect(await lettersTo(addressOf('nobody'))).toEqual([]);
  const [letter] = await lettersTo(addressOf('veteran'));
  expect(letter).toMatchObject({ subject: 'Set a new password', text: expect.stringContaining('lang=en') });
  await confirmPasswordReset(guest.auth, codeIn(letter as { text: string }), 'YeniSifre1');
  // Signing in proves that the new password took effect. It also leaves the guest's client signed
  // in as the veteran, so checks that need somebody signed out must come before or use a new
  // client.
  await signInWithEmailAndPassword(guest.auth, addressOf('veteran'), 'YeniSifre1');
  expect(await call(guest, 'sendPasswordReset', { email: 'kim' })).toContain('functions/invalid-argument');
});

it('while no letter can leave, everybody hears the same, and nobody is shut out for having tried', async () => {
  // A backend of its own, so that the mail setting that fails here does not touch the other tests.
  const cutOff = await LocalBackend.start({ KELDO_SMTP_URL: 'smtp://127.0.0.1:9' }, [], false);
  try {
    await cutOff.admin.auth.createUser({ email: addressOf('seafarer') });
    // Twelve calls, six for each address, must leave one entry in this set. A different text for
    // the unknown address, or a refusal for too many tries, would add a second.
    const answers = new Set<unknown>();
    for (let attempt = 0; attempt < 6; attempt++)
      for (const who of ['seafarer', 'nobody'])
        answers.add(await call(cutOff.visit(), 'sendPasswordReset', { email: addressOf(who) }));
    expect([...answers]).toEqual([expect.stringContaining('functions/internal')]);
  } finally {
    await cutOff.stop();
  }
});

describe('accounts', () => {
  it('open a support chat when they are created', async () => {
    const newcomer = await backend.signIn(addressOf('newcomer'));
    const now = new Date().toISOString();
    await setDoc(doc(newcomer.db, 'users/newcomer'), {
      ...{ uid: 'newcomer', email: addressOf('newcomer'), role: 'candidate', providers: ['password'] },
      ...{ createdAt: now, termsAcceptedAt: now, aydinlatmaSurumu: '2026-10-07' },
      ...{ analyticsConsent: false, analyticsConsentAt: null },
    });
    const chat = async () => (await backend.admin.db.doc('support_chats/newcomer').get()).data();
    // A trigger opens the chat after the write, so this asks again until the document is there.
    await expect.poll(chat).toEqual({ unreadUser: false, unreadAdmin: false });
  });

  it('tell the sign-in record about staff and bans', async () => {
    const { auth, db } = backend.admin;
    const staff = async () => {
      const { emailVerified, customClaims } = await auth.getUser('staff');
      return { emailVerified, customClaims };
    };
    await expect.poll(staff).toEqual({ emailVerified: true, customClaims: { companyUid: 'company' } });
    // The colleague stays banned, so tests that need this account in good standing belong above.
    await db.doc('users/colleague').update({ status: 'banned' });
    await expect.poll(async () => (await auth.getUser('colleague')).customClaims).toEqual({ banned: true });
    // Who left a company has nothing to do with its chats and files any more, and has confirmed no address.
    await db.doc('users/staff').delete();
    await expect.poll(staff).toEqual({ emailVerified: false, customClaims: { formerCompanyUid: 'company' } });
    await db.doc('users/staff').set({ role: 'candidate' });
    // A candidate document clears the trace of the company, but the address stays unconfirmed.
    await expect.poll(staff).toEqual({ emailVerified: false, customClaims: {} });
  });
});

it('push messages carry texts only', () => {
  const notification = {
    type: 'match',
    title: 'İlan',
    message: 'Yeni ilan',
    read: false,
    data: { jobId: 'j1' },
  };
  // The message becomes body, the fields of data move to the top level, and read, a boolean, is
  // left out: push data may hold strings only.
  expect(messageOf(notification)).toEqual({ type: 'match', title: 'İlan', body: 'Yeni ilan', jobId: 'j1' });
});
