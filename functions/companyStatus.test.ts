import { createUserWithEmailAndPassword, deleteUser } from 'firebase/auth';
import { get, push, ref, serverTimestamp } from 'firebase/database';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { approve, ban, sendBack, unban } from '../operator/commands/accounts';
import { type Client, type LocalBackend, PASSWORD } from '../tests/support/localBackend';
import { addressOf, functionsAwake, startWithPeople } from '../tests/support/people';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
let staff: Client;
let owner: Client;
const operator = (command: typeof ban, ...words: string[]) =>
  command.run(words, { ...backend.admin, local: 'x' });
const fieldsOf = async (path: string) => (await backend.admin.db.doc(path).get()).data() ?? {};
const claimsOf = async (uid: string) => (await backend.admin.auth.getUser(uid)).customClaims ?? {};
const soon = (check: () => Promise<void>) => vi.waitFor(check, { timeout: 25_000, interval: 100 });

beforeAll(async () => {
  backend = await startWithPeople();
  await functionsAwake(backend.admin);
  staff = await backend.signIn(addressOf('staff'));
  owner = await backend.signIn(addressOf('company'));
});
afterAll(() => backend?.stop());

const HOUR = 3_600_000;
const POSTS = {
  running: { status: 'active', expiresAt: Timestamp.fromMillis(Date.now() + HOUR) },
  ending: { status: 'active', expiresAt: Timestamp.fromMillis(Date.now() + HOUR) },
  filled: { status: 'closed' },
};
beforeEach(async () => {
  for (const [id, post] of Object.entries(POSTS))
    await backend.admin.db.doc(`jobs/${id}`).set({ companyUid: 'company', ...post });
});
const posts = async () => {
  const stored = await Promise.all(Object.keys(POSTS).map((id) => fieldsOf(`jobs/${id}`)));
  return stored.map(({ status }) => status).join(' ');
};
const LOCK = 'activeApplicationLock';
/** To an interview with the company. */
async function bindSeafarer() {
  const { db } = backend.admin;
  await db.doc('applications/accepted').update({ status: 'interview_requested' });
  await db.doc('users/seafarer').update({ [LOCK]: { applicationId: 'accepted' } });
  await db.doc('applications/accepted').update({ status: 'candidate_accepted', applicationLocked: true });
}

/** The sign-in of before, which says for an hour that they are of this company. */
const readsChats = () =>
  get(ref(staff.rtdb, 'chats/support/company/messages')).then(
    () => true,
    () => false,
  );

/** To an applicant, and to Keldo. */
const ownerWrites = () =>
  Promise.all(
    ['application/accepted', 'support/company'].map((chat) => {
      const message = { text: 'Merhaba', senderId: 'company', createdAt: serverTimestamp() };
      return Promise.resolve(push(ref(owner.rtdb, `chats/${chat}/messages`), message)).then(
        () => true,
        () => false,
      );
    }),
  );

it('staff, posts and chats of a company are in or out with it', async () => {
  await soon(async () => expect(await ownerWrites()).toEqual([true, true]));
  await operator(sendBack, 'company', 'Vergi levhası okunmuyor.');
  await soon(async () => {
    expect(await fieldsOf('users/staff')).toMatchObject({ status: 'Revision' });
    expect(await posts()).toBe('closed closed closed');
    expect([await claimsOf('staff'), await readsChats()]).toEqual([{}, false]);
    expect(await ownerWrites()).toEqual([false, true]);
  });
  expect(await callFunction(staff, 'searchChessOpponents', { q: 'Deniz' })).toBe(
    'functions/permission-denied',
  );

  await backend.admin.db.doc('jobs/ending').update({ expiresAt: Timestamp.now() });
  await operator(approve, 'company');
  await soon(async () => {
    expect(await fieldsOf('users/staff')).toMatchObject({ status: 'Chosen' });
    expect(await posts()).toBe('active closed closed');
    expect([await claimsOf('staff'), await readsChats()]).toEqual([{ companyUid: 'company' }, true]);
    expect(await ownerWrites()).toEqual([true, true]);
  });

  await bindSeafarer();
  await operator(ban, 'company');
  await soon(async () => {
    expect(await fieldsOf('users/seafarer'), 'free to apply elsewhere').not.toHaveProperty(LOCK);
    expect(await fieldsOf('users/staff')).toMatchObject({ status: 'banned', bannedWithCompany: true });
    expect(await posts()).toBe('closed closed closed');
    expect([await claimsOf('staff'), await readsChats()]).toEqual([{ banned: true }, false]);
  });
  await bindSeafarer();
  await soon(async () => expect(await fieldsOf('users/seafarer'), 'too late').not.toHaveProperty(LOCK));
  await expect(operator(unban, 'staff')).rejects.toThrow('unban that');

  await operator(unban, 'company');
  await soon(async () => {
    expect(await fieldsOf('users/staff')).toMatchObject({ status: 'Revision', bannedWithCompany: false });
    expect([await claimsOf('staff'), await readsChats()]).toEqual([{}, false]);
  });
  await operator(approve, 'company');
  await soon(async () => {
    expect([await claimsOf('staff'), await readsChats()]).toEqual([{ companyUid: 'company' }, true]);
  });
  expect(await posts(), 'after a ban nothing comes back by itself').toBe('closed closed closed');
});

it('staff who are banned themselves stay so, whatever becomes of their company', async () => {
  await operator(ban, 'company');
  await soon(async () => expect(await fieldsOf('users/staff')).toMatchObject({ bannedWithCompany: true }));
  await operator(ban, 'staff');
  await operator(unban, 'company');
  await operator(approve, 'company');
  await soon(async () => expect(await claimsOf('company')).toEqual({ companyUid: 'company' }));
  expect(await fieldsOf('users/staff')).toMatchObject({ status: 'banned' });
  await operator(unban, 'staff');
  expect(await fieldsOf('users/staff')).toMatchObject({ status: 'Chosen' });
});

it('a ban shuts the address until it is lifted, also when the sign-in is deleted', async () => {
  const { db } = backend.admin;
  const address = db.doc(`shutAddresses/${addressOf('colleague')}`);
  const colleague = await backend.signIn(addressOf('colleague'));
  await operator(ban, 'colleague');
  await soon(async () => expect((await address.get()).data()).toEqual({ uid: 'colleague' }));
  await deleteUser(colleague.auth.currentUser!);

  const again = backend.visit();
  const { user } = await createUserWithEmailAndPassword(again.auth, 'Colleague@Keldo.example', PASSWORD);
  await backend.admin.auth.updateUser(user.uid, { emailVerified: true });
  await user.getIdToken(true);
  const search = () => callFunction(again, 'searchChessOpponents', { q: 'Deniz' });
  expect(await search()).toBe('functions/permission-denied');
  await operator(unban, addressOf('colleague'));
  await soon(async () => expect((await address.get()).exists).toBe(false));
  expect(await search()).toHaveProperty('results');
});

it("a ban shuts the address of the registration, not a stranger's that the sign-in has taken on", async () => {
  const { auth, db } = backend.admin;
  const [own, strangers] = [addressOf('unverified'), 'yabanci@keldo.example'];
  await auth.updateUser('unverified', { email: strangers, emailVerified: false });
  await db.doc('users/unverified').update({ email: own, status: 'banned' });
  await soon(async () => expect((await db.doc(`shutAddresses/${own}`).get()).exists).toBe(true));
  expect((await db.doc(`shutAddresses/${strangers}`).get()).exists).toBe(false);
});

it('a company lifts no ban by a new account for the same member', async () => {
  const { db } = backend.admin;
  const stored = await fieldsOf('users/staff');
  await operator(ban, 'staff');
  await soon(async () =>
    expect((await db.doc(`shutAddresses/${addressOf('staff')}`).get()).exists).toBe(true),
  );
  await db.doc('users/staff').delete();
  await db.doc('users/staff').set({ ...stored, email: 'baska@keldo.example' });
  await soon(async () => expect(await fieldsOf('users/staff')).toMatchObject({ status: 'banned' }));
  await operator(unban, 'staff');
});

it('who was let in again is admitted at once, though the sign-in still speaks of the ban', async () => {
  const { auth, db } = backend.admin;
  await db.doc('users/veteran').update({ status: 'banned' });
  await soon(async () => expect(await claimsOf('veteran')).toEqual({ banned: true }));
  const veteran = await backend.signIn(addressOf('veteran'));
  await operator(unban, 'veteran');
  expect((await veteran.auth.currentUser!.getIdTokenResult()).claims).toHaveProperty('banned');
  expect(await callFunction(veteran, 'searchChessOpponents', { q: 'Deniz' })).toHaveProperty('results');
  await soon(async () => expect((await auth.getUser('veteran')).customClaims).toEqual({}));
});

it('who was put out of a company stays out of its chats with a new account', async () => {
  const { db } = backend.admin;
  await db.doc('users/staff').delete();
  await soon(async () => expect(await claimsOf('staff')).toEqual({ formerCompanyUid: 'company' }));
  await db.doc('users/staff').set({ role: 'candidate' });
  await soon(async () => expect(await claimsOf('staff')).toEqual({}));
  expect(await readsChats()).toBe(false);
});
