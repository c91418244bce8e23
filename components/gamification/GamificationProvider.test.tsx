/*
 * Runs the provider against a local backend and checks what useGamification hands out over a
 * person's visits. One backend and one page serve all the tests, while each test begins signed
 * out, with an empty localStorage and the clock at noon. visit signs a person in and renders the
 * hook inside the provider; the tests then wait for the backend's answers and compare them with
 * the stored documents.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { LocalBackend } from '@/tests/support/localBackend';
import { type Person, startWithPeople } from '@/tests/support/people';
import { openPage } from '@/tests/support/signedInPage';
import { utcDay } from '@/utils/dates/utcDay';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import { useGamification } from './useGamification';

/**
 * Just the types are named up here. The values are filled in by beforeAll, which asks for these
 * modules once the page has been opened.
 */
let shownBadges: typeof import('@/services/gamification/shownBadges').shownBadges;
let backend: LocalBackend;
let page: Awaited<ReturnType<typeof openPage>>;
let GamificationProvider: typeof import('./GamificationProvider').GamificationProvider;

// The order matters: the page is opened on the running backend, and the dynamic imports come last.
// The hook may take 30 seconds.
beforeAll(async () => {
  backend = await startWithPeople();
  page = await openPage(backend);
  ({ GamificationProvider } = await import('./GamificationProvider'));
  ({ shownBadges } = await import('@/services/gamification/shownBadges'));
}, 30_000);
// If the start failed, backend is undefined; the optional call then adds no second error.
afterAll(() => backend?.stop());
beforeEach(async () => {
  await page.signOut();
  localStorage.clear();
  // An hour that has no badge of its own.
  vi.useFakeTimers({ now: new Date().setHours(12, 0, 0, 0), toFake: ['Date'] });
  // Vitest runs a function returned from beforeEach after the test. As Date alone is faked, the
  // timers that waitFor needs go on running.
  return () => vi.useRealTimers();
});

/**
 * Signing in comes before rendering, so the provider is mounted for a person who is already signed
 * in.
 */
async function visit(person: Person) {
  await page.signIn(person);
  const wrapper = ({ children }: { children: React.ReactNode }) =>
    page.wrap(<GamificationProvider>{children}</GamificationProvider>);
  return renderHook(useGamification, { wrapper });
}
/**
 * A function, not a constant, because backend does not exist until beforeAll has run.
 */
const explorer = () => backend.admin.db.doc('users/colleague/achievements/explorer');

it('a first visit brings every badge, the day and its points', async () => {
  const { result } = await visit('colleague');
  // Checked without waiting: this is the state before the feed has answered.
  expect(result.current).toMatchObject({ xp: null, streak: null, status: 'loading' });
  await waitFor(() => {
    expect(result.current.achievements).toHaveLength(ACHIEVEMENT_DEFINITIONS.length);
    expect(result.current).toMatchObject({ xp: { totalXP: 15, level: 1 }, streak: { currentStreak: 1 } });
    // The mark of the daily login carries the uid in its key and holds the UTC day, not the local
    // one.
    expect(localStorage.gamification_last_daily_login_colleague).toBe(utcDay(Date.now()));
  });
  expect(result.current).toMatchObject({ status: 'ready', initialized: true, pendingAchievements: [] });
});

it('a badge earned elsewhere is shown once, until it is dismissed', async () => {
  const badge = {
    id: 'explorer',
    title: 'Keşifçi',
    target: 10,
    current: 10,
    unlockedAt: new Date(),
    isNew: true,
  };
  await explorer().set(badge);
  const { result, unmount } = await visit('colleague');
  await waitFor(() => expect(result.current.pendingAchievements).toMatchObject([{ id: 'explorer' }]));
  act(() => result.current.dismissAchievement('explorer'));
  // No waiting is needed, since a dismissal is plain React state. The document below still says
  // isNew, so the next visit shows the badge again.
  expect(result.current.pendingAchievements).toEqual([]);
  unmount();
  expect((await explorer().get()).get('isNew'), 'its celebration has not opened').toBe(true);

  const next = await visit('colleague');
  await waitFor(() => expect(next.result.current.pendingAchievements).toHaveLength(1));
  // This, unlike a dismissal, reaches the backend: isNew becomes false while the other fields,
  // such as current, stay.
  await shownBadges.add('colleague', 'explorer');
  await waitFor(() => expect(next.result.current.pendingAchievements).toEqual([]));
  expect((await explorer().get()).data()).toMatchObject({ isNew: false, current: 10 });
  next.unmount();

  localStorage.clear(); // another device
  const again = await visit('colleague');
  // The full list has to arrive first; before that, pendingAchievements is empty anyway and the
  // next check would prove nothing.
  await waitFor(() => expect(again.result.current.achievements).toHaveLength(ACHIEVEMENT_DEFINITIONS.length));
  expect(again.result.current.pendingAchievements).toEqual([]);
});

it('a page that stays open overnight counts the next day when its seafarer comes back', async () => {
  const { result } = await visit('colleague');
  await waitFor(() => expect(result.current.streak?.currentStreak).toBe(1));
  // The first day must be recorded before the clock moves, or the two days could run into one.
  await waitFor(() => expect(localStorage.gamification_last_daily_login_colleague).toBeDefined());
  // One day in milliseconds. Moving the clock does not wake the page, so the event after it plays
  // the return to the tab.
  vi.setSystemTime(Date.now() + 86_400_000);
  document.dispatchEvent(new Event('visibilitychange'));
  await waitFor(() => expect(result.current.streak?.currentStreak).toBe(2));
});

it('a company takes no part', async () => {
  const { result } = await visit('company');
  await waitFor(() => expect(result.current.status).toBe('ready'));
  expect(result.current).toMatchObject({ initialized: false, xp: null, achievements: [] });
  // Looks into the backend itself, because an empty list in the hook would not show whether
  // something had been written for the company.
  expect(await backend.admin.db.doc('users/company').listCollections()).not.toContainEqual(
    expect.objectContaining({ id: 'achievements' }),
  );
});
