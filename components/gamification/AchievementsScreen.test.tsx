/*
 * Renders the achievements screen with a hand-made gamification context and reads the result
 * through roles and visible text. `show` fills in an empty, ready state, and each test overrides
 * only what it is about. The badges come from the real definitions, so totals are computed from
 * them and adding a definition does not break the counts.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Router, RouterContext } from '@/router';
import { readAchievement } from '@/services/gamification/achievement';
import { lockedAchievement } from '@/utils/gamification/achievementProgress';
import { ACHIEVEMENT_DEFINITIONS } from '@/utils/gamification/achievements';
import { xpDataOf } from '@/utils/gamification/levels';
import { NO_STREAK } from '@/utils/gamification/streak';
import { AchievementsScreen } from './AchievementsScreen';
import { type Gamification, GamificationContext } from './useGamification';

const ALL = ACHIEVEMENT_DEFINITIONS.map((definition) =>
  readAchievement(definition.id, lockedAchievement(definition)),
);
/**
 * These ids must exist among the definitions, since the tests expect exactly five won badges.
 * 'early_bird' is the secret one among them.
 */
const EARNED = ['profile_pro', 'exam_novice', 'first_move', 'early_bird', 'streak_7'];
const SOME = ALL.map((badge) =>
  EARNED.includes(badge.id) ? { ...badge, unlockedAt: { seconds: 1, nanoseconds: 0 }, progress: 100 } : badge,
);

/**
 * `given` is spread last and so wins over the defaults.
 */
function show(given: Partial<Gamification>) {
  const value: Gamification = {
    ...{ xp: null, streak: null, achievements: [], newAchievementCount: 0, status: 'ready' },
    ...{ initialized: true, pendingAchievements: [], dismissAchievement: () => {}, ...given },
  };
  render(
    <RouterContext value={new Router('/achievements', false)}>
      <GamificationContext value={value}>
        <AchievementsScreen />
      </GamificationContext>
    </RouterContext>,
  );
}
/**
 * Rounded to a whole percent: 5 of 40 badges would be 12.5 and read %13.
 */
const SHARE = `%${Math.round((EARNED.length / ALL.length) * 100)}`;
const figures = () => screen.getAllByRole('definition').map(({ textContent }) => textContent);
const titles = () => screen.queryAllByRole('article').map((card) => card.querySelector('h3')?.textContent);
const choose = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('counts all badges whatever the filter shows, and keeps secrets', () => {
  show({ achievements: SOME });
  expect(figures()).toEqual(['5', `${ALL.length}`, SHARE]);
  choose('Gizli');
  // Compared as sets because unwon secrets all carry the same title, however many there are.
  expect(new Set(titles())).toEqual(new Set(['Erken Kuş', 'Gizli Rozet']));
  expect(figures()).toEqual(['5', `${ALL.length}`, SHARE]);
});

test('before there are badges every category says so', () => {
  show({});
  // With no badges the share must read %0, although 0 divided by 0 is not a number.
  expect(figures()).toEqual(['0', '0', '%0']);
  choose('Satranç');
  screen.getByText('Bu kategoride rozet bulunmuyor');
});

test('badges that could not be loaded are not shown as none', () => {
  show({ status: 'failed' });
  screen.getByText('Rozetler yüklenemedi.');
  expect(screen.queryByText('Bu kategoride rozet bulunmuyor')).toBeNull();
});

// The percentage is measured within the level. 690 points lie between 500 and 1,500: 190 of 1,000
// is 19 %, and 810 are missing. 2,640 lie between 1,500 and 4,000: 1,140 of 2,500 is 45.6, shown
// as 46 %. At 0 the bar bears no text, and on the top level there is no next goal.
test.each([
  [0, undefined, '500 XP', ['0 XP', '500 XP']],
  [690, '%19', '810 XP', ['690 XP', '1.500 XP']],
  [2640, '%46', '1360 XP', ['2.640 XP', '4.000 XP']],
  [12_500, '%100', 'MAX', ['12.500 XP']],
])('%i points', (totalXP, percent, missing, foot) => {
  show({ achievements: ALL, xp: xpDataOf(totalXP) });
  const bar = screen.getByRole('progressbar', { name: 'Seviye' });
  expect(bar.textContent).toBe(percent ?? '');
  // The same text may stand twice: at 0 points, 500 XP is both what is missing and the end of the
  // level.
  expect(screen.getAllByText(missing).length).toBeGreaterThan(0);
  expect([...bar.nextElementSibling!.children].map(({ textContent }) => textContent)).toEqual(foot);
});

// Equalling the record already counts as breaking it, and so does a stored record that lags
// behind, as 29 does for 30 days. The week's count stops at 7.
test.each([
  [2, 5, 'Devam Et!', 'Rekor: 5 gün', '2/7'],
  [3, 3, 'Harika Gidiyorsun!', 'Rekor kırıyorsun!', '3/7'],
  [7, 9, 'Yangın Var!', 'Rekor: 9 gün', '7/7'],
  [30, 29, 'Efsanevi!', 'Rekor kırıyorsun!', '7/7'],
])('%i days in a row', (currentStreak, longestStreak, ...texts) => {
  show({ achievements: ALL, streak: { ...NO_STREAK, currentStreak, longestStreak } });
  for (const text of texts) screen.getByText(text);
});

test('without a day in a row there is no streak', () => {
  // A past record of 4 days alone does not bring the widget.
  show({ achievements: ALL, streak: { ...NO_STREAK, longestStreak: 4 } });
  expect(screen.queryByRole('region', { name: 'Günlük seri' })).toBeNull();
});
