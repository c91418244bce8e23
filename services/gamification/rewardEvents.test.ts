// @vitest-environment jsdom
import { beforeEach, expect, it, vi } from 'vitest';
import { signedInAs } from '@/tests/support/signedInPage';
import { utcDay } from '@/utils/dates/utcDay';
import type { GamificationEvent } from '@/utils/gamification/events';

// The real client; the tests only lose the line before a transaction, or the answer to it.
vi.mock('firebase/firestore', async (load) => {
  const client = await load<typeof import('firebase/firestore')>();
  return { ...client, runTransaction: vi.fn(client.runTransaction) };
});

const UID = 'seafarer';
const JOB_VIEW: GamificationEvent = { type: 'job_view', metadata: { weeklyViews: 1 } };
const backend = signedInAs(UID);
beforeEach(async () => {
  localStorage.clear();
  vi.useRealTimers();
  const { db } = backend().admin;
  const kinds = ['xp', 'xpHistory', 'streaks', 'achievements'];
  await Promise.all(kinds.map((kind) => db.recursiveDelete(db.collection(`users/${UID}/${kind}`))));
});

/** With memory of its own; what the device keeps is shared. */
async function openTab() {
  vi.resetModules();
  const { rewardEvents } = await import('./rewardEvents');
  const { unrewardedEvents } = await import('./unrewardedEvents');
  return {
    send: (event: GamificationEvent) => rewardEvents(UID, null, unrewardedEvents.add(UID, event)),
    resume: () => rewardEvents(UID),
    isDone: () => unrewardedEvents.read(UID).length === 0,
  };
}

async function stored() {
  const { db } = backend().admin;
  const account = db.doc(`users/${UID}`);
  const [xp, streak, history, badges] = await Promise.all([
    account.collection('xp').doc('main').get(),
    account.collection('streaks').doc('main').get(),
    account.collection('xpHistory').get(),
    account.collection('achievements').get(),
  ]);
  const earned = badges.docs.filter((badge) => badge.get('unlockedAt'));
  const points = history.docs.map((entry) => `${entry.get('type')} ${entry.get('xpAmount')}`).sort();
  const sum = history.docs.reduce((total, entry) => total + entry.get('xpAmount'), 0);
  expect(xp.get('totalXP')).toBe(sum);
  return { points, days: streak.get('currentStreak'), badges: earned.map(({ id }) => id).sort() };
}

it('the first event of a new seafarer opens the day', async () => {
  const tab = await openTab();
  const result = await tab.send(JOB_VIEW);
  expect(result).toEqual({
    ...{ xpGained: 10, leveledUp: false, newAchievements: [] },
    ...{ streakContinued: true, streakMilestone: 1 },
  });
  expect(await stored()).toEqual({ points: ['job_view 5', 'streak_bonus 5'], days: 1, badges: [] });
});

it('two tabs at once: every point counts, the day and a badge only once', async () => {
  const [one, other] = [await openTab(), await openTab()];
  const exam: GamificationEvent = { type: 'exam_complete', metadata: { examScore: 50, totalExams: 1 } };
  await Promise.all([one.send(exam), other.send(exam)]);
  await Promise.all([one.resume(), other.resume()]);
  expect(await stored()).toEqual({
    points: ['achievement_bronze 25', 'exam_complete 65', 'exam_complete 65', 'streak_bonus 5'],
    days: 1,
    badges: ['exam_novice'],
  });
});

it('a game counts once, however often and wherever it is reported', async () => {
  const win: GamificationEvent = { type: 'chess_game_win', metadata: { gameId: 'g1' } };
  await (await openTab()).send(win);
  localStorage.clear(); // another device
  expect(await (await openTab()).send(win)).toMatchObject({ xpGained: 0, newAchievements: [] });
  expect((await stored()).points).toEqual(['achievement_bronze 25', 'chess_game_win 30', 'streak_bonus 5']);
});

it('eleven views of a day: the last brings no points', async () => {
  const tab = await openTab();
  for (let view = 1; view <= 10; view++) await tab.send(JOB_VIEW);
  expect(await tab.send({ type: 'job_view', metadata: { weeklyViews: 11 } })).toMatchObject({
    xpGained: 50,
    newAchievements: ['explorer'],
  });
  const { points, badges } = await stored();
  expect(points.filter((entry) => entry === 'job_view 5')).toHaveLength(10);
  expect(badges).toEqual(['explorer']);
});

const EXAM: GamificationEvent = { type: 'exam_complete', metadata: { totalExams: 1 } };
const REWARD_OF_EXAM = {
  points: ['achievement_bronze 25', 'exam_complete 30', 'streak_bonus 5'],
  days: 1,
  badges: ['exam_novice'],
};

/** Transactions of tabs that are opened after it run like this until the returned function is called. */
async function disturb(run: (transact: () => Promise<unknown>) => Promise<unknown>) {
  const transactions = vi.mocked((await import('firebase/firestore')).runTransaction);
  const real = transactions.getMockImplementation()!;
  transactions.mockImplementation((...call) => run(() => real(...call)) as ReturnType<typeof real>);
  return () => transactions.mockImplementation(real);
}

it.each([0, 1, 2, 3])('the line is lost after step %d: the rest follows when it is back', async (steps) => {
  const tab = await openTab();
  let left = steps;
  const lost = Object.assign(new Error(), { code: 'unavailable' });
  const reconnect = await disturb((transact) => (left-- > 0 ? transact() : Promise.reject(lost)));
  await tab.send(EXAM);
  expect(tab.isDone()).toBe(false);
  reconnect();
  await tab.resume();
  expect(tab.isDone()).toBe(true);
  expect(await stored()).toEqual(REWARD_OF_EXAM);
});

it('every answer is lost once, so that the client sends each step again', async () => {
  const tab = await openTab();
  const reconnect = await disturb((transact) => transact().then(transact));
  await tab.send(EXAM);
  reconnect();
  expect(await stored()).toEqual(REWARD_OF_EXAM);
});

it('a start without a connection is made up for when it is back', async () => {
  const key = `gamification_last_daily_login_${UID}`;
  await openTab();
  const reconnect = await disturb(() => Promise.reject(new Error('unavailable')));
  const { startDay } = await import('./startDay');
  await startDay(UID, {});
  expect(localStorage[key]).toBeUndefined();
  reconnect();
  await startDay(UID, {});
  expect(localStorage[key]).toBe(utcDay(Date.now()));
  expect((await stored()).points).toContain('daily_login 10');
});

it('a day without a connection counts when it is back on the next', async () => {
  vi.useFakeTimers({ now: Date.parse('2026-03-04T12:00:00Z'), toFake: ['Date'] });
  await (await openTab()).send(JOB_VIEW);
  const tab = await openTab();
  const reconnect = await disturb(() => Promise.reject(new Error('unavailable')));
  vi.setSystemTime(Date.parse('2026-03-05T12:00:00Z'));
  await tab.send(JOB_VIEW);
  reconnect();
  vi.setSystemTime(Date.parse('2026-03-06T12:00:00Z'));
  expect(await tab.send(JOB_VIEW)).toMatchObject({ xpGained: 20 }); // 5 and a bonus for three days
  expect((await stored()).days).toBe(3);
});
