/*
 * Tests the candidate's and the company's data providers against a local backend filled with
 * several hundred records. Signing in as different people and writing through the admin client
 * shows that lists arrive complete and in order, that changes from elsewhere appear without a
 * reload, and that nothing passes from one account to the next. All tests share one backend and
 * one page, so what a test writes is still there for those after it.
 */
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Timestamp } from 'firebase-admin/firestore';
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import {
  CandidateDataProvider,
  useApplications,
  useSavedJobIds,
  useUnreadChats,
} from './CandidateDataProvider';
import {
  CompanyDataProvider,
  useCompanyCrew,
  useCompanyJobs,
  useCompanyShips,
  useCompanyUnread,
} from './CompanyDataProvider';
import { useAuthUser } from './useAuth';

/**
 * Stays undefined if the start fails, which is why `afterAll` asks before stopping it.
 */
let backend: LocalBackend | undefined;
let page: Awaited<ReturnType<typeof openPage>>;

/**
 * Writes `count` documents with the ids `000`, `001` and so on. The padding makes the order of the
 * ids as text match their order as numbers.
 */
async function fill(
  { admin: { db } }: LocalBackend,
  name: string,
  count: number,
  fields: (i: number) => object,
) {
  // Commits at most 400 writes at a time: 849 documents go out as 400, 400 and 49.
  for (let start = 0; start < count; start += 400) {
    const batch = db.batch();
    for (let i = start; i < Math.min(count, start + 400); i++)
      batch.set(db.doc(`${name}/${String(i).padStart(3, '0')}`), fields(i));
    await batch.commit();
  }
}
/**
 * A higher index is a later time, one second apart, so newest first means highest index first.
 */
const second = (i: number) => Timestamp.fromMillis(1e12 + i * 1000);

beforeAll(async () => {
  backend = await startWithPeople(); // with the company's first ship, application and two posts
  // The first 250 applications link `colleague` with `rival`; the other 599 are unread ones for
  // `company`. With the records that exist already, the company has 150 posts and 150 ships. Ship
  // names run down from `M/V 999` to `M/V 851` while the ids run up, so a list in id order would
  // not pass for one sorted by name.
  await Promise.all([
    fill(backend, 'applications', 849, (i) =>
      i < 250
        ? { candidateUid: 'colleague', companyUid: 'rival', appliedAt: second(i), lastMessageTime: second(i) }
        : {
            candidateUid: 'seafarer',
            companyUid: 'company',
            unreadCompany: true,
            lastMessageTime: second(i),
          },
    ),
    fill(backend, 'jobs', 148, (i) => ({
      ...{ companyUid: 'company', createdAt: second(i) },
      status: i < 10 ? 'active' : 'closed',
    })),
    fill(backend, 'ships', 149, (i) => ({ companyUid: 'company', name: `M/V ${999 - i}` })),
  ]);
  page = await openPage(backend);
}, 30_000);
afterAll(() => backend?.stop());
afterEach(() => page.signOut());

/**
 * Reads the user and all the data in the same drawing, so that each recorded entry pairs the lists
 * with the account they were drawn for.
 */
const useEverything = () => ({
  uid: useAuthUser()?.uid,
  ...{ applications: useApplications(), savedJobs: useSavedJobIds(), unreadChats: useUnreadChats() },
  ...{ ships: useCompanyShips(), jobs: useCompanyJobs(), ...useCompanyUnread() },
});

/** A screen that notes everything it was ever drawn with. */
function openScreen() {
  // Gains an entry with every drawing and is never cleared, so a state that was visible only
  // briefly can still be found.
  const drawn: ReturnType<typeof useEverything>[] = [];
  renderHook(() => void drawn.push(useEverything()), {
    wrapper: ({ children }) =>
      page.wrap(
        <CandidateDataProvider>
          <CompanyDataProvider>{children}</CompanyDataProvider>
        </CandidateDataProvider>,
      ),
  });
  const now = () => drawn.at(-1)!;
  // `toMatchObject` compares only the fields that are named. The long timeout leaves time for
  // large lists to arrive.
  const becomes = (expected: object) =>
    waitFor(() => expect(now()).toMatchObject(expected), { timeout: 10_000 });
  return { drawn, now, becomes };
}
const rows = (length: number) => expect.objectContaining({ length });

it('knows all 250 applications, and what another client changes is there at once', async () => {
  const { now, becomes } = openScreen();
  await page.signIn('colleague');
  await becomes({ applications: { items: rows(250), status: 'ready' } });
  // Ids 249 down to 0: newest first, with none missing or doubled.
  expect(now().applications.items.map(({ id }) => Number(id))).toEqual([...Array(250).keys()].reverse());

  const { db } = backend!.admin;
  await db.doc('applications/000').update({ status: 'async_interview', unreadCandidate: true });
  await becomes({ unreadChats: 1 });
  // Application `000` is the oldest, so it is still the last one after the update.
  expect(now().applications.items.at(-1)).toMatchObject({ status: 'async_interview' });
  await db.doc('users/colleague/favorites/j1').set({});
  await db.doc('support_chats/colleague').set({ unreadUser: true });
  await db.doc('directChats/colleague_seafarer').set({
    ...{ participants: ['colleague', 'seafarer'], lastMessageTime: second(1) },
    unread: { colleague: true, seafarer: false },
  });
  // Three unread chats: the application from before, the support chat and the direct chat.
  await becomes({ savedJobs: { items: ['j1'], status: 'ready' }, unreadChats: 3 });
});

it.each(['company', 'staff'] as const)(
  'shows all ships and published posts, the other posts in pages, to %s',
  async (person) => {
    const { now, becomes } = openScreen();
    await page.signIn(person);
    // The backend holds at least 599 unread applications for the company, yet the count is
    // expected to be 100.
    await becomes({ ships: { items: rows(150), status: 'ready' }, unreadCompanyAppsCount: 100 });
    const names = now().ships.items.map(({ name = '' }) => name);
    expect(names).toEqual([...names].sort());
    // The first 110 of 150 posts; `more` offers the remaining 40.
    await becomes({ jobs: { items: rows(110), status: 'ready', more: { status: 'ready' } } });
    // The ten active posts of the filled ones are also the oldest, so a plain newest-first page of
    // 110 would miss them.
    expect(now().jobs.items.filter(({ status }) => status === 'active').length).toBeGreaterThanOrEqual(10);
    act(() => now().jobs.more!.load());
    await becomes({ jobs: { items: rows(150), more: undefined } });
  },
);

/**
 * Stands in for the drawing of a list: it records each crew list it is given and returns
 * undefined, which React draws as nothing.
 */
const crewDrawn = vi.fn();
const Crew = () => <p>{crewDrawn(useCompanyCrew())}</p>;
const Unread = () => <p>{useCompanyUnread().unreadCompanyChats} yeni</p>;

it('counts whatever the company has to read, and draws no crew list anew for it', async () => {
  await page.signIn('rival');
  render(
    page.wrap(
      <CompanyDataProvider>
        <Crew />
        <Unread />
      </CompanyDataProvider>,
    ),
  );
  const { db } = backend!.admin;
  await db.doc('applications/000').update({ unreadCompany: true });
  await screen.findByText('1 yeni');
  await db.doc('support_chats/rival').set({ unreadUser: true });
  await db.doc('directChats/colleague_rival').set({
    ...{ participants: ['colleague', 'rival'], lastMessageTime: second(1) },
    unread: { colleague: false, rival: true },
  });
  await screen.findByText('3 yeni');
  await db.doc('crew/c2').set({ companyUid: 'rival' });
  // Waits until the crew list has arrived, so that its own loading is not mistaken later for a
  // needless drawing.
  await waitFor(() => expect(crewDrawn.mock.lastCall![0].items).toHaveLength(1));
  crewDrawn.mockClear();
  await db.doc('applications/001').update({ unreadCompany: true });
  // Seeing the new count proves that the change has reached the provider; only then does the
  // absence of a crew drawing mean anything.
  await screen.findByText('4 yeni');
  expect(crewDrawn).not.toHaveBeenCalled();
});

it('leaves nothing of an account to the next one, not even for one drawing', async () => {
  const { drawn, now, becomes } = openScreen();
  await page.signIn('staff');
  await becomes({ jobs: { items: rows(110) } });
  // Asks for more posts and changes the account without waiting for them, so a late answer would
  // show up under the next user.
  act(() => now().jobs.more!.load());
  await page.signIn('colleague');
  await becomes({ applications: { items: rows(250) } });
  expect(now()).toMatchObject({ jobs: { items: [] }, ships: { items: [] }, unreadCompanyAppsCount: 0 });
  // Goes through every drawing, not only the last: a list with rows may appear only beside the
  // account it belongs to.
  for (const { uid, jobs, applications } of drawn) {
    if (jobs.items.length) expect(uid).toBe('staff');
    if (applications.items.length) expect(uid).toBe('colleague');
  }
});
