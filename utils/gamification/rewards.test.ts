/*
 * Feeds plain values and fixed moments to the reward functions and compares what they return:
 * points and levels, grants, streaks, and the measurements that move badges. `grantXP` and
 * `recordAction` take the stored record as an argument and hand back what becomes of it, so no
 * database is needed. `activeAt` builds the streaks that the later tests start from by laying each
 * returned change over the record before the next action. The one group that depends on a time
 * zone sets its own.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { measureProgress } from './achievementProgress';
import { ACHIEVEMENT_DEFINITIONS } from './achievements';
import { grantXP, historyEntryOf, type XPRecord } from './grantXP';
import { getLevelFromXP, getLevelProgressPercent, getXPToNextLevel } from './levels';
import {
  eventMeasurements,
  hourMeasurements,
  paperMeasurements,
  profileMeasurements,
  streakMeasurements,
} from './measurements';
import { recordAction, type Streak } from './streak';
import { getAchievementXPTier, getExamXP, getStreakXP, type XPActionName } from './xpActions';

// The percentage is rounded, the level is not: 497 of 500 points are 99.4 and show 99, 499 are
// 99.8 and show 100 although one point is still missing. Negative points count as level 1 with 0
// percent, but the distance is measured from the real value, 500 + 5. From 8000 points on there is
// no further level, so nothing is missing.
test.each([
  [-5, 1, 505, 0],
  [0, 1, 500, 0],
  [3, 1, 497, 1],
  [250, 1, 250, 50],
  [497, 1, 3, 99],
  [499, 1, 1, 100],
  [500, 2, 1000, 0],
  [1500, 3, 2500, 0],
  [7999, 4, 1, 100],
  [8000, 5, 0, 100],
  [10_000, 5, 0, 100],
])('%d points: level %d, %d missing, %d percent', (points, level, missing, percent) => {
  expect(getLevelFromXP(points).level).toBe(level);
  expect(getXPToNextLevel(points)).toBe(missing);
  expect(getLevelProgressPercent(points)).toBe(percent);
});

test('amounts that are worked out', () => {
  // For a score of 85 the bonus is 85 × 70 / 100 = 59.5, rounded up to 60, which gives 90 with the
  // base of 30.
  expect([0, 50, 85, 100].map(getExamXP)).toEqual([30, 65, 90, 100]);
  // 45 days would be 225 points; the cap of 100 is already reached on day 20.
  expect([1, 20, 45].map(getStreakXP)).toEqual([5, 100, 100]);
  // A tier without an entry in the table, or none at all, is paid as bronze.
  expect(['diamond', 'copper', undefined].map(getAchievementXPTier)).toEqual([150, 25, 25]);
});

describe('a grant', () => {
  const today = '2026-03-02';
  type Row = [
    name: string,
    stored: Partial<XPRecord> | undefined,
    action: 'job_view' | 'profile_update',
    xp: number,
    today?: number,
  ];
  // The stored totals count only for the day in `dailyTotalsDate`: 50 points from 1 March do not
  // stop a grant on 2 March, and the new total starts again at 5.
  test.each<Row>([
    ['the first of all', undefined, 'job_view', 5, 5],
    [
      'the last that the day allows',
      { dailyTotals: { profile_update: 45 }, dailyTotalsDate: today },
      'profile_update',
      5,
      50,
    ],
    ['one too many', { dailyTotals: { job_view: 50 }, dailyTotalsDate: today }, 'job_view', 0],
    [
      "after yesterday's allowance",
      { dailyTotals: { job_view: 50 }, dailyTotalsDate: '2026-03-01' },
      'job_view',
      5,
      5,
    ],
  ])('%s', (_, stored, action, xpGained, total) => {
    const { grant, record } = grantXP(stored, action, undefined, today);
    expect(grant.xpGained).toBe(xpGained);
    // A row without a total makes this `undefined`, so a refused grant must not bring any daily
    // totals with it.
    expect(record?.dailyTotals).toEqual(total && { [action]: total });
  });

  test('that reaches a level', () => {
    // 490 + 20 = 510 crosses the threshold of 500: 10 points lie in level 2, and 990 are missing
    // to 1500.
    const { grant, record } = grantXP({ totalXP: 490 }, 'application', undefined, today);
    expect(grant).toMatchObject({ leveledUp: true, oldLevel: 1 });
    expect(record).toMatchObject({
      totalXP: 510,
      level: 2,
      xpInCurrentLevel: 10,
      xpToNextLevel: 990,
      nextLevelName: 'Usta',
    });
    // 7990 + 20 passes 8000, the last threshold, so there is no next level to name.
    expect(grantXP({ totalXP: 7990 }, 'application', undefined, today).record).toMatchObject({
      level: 5,
      xpToNextLevel: 0,
      nextLevelName: null,
    });
  });

  test('that comes a day late leaves the allowances of today as they are', () => {
    const stored = { dailyTotals: { job_view: 5 }, dailyTotalsDate: '2026-03-02' };
    // The action happened on 1 March, but the record already counts for 2 March. Replacing the
    // totals or their date would give today's allowance out a second time.
    const { grant, record } = grantXP(stored, 'application', undefined, '2026-03-01');
    expect(grant.xpGained).toBe(20);
    expect(record).toMatchObject(stored);
  });

  test('for an action that this version does not know is worth nothing, but is told', () => {
    // The cast lets a name through that has no row in `XP_ACTIONS`, as can happen with data from
    // elsewhere.
    const action = 'knot_tied' as XPActionName;
    const { grant, record } = grantXP({ totalXP: 40 }, action, undefined, today);
    expect([grant.xpGained, record?.totalXP]).toEqual([0, 40]);
    // Without a label the history entry falls back to the bare name of the action.
    expect(historyEntryOf(action, 0)).toMatchObject({ xpAmount: 0, description: 'knot_tied' });
  });
});

const at = (moment: string) => Date.parse(moment);
/** The record after an action at each of these moments. */
function activeAt(...moments: string[]) {
  // Stays undefined until the first action, which is how `recordAction` tells a first day from a
  // broken streak. Called without moments, the helper returns just that.
  let streak: Partial<Streak> | undefined;
  for (const moment of moments)
    streak = Object.assign({}, streak, recordAction(streak, 'job_view', at(moment)).change);
  return streak as Streak;
}

describe('active days', () => {
  // 2 to 7 March, so 8 March continues the streak and 9 March comes a day too late.
  const sixDays = ['02', '03', '04', '05', '06', '07'].map((day) => `2026-03-${day}T12:00:00Z`);
  test.each([
    [
      'the first',
      [],
      '2026-03-08T12:00:00Z',
      { currentStreak: 1, isNewDay: true, streakMilestone: 1, streakBroken: false },
    ],
    [
      'the seventh',
      sixDays,
      '2026-03-08T12:00:00Z',
      { currentStreak: 7, isNewDay: true, streakMilestone: 7 },
    ],
    ['the same day once more', sixDays, '2026-03-07T23:59:59Z', { currentStreak: 6, isNewDay: false }],
    ['a second after midnight in UTC', sixDays, '2026-03-08T00:00:00Z', { currentStreak: 7, isNewDay: true }],
    [
      'a day was missed',
      sixDays,
      '2026-03-09T00:00:00Z',
      { currentStreak: 1, streakBroken: true, streakContinued: true, isNewDay: true },
    ],
  ])('%s', (_, earlier, moment, activity) => {
    // `streakContinued` is true even after a missed day, because it says that the day was
    // recorded, not that the streak went on.
    expect(recordAction(activeAt(...earlier), 'application', at(moment)).activity).toMatchObject(activity);
  });

  test('the eighth in a row is no milestone; the longest streak outlives a break', () => {
    // Active from 2 to 9 March; the action on 10 March makes nine days, a length that is not among
    // the milestones.
    const eight = activeAt(...sixDays, '2026-03-08T12:00:00Z', '2026-03-09T12:00:00Z');
    expect(
      recordAction(eight, 'job_view', at('2026-03-10T12:00:00Z')).activity.streakMilestone,
    ).toBeUndefined();
    // The gap resets the current streak to 1, while the longest keeps the greater of 8 and 1.
    const broken = { ...eight, ...recordAction(eight, 'job_view', at('2026-03-20T12:00:00Z')).change };
    expect(broken).toMatchObject({ currentStreak: 1, longestStreak: 8 });
  });

  test('30 days are kept, an action once a day', () => {
    // 31 days from 1 March (months count from 0), one more than the history keeps, so 1 March
    // drops out.
    const month = Array.from({ length: 31 }, (_, day) => new Date(Date.UTC(2026, 2, 1 + day)).toISOString());
    const { history } = activeAt(...month)!;
    expect(history).toHaveLength(30);
    expect(history[0]!.date).toBe('2026-03-02');
    const last = month.at(-1)!;
    // An action already listed for that day changes nothing, so there is nothing to write; a
    // different one is appended to the same day.
    expect(recordAction(activeAt(...month), 'job_view', at(last)).change).toEqual({});
    expect(recordAction(activeAt(...month), 'application', at(last)).change.history!.at(-1)!.actions).toEqual(
      ['job_view', 'application'],
    );
  });

  test('a late report never harms the days since', () => {
    const streak = activeAt('2026-03-05T12:00:00Z', '2026-03-06T12:00:00Z');
    // 4 March is not in the history and lies before the last active day, so the late report is
    // dropped instead of restarting the streak at 1.
    expect(recordAction(streak, 'job_view', at('2026-03-04T12:00:00Z'), true)).toMatchObject({
      activity: { currentStreak: 0, isNewDay: false },
      change: {},
    });
    // The late flag alone does no harm: 7 March follows the last active day and makes the streak
    // three days long.
    expect(recordAction(streak, 'job_view', at('2026-03-07T12:00:00Z'), true).activity.currentStreak).toBe(3);
  });
});

describe('where the clocks change', () => {
  beforeEach(() => void vi.stubEnv('TZ', 'Europe/Berlin'));
  afterEach(() => void vi.unstubAllEnvs());

  // In spring a day has 23 hours, in autumn 25.
  test.each(['2026-03-29', '2026-10-25'])('no hour around %s breaks a streak', (day) => {
    // From 24 hours before midnight UTC of the day to 47 hours after it, so that the change of the
    // clocks lies well inside.
    const hours = Array.from({ length: 72 }, (_, hour) => at(`${day}T00:00:00Z`) + (hour - 24) * 3_600_000);
    for (const now of hours) {
      const streak = activeAt(new Date(now - 86_400_000).toISOString());
      // Exactly 24 hours apart must be two neighbouring days, which holds because days are counted
      // in UTC. The second argument names the hour that failed.
      expect(recordAction(streak, 'job_view', now).activity.currentStreak, new Date(now).toISOString()).toBe(
        2,
      );
    }
  });

  test('the week is that of the local calendar', () => {
    const sundayToTuesday = ['2026-03-22T12:00:00Z', '2026-03-23T12:00:00Z', '2026-03-24T12:00:00Z'];
    const days = activeAt(...sundayToTuesday);
    // 22 March 2026 is a Sunday, so just Monday and Tuesday belong to the week, while all three
    // days belong to the month.
    expect(days).toMatchObject({ weekStreak: 2, monthStreak: 3 });
    // In Berlin the new week has begun, although the day is still stored as 22 March. Counted by
    // the UTC weekday, the week would hold both days.
    expect(activeAt('2026-03-21T12:00:00Z', '2026-03-22T23:30:00Z')?.weekStreak).toBe(1); // Monday, half past midnight
  });
});

describe('a badge', () => {
  test.each([
    ['nothing stored, target reached', undefined, 7, true, { current: 7, progress: 100 }],
    ['on the way', { current: 2 }, 3, false, { current: 3, progress: 43 }],
    ['a lower value, not yet earned', { current: 5 }, 3, false, { current: 3, progress: 43 }],
    ['earned, a higher value', { current: 7, unlockedAt: 1 }, 9, true, { current: 9 }],
    ['earned, a lower value', { current: 7, unlockedAt: 1 }, 1, true, null],
  ])('%s', (_, stored, value, isUnlocked, change) => {
    // 3 of 7 is 42.9 percent, shown as 43. Before it is earned a badge follows the value down as
    // well as up; afterwards it stays unlocked, a higher value changes only `current`, and a lower
    // one changes nothing.
    expect(measureProgress(stored, 7, value)).toEqual({
      wasUnlocked: Boolean(stored && 'unlockedAt' in stored),
      isUnlocked,
      change,
    });
  });

  test('every one that measures what an event tells is moved by it', () => {
    // A repeated id would shrink the set and make the two sizes differ.
    expect(new Set(ACHIEVEMENT_DEFINITIONS.map(({ id }) => id)).size).toBe(ACHIEVEMENT_DEFINITIONS.length);
    const moved = [
      ...eventMeasurements({ type: 'exam_complete', metadata: { examScore: 90, totalExams: 2 } }),
      ...eventMeasurements({ type: 'mock_interview', metadata: { overallScore: 0, format: 'english' } }),
      ...streakMeasurements(8),
    ];
    // One exam score moves two badges, and the streak of 8 is passed on unclipped to the badge for
    // 7 days too. A score of 0 is still a measurement.
    expect(Object.fromEntries(moved)).toMatchObject({
      ...{ exam_novice: 2, exam_expert: 90, exam_perfect: 90 },
      ...{ mock_high_score: 0, mock_perfect: 0, mock_english: 1 },
      ...{ streak_7: 8, streak_30: 8 },
    });
  });

  test('figures that the sender did not know move nothing, 0 does', () => {
    expect(eventMeasurements({ type: 'application', metadata: { dailyApplications: 0 } })).toEqual([
      ['full_gas', 0],
    ]);
    // A plain "no" yields no entry at all, unlike the number 0 above.
    expect(eventMeasurements({ type: 'interview_complete', metadata: { respondedIn24h: false } })).toEqual(
      [],
    );
  });

  test('what an account tells', () => {
    const seafarer = {
      ...{ name: 'Ada', position: 'Aşçı', photoURL: 'x', certificates: ['STCW'], experience: [] },
      ...{ gemiadamiData: { languages: ['tr', 'en'], trainingCertificates: [1, 2] }, languages: [] },
      documents: {
        cv: { hasFile: true },
        passport: { hasFile: true },
        seaman_book: { expiryDate: '01.01.2030' },
      },
    };
    const told = [...profileMeasurements(seafarer), ...paperMeasurements(seafarer)];
    // The account holds some facts twice, with different counts. The empty outer `languages` gives
    // 0 despite two nested ones, whereas 2 for the certificates matches the nested list, not the
    // single outer entry.
    expect(Object.fromEntries(told)).toMatchObject({
      ...{ profile_pro: 85, multilingual: 0 },
      ...{ document_manager: 1, stcw_complete: 2 },
    });
    expect(paperMeasurements({})).toEqual([]);
  });

  // The rows sit on both sides of each limit. The night hours run across midnight, from 23 to 4,
  // and the early ones from 5 to 7.
  test.each([
    [22, []],
    [23, ['night_watch']],
    [4, ['night_watch']],
    [5, ['early_bird']],
    [7, ['early_bird']],
    [8, []],
  ])('a visit at %d', (hour, badges) => expect(hourMeasurements(hour).map(([id]) => id)).toEqual(badges));

  test('every one for a time of day has its hours', () => {
    const earned = Array.from({ length: 24 }, (_, hour) => hourMeasurements(hour)).flat();
    const wanted = ACHIEVEMENT_DEFINITIONS.filter(({ condition }) => condition === 'login_time');
    // Comparing sets checks both directions: a badge for a time of day that no hour can earn
    // fails, and so does an hour that earns a badge with another condition.
    expect(new Set(earned.map(([id]) => id))).toEqual(new Set(wanted.map(({ id }) => id)));
  });
});
