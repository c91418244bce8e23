// @vitest-environment jsdom
import type { User } from 'firebase/auth';
import { Timestamp } from 'firebase/firestore';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { deviceStore } from '@/services/deviceStore';
import { AccountSession, type SessionBackend } from './AccountSession';
import type { AccountDocument } from './accountDocument';
import type { AccountSnapshot } from './accountStore';
import { forgetAccount } from './forgetAccount';
import { setLoginFlowInProgress } from './loginFlow';
import { wantedPage } from './wantedPage';

/**
 * Where the session keeps the last account's data on the device. Tests write to it to play an
 * earlier visit, and read it to see what has been left behind.
 */
const CACHE = '@keldo_user_data_cache';
/**
 * Just the fields the tests need, hence the cast. What is in more comes last and replaces the
 * defaults.
 */
const person = (uid: string, more: object = {}) =>
  ({
    uid,
    email: `${uid}@example.org`,
    photoURL: null,
    providerData: [],
    emailVerified: true,
    metadata: {},
    ...more,
  }) as unknown as User;

/** A sign-in service and a document store that answer only when the test says so. */
function fakeBackend(user: User | null = null) {
  const fake = {
    user,
    // Does nothing until watchUser puts the session's own callback here.
    report: () => {},
    // Stands empty, like fail, while nobody watches an account; watchAccount puts the session's
    // callbacks in their place.
    receive: (_snapshot: AccountSnapshot) => {},
    fail: (_error: Error) => {},
    signOut: vi.fn(async () => fake.change(null)),
    takeLeave: vi.fn(async () => true),
    /** As if there were no page to load: the running one goes on. */
    loadAnew: vi.fn(async () => false),
    // The user has to be set before the report, which carries no argument: the session has to ask
    // currentUser who is there.
    change(next: User | null) {
      fake.user = next;
      fake.report();
    },
    // Without arguments it is the server's answer that there is no document; fromCache marks an
    // answer from the device.
    arrive: (document?: AccountDocument, fromCache = false) => fake.receive({ document, fromCache }),
  };
  const signIn = {
    currentUser: () => fake.user,
    signOut: fake.signOut,
    forgetAccount,
    loadAnew: fake.loadAnew,
    // Reports once straight away, so the session learns of a user who was there before it started.
    watchUser: async (report: () => void) => {
      fake.report = report;
      report();
      return () => {};
    },
  };
  const store = {
    stampActivity: async () => {},
    takeLeave: fake.takeLeave,
    // Stopping to watch puts the empty callbacks back, so that a later arrive or fail reaches
    // nobody.
    watchAccount: (_uid: string, receive: typeof fake.receive, fail: typeof fake.fail) => {
      Object.assign(fake, { receive, fail });
      return () => Object.assign(fake, { receive: () => {}, fail: () => {} });
    },
  };
  // Adds products to the same object and makes no copy. A copy would keep the first report and
  // receive, and tests would look at a user that no longer changes.
  return Object.assign(fake, {
    products: { signIn: async () => signIn, store: async () => store } as unknown as SessionBackend,
  });
}

/**
 * Five real milliseconds in which promises already under way can finish. Anything the session did
 * after a longer wait would be missed.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
async function start(backend: ReturnType<typeof fakeBackend>) {
  const session = new AccountSession(backend.products);
  // Before start, so that the cached owner is known by the time the sign-in service is asked.
  session.readCache();
  await session.start();
  await settle();
  return session;
}

/**
 * Read at each call of fetch, so a test can cut the line or bring it back halfway through.
 */
let isBackendThere = true;
beforeEach(() => {
  isBackendThere = true;
  vi.spyOn(deviceStore, 'close').mockImplementation(() => {}); // each test is a page of its own
  // Any answer at all means that the backend is there. A lost line rejects with a TypeError, as in
  // a browser.
  vi.stubGlobal('fetch', async () => {
    if (!isBackendThere) throw new TypeError('Failed to fetch');
    return new Response();
  });
  // jsdom has no working alert of its own.
  vi.stubGlobal('alert', vi.fn());
});
// The tests share one localStorage, and a cache left by one would sign in an owner for the next.
afterEach(() => {
  localStorage.clear();
  vi.unstubAllGlobals();
});

test('a registration that ends signed out is never seen; a finished sign-in is', async () => {
  const backend = fakeBackend();
  const session = await start(backend);
  const seen = vi.fn();
  session.subscribe(seen);

  // Both changes happen inside one login flow with no pause between them, so a subscriber must not
  // hear of either.
  setLoginFlowInProgress(true);
  backend.change(person('new'));
  backend.change(null);
  setLoginFlowInProgress(false);
  await settle();
  expect(seen).not.toHaveBeenCalled();

  setLoginFlowInProgress(true);
  backend.change(person('ada'));
  await settle();
  // The service already has ada, but the session holds her back until the flow is over.
  expect(session.getState().user).toBeNull();
  setLoginFlowInProgress(false);
  await settle();
  expect(session.getState().user?.uid).toBe('ada');
});

test.each([
  ['2026-09-17T12:59:59Z', 'old'],
  ['2026-09-17T13:00:00Z', undefined],
])('an unverified session restored for an account of %s belongs to %s', async (creationTime, uid) => {
  // The two accounts were made one second apart, on either side of a limit: the older one keeps
  // its unverified session, the one made exactly at the limit is signed out.
  const backend = fakeBackend(person('old', { emailVerified: false, metadata: { creationTime } }));
  const session = await start(backend);
  expect(session.getState().user?.uid).toBe(uid);
  expect(backend.signOut).toHaveBeenCalledTimes(uid ? 0 : 1);
});

test('whoever comes after somebody else begins on a page of their own', async () => {
  // The device still holds the data of bob, while the service says that ada is signed in.
  localStorage.setItem(CACHE, JSON.stringify({ uid: 'bob', role: 'company' }));
  localStorage.setItem('@keldo_chat_cache_v1_c1', '[]');
  const backend = fakeBackend(person('ada'));
  const session = await start(backend);
  // A new page is asked for once. As loadAnew answers false here, the session goes on in this one,
  // with the other person's chats removed.
  expect(backend.loadAnew).toHaveBeenCalledOnce();
  expect(localStorage.getItem('@keldo_chat_cache_v1_c1')).toBeNull();
  expect(session.getState()).toMatchObject({ user: { uid: 'ada' }, userData: null, authError: null });

  // While the page is on its way, nothing shows: neither the one's things nor the other's.
  backend.loadAnew.mockResolvedValue(true);
  backend.arrive({ name: 'Ada' });
  backend.change(person('deniz'));
  // Checked before settle: the state has to change at once, not after the next promise.
  expect(session.getState().isLeaving).toBe(true);
  await settle();
  expect(session.getState()).toMatchObject({ isLeaving: true, user: { uid: 'ada' } });
});

test('where somebody was to go on is forgotten with them, and kept for who asked for it', async () => {
  const backend = fakeBackend(person('ada'));
  const session = await start(backend);
  backend.arrive({ name: 'Ada' });
  wantedPage.remember('/chat/7');
  await session.signOut();
  // Asked for bob, so that ada's page would show if the sign-out had left it.
  expect(wantedPage.read('bob')).toBeNull();

  // Puts ada's cache back, so that bob comes after somebody else. The page remembered now was
  // wanted after her sign-out and has to survive the change of person.
  localStorage.setItem(CACHE, JSON.stringify({ uid: 'ada' }));
  wantedPage.remember('/talent-pool');
  backend.change(person('bob'));
  await settle();
  expect(wantedPage.read('bob')).toBe('/talent-pool');
});

test.each([
  ['the store of documents is emptied at the next start', true],
  ['what still waits for a line stays on the device', false],
])('after a sign-out %s', async (_, isAllWritten) => {
  const backend = fakeBackend(person('ada'));
  const session = await start(backend);
  backend.arrive({ name: 'Ada' });
  // True says that all writes have reached the server. Only then may the unsent chat go and the
  // stored documents be marked for emptying; with false both stay.
  backend.takeLeave.mockResolvedValue(isAllWritten);
  const unstored = '@keldo_company_chat_ada:1';
  localStorage.setItem(unstored, '{}');
  await session.signOut();
  expect(localStorage.getItem('keldo_forgotten_documents') !== null).toBe(isAllWritten);
  expect(localStorage.getItem(unstored)).toBe(isAllWritten ? null : '{}');
  // The cached account goes in either case.
  expect(localStorage.getItem(CACHE)).toBeNull();
  expect(session.getState()).toMatchObject({ user: null, userData: null });
});

test('only changes that a screen shows are published', async () => {
  const backend = fakeBackend(person('ada', { photoURL: 'http://photo' }));
  const session = await start(backend);
  backend.arrive({ role: 'company', companyName: 'Mavi' });
  // What the document lacks is filled in from the sign-in account: uid and email, but not the
  // photo with its http address, which becomes empty.
  expect(session.getState().userData).toMatchObject({ uid: 'ada', photoURL: '', email: 'ada@example.org' });

  const seen = vi.fn();
  session.subscribe(seen);
  // The same role and company in another order, with an activity time and push tokens added.
  // Neither the order nor these two fields may wake a subscriber.
  backend.arrive({ lastActiveAt: Timestamp.now(), companyName: 'Mavi', pushTokens: ['x'], role: 'company' });
  expect(seen).not.toHaveBeenCalled();
  backend.arrive({ role: 'company', companyName: 'Deniz' });
  // The cache follows a visible change, so the next start begins with the new name.
  expect(JSON.parse(localStorage.getItem(CACHE)!).companyName).toBe('Deniz');
});

test('a missing document: the cache may speak for it until the server has answered', async () => {
  const backend = fakeBackend(person('ada'));
  localStorage.setItem(CACHE, JSON.stringify({ uid: 'ada', name: 'Ada' }));
  const session = await start(backend);
  // No document, but only according to the device: the cached name stays and there is no error.
  backend.arrive(undefined, true);
  expect(session.getState()).toMatchObject({ userData: { name: 'Ada' }, authError: null });
  // Now the server says the same, and the cache no longer counts.
  backend.arrive(undefined);
  expect(session.getState()).toMatchObject({ userData: null, authError: 'missing_profile' });
  // A document that turns up later clears the error; without a role in it the account is a
  // candidate.
  backend.arrive({ name: 'Ada' });
  expect(session.getState()).toMatchObject({ userData: { role: 'candidate' }, authError: null });
});

test.each<[string, (backend: ReturnType<typeof fakeBackend>) => void]>([
  ['a banned account', (backend) => backend.arrive({ status: 'banned' })],
  [
    'a refused listener',
    (backend) => backend.fail(Object.assign(new Error('no'), { code: 'permission-denied' })),
  ],
])('%s is signed out and leaves nothing behind', async (_name, end) => {
  const backend = fakeBackend(person('ada'));
  const session = await start(backend);
  // Gives the session a profile first, so that there is something to be cleared.
  backend.arrive({ name: 'Ada' });
  end(backend);
  await settle();
  expect(backend.signOut).toHaveBeenCalled();
  expect(session.getState()).toMatchObject({ user: null, userData: null });
  expect(localStorage.getItem(CACHE)).toBeNull();
});

test.each([
  ['on a good line', true],
  ['where the line seems lost before it is asked', false],
])('a remembered ban that is over keeps nobody out %s', async (_name, isAnswering) => {
  const backend = fakeBackend(person('ada'));
  const session = await start(backend);
  isBackendThere = isAnswering;
  // The ban comes from the device's cache and may be out of date, so it must not lead to a
  // sign-out by itself.
  backend.arrive({ status: 'banned' }, true);
  // On a good line the session gets time to look into the ban; otherwise the server's answer
  // without one follows at once.
  if (isAnswering) await settle();
  backend.arrive({ name: 'Ada' });
  await settle();
  expect(backend.signOut).not.toHaveBeenCalled();
  expect(session.getState()).toMatchObject({ userData: { name: 'Ada' } });
});

test('offline the cached owner works on, and is a guest again once the backend answers', async () => {
  isBackendThere = false;
  localStorage.setItem(CACHE, JSON.stringify({ uid: 'ada', name: 'Ada' }));
  // The service knows no user, but since the backend does not answer, the cached ada is shown,
  // marked as an offline user.
  const session = await start(fakeBackend());
  expect(session.getState().user).toMatchObject({ uid: 'ada', isMockOfflineUser: true });

  isBackendThere = true;
  // The browser's event makes the session ask again. The backend answers now and still has no
  // user, so the cached owner has to go.
  dispatchEvent(new Event('online'));
  await settle();
  expect(session.getState()).toMatchObject({ user: null, userData: null });
});
