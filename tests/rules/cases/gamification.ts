/*
 * Checks the points, streaks and badges that seafarers write for themselves, where the rules have
 * to tell a plausible step from an invented one. The builders produce full documents from one
 * number or id, and the cases set these against the stored state in given. A small step from that
 * state is expected to pass, while a large jump, a repeated award or a write to another's account
 * is refused.
 */
import { serverTimestamp, Timestamp } from 'firebase/firestore';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import { add, type Cases, eachOf, type Fields, list, read, together, update, write } from '../deeds';

const now = serverTimestamp();
/**
 * Level and names stay fixed, and the remaining points are counted from 500: points(105) leaves
 * 395. The call with 8000 keeps level 1 and gives minus 7500.
 */
const points = (totalXP: number) => ({
  totalXP,
  level: 1,
  levelName: 'Stajyer',
  xpInCurrentLevel: totalXP,
  xpToNextLevel: 500 - totalXP,
  nextLevelName: 'Çırak',
  dailyTotals: { job_view: 5 },
  dailyTotalsDate: '2026-12-31',
  updatedAt: now,
});
/**
 * The amount belongs with the new total: from the stored 100, points(105) is written together with
 * entry(5).
 */
const entry = (xpAmount: number) => ({
  ...{ type: 'job_view', xpAmount, description: 'İlan Görüntüleme' },
  ...{ timestamp: now, metadata: null },
});
/**
 * Meant to be read against the stored streak of 6: day(7) is the next step and day(1) a restart,
 * both allowed, while day(100) is refused.
 */
const day = (currentStreak: number) => ({
  ...{ currentStreak, longestStreak: currentStreak, lastActiveDate: '2026-12-31' },
  history: [{ date: '2026-12-31', active: true, actions: ['job_view'] }],
  ...{ weekStreak: 1, monthStreak: 1, updatedAt: now },
});
/**
 * The additions are spread last, so badge(id, earned) replaces the locked defaults, turning
 * current 0 into 1 and unlockedAt null into the server's time.
 */
const badge = (id: string, more: Fields = {}) => ({
  ...{ id, title: 'İlk Hamle', description: '', icon: 'Swords', category: 'chess', tier: 'bronze' },
  ...{ target: 1, hidden: false, current: 0, progress: 0, unlockedAt: null, isNew: false },
  ...{ createdAt: now, updatedAt: now, ...more },
});
/**
 * Fits a badge with target 1, where a count of 1 means progress 100. The server timestamp matters:
 * the same fields with a fixed time in unlockedAt are refused.
 */
const earned = { current: 1, progress: 100, unlockedAt: now, isNew: true, updatedAt: now };
/** The server awards them at the end of a tournament. */
const CHAMPIONS = ACHIEVEMENT_DEFINITIONS.flatMap(({ id, condition }) =>
  condition === 'tournament_won' ? id : [],
);
const mine = (path: string) => `users/seafarer/${path}`;

/**
 * The badge streak_7 is already unlocked, so it can be marked as seen but not earned again. Badges
 * won by tournaments are refused both as an update of a stored one and, for every id in CHAMPIONS,
 * as a finished document brought along.
 */
export const gamification: Cases = {
  given: {
    [mine('xp/main')]: { totalXP: 100, level: 1 },
    [mine('streaks/main')]: { currentStreak: 6, longestStreak: 9 },
    [mine('achievements/first_move')]: { id: 'first_move', target: 1, unlockedAt: null },
    [mine('achievements/streak_7')]: { id: 'streak_7', target: 7, unlockedAt: new Date(0), isNew: true },
    [mine('achievements/ship_champion')]: { id: 'ship_champion', target: 1, unlockedAt: null },
    'users/colleague/xp/main': null,
    'users/colleague/streaks/main': null,
    [mine('achievements/early_bird')]: null,
  },
  'seafarer may': {
    'see the own points': read(mine('xp/main')),
    'list the own badges': list(mine('achievements')),
    'look whether a grant was given': read(mine('xpHistory/new')),
    'earn points': together({ [mine('xp/main')]: points(105), [mine('xpHistory/new')]: entry(5) }),
    'be active another day': update(mine('streaks/main'), day(7)),
    'start anew after a pause': update(mine('streaks/main'), day(1)),
    'seed a badge': write(mine('achievements/early_bird'), badge('early_bird')),
    'earn a badge': update(mine('achievements/first_move'), earned),
    'earn one at its first count': write(mine('achievements/early_bird'), badge('early_bird', earned)),
    'have seen a badge': update(mine('achievements/streak_7'), { isNew: false }),
  },
  'colleague may': {
    'earn the first points': write('users/colleague/xp/main', points(20)),
    'have a first active day': write('users/colleague/streaks/main', { ...day(1), createdAt: now }),
  },
  'seafarer may not': {
    'reach the last level at once': update(mine('xp/main'), points(8000)),
    'write a grant of any size': add(mine('xpHistory'), entry(8000)),
    'skip days': update(mine('streaks/main'), day(100)),
    'earn a badge again': update(mine('achievements/streak_7'), earned),
    'date a badge': update(mine('achievements/first_move'), {
      ...earned,
      unlockedAt: Timestamp.fromMillis(0),
    }),
    'become champion': update(mine('achievements/ship_champion'), earned),
    ...eachOf(CHAMPIONS, 'bring along', (id) => write(mine(`achievements/${id}`), badge(id, earned))),
  },
  'colleague may not': {
    "see another's points": read(mine('xp/main')),
    'give points away': update(mine('xp/main'), points(105)),
  },
};
