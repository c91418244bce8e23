import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { ACHIEVEMENT_DEFINITIONS } from '../../utils/gamification/achievements';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();
const PATIENCE = { timeout: 15_000 };
/** Longer than a pop-up needs that finds nothing in its way. */
const A_MOMENT = 2500;

test('a badge is celebrated once, in one of two windows and never over a form, and then stands among the others', async () => {
  const { db } = admin();
  const languages = ['Türkçe', 'İngilizce'];
  const { page, problems, uid } = await openAs({ name: 'Deniz Akıntı', languages }, '/(app)');
  const other = await page.context().newPage();
  const go = (window: Page, path: string) => window.goto(new URL(path, page.url()).href);
  const beginForm = async (window: Page) => {
    await go(window, '/salary-calculator');
    const field = window.getByRole('textbox').first();
    await field.fill('2400');
    await field.blur();
  };
  await beginForm(other);
  const badges = db.collection(`users/${uid}/achievements`);
  await expect.poll(async () => (await badges.get()).size, PATIENCE).toBe(ACHIEVEMENT_DEFINITIONS.length);

  // The day's first visit earns it. Which other badge the hour brings is not the subject here.
  await other.evaluate((account) => {
    localStorage.setItem(`gamification_last_daily_login_${account}`, '2026-01-01');
    localStorage.setItem(`gamification_seen_achievements_${account}`, '["early_bird","night_watch"]');
  }, uid);
  await beginForm(page);
  const reward = (window: Page) => window.getByRole('dialog', { name: 'ROZET KAZANILDI Çok Dilli' });
  const isEarned = async () => Boolean((await badges.doc('multilingual').get()).get('unlockedAt'));
  await expect.poll(isEarned, PATIENCE).toBe(true);
  await page.waitForTimeout(A_MOMENT);
  const shown = async () => (await reward(page).count()) + (await reward(other).count());
  expect(await shown()).toBe(0);

  for (const window of [page, other]) await window.getByRole('link', { name: 'Panel' }).click();
  await expect.poll(shown, PATIENCE).toBe(1);
  await page.waitForTimeout(A_MOMENT);
  expect(await shown()).toBe(1);
  const celebrating = (await reward(page).count()) ? page : other;
  await celebrating.keyboard.press('Escape');
  await celebrating.waitForTimeout(A_MOMENT);
  expect(await shown()).toBe(0);

  await go(page, '/achievements');
  const card = page.getByRole('article').filter({ hasText: 'Çok Dilli' });
  await card.getByText('Kazanıldı').waitFor();
  await page.waitForTimeout(A_MOMENT);
  expect(await shown()).toBe(0);
  expect(problems).toEqual([]);
});
