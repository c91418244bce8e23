import type { Page } from 'playwright-core';
import { beforeAll, expect, onTestFinished, test } from 'vitest';
import { calculateProfileCompletion } from '../../utils/profile/calculateProfileCompletion';
import { backAgain, siteWithBackend } from './backend';

const { enter, admin, seed } = siteWithBackend();
beforeAll(seed);

const PATIENCE = { timeout: 15_000 };

const enterAs = (uid: string, path: string, stored?: Record<string, string>) =>
  enter(`${uid}@keldo.example`, path, { password: 'Keldo2026', stored });

const tile = (page: Page, name: string) =>
  page.getByRole('region', { name: 'Sayılarla durumum' }).getByText(name);
const figureOf = (page: Page, name: string) =>
  tile(page, name).locator('xpath=preceding-sibling::b').innerText();

test('a new seafarer is asked two things once, and sees what comes next', async () => {
  const uid = 'denizakinti';
  const account = admin().db.doc(`users/${uid}`);
  const newcomer = (await account.get()).data()!;
  onTestFinished(async () => void (await account.set(newcomer))); // for a second try
  const { page, problems } = await enterAs(uid, '/login', {
    keldo_cookie_consent: 'false',
    [`@keldo_app_tour_done_${uid}`]: 'true',
    [`gamification_last_daily_login_${uid}`]: new Date().toISOString().slice(0, 10),
  });
  await page.getByRole('button', { name: 'Daha Sonra' }).click();
  await page.getByRole('button', { name: 'Yine de geç' }).click();
  await page.getByRole('button', { name: 'Bunu Geç' }).click();
  await page.getByRole('button', { name: 'Şu An Gemideyim (Kapat)' }).click();
  const availability = page.getByRole('switch', { name: 'Şu An Gemide' });
  await availability.waitFor();

  await expect.poll(async () => (await account.get()).get('availableForWork')).toBe(false);
  const stored = (await account.get()).data()!;
  const { percent, missing } = calculateProfileCompletion(stored);
  await page.getByRole('heading', { name: `%${percent} Tamamlandı · ${missing.length} eksik` }).waitFor();

  await page.reload();
  await availability.click();
  await page.getByRole('switch', { name: 'Katılmaya Hazır' }).waitFor();
  await expect.poll(async () => (await account.get()).get('availableFrom'), PATIENCE).toBeTruthy();
  expect(await page.getByRole('dialog').count()).toBe(0);
  await page.getByRole('heading', { name: 'Efendi Kaptan, rütbeni henüz takmadık.' }).waitFor();
  await page.getByRole('link', { name: 'Üyeliğini Tamamla' }).click();
  await page.waitForURL('**/activation');
  expect(problems).toEqual([]);
});

test('a question of the first visit never comes over a window that was opened while it was on its way', async () => {
  const uid = 'boracapa';
  const stored = { ...backAgain(uid), '@keldo_google_link_dismissed': '' };
  const { page } = await enterAs(uid, '/yardim', stored);
  let arrive = () => {};
  const line = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const code = '**/FirstVisitDialog*.js';
  await page.route(code, (route) => line.then(() => route.continue()));
  const asked = page.waitForRequest(code);
  await page.goto(new URL('/(app)', page.url()).href);
  await asked;
  await page.getByRole('button', { name: /^Bildirimler/ }).click();
  await page.getByRole('dialog').waitFor();
  arrive();
  await page.waitForTimeout(1000);
  const question = page.getByText('Google Hesabını Bağla', { exact: true });
  expect(await question.count()).toBe(0);
  await page.keyboard.press('Escape');
  await question.waitFor();
});

test('counts and notices are those of the stored data, a reload doubles nothing, and texts stay texts', async () => {
  const uid = 'adakiyi';
  const { db } = admin();
  const account = db.doc(`users/${uid}`);
  const notices = account.collection('notifications');
  // The browser's day, which is not that of this machine around midnight.
  const soon = new Date(Date.now() + 10 * 86_400_000).toLocaleDateString('tr-TR', {
    ...{ timeZone: 'Europe/Istanbul', day: '2-digit', month: '2-digit', year: 'numeric' },
  });
  const typed = '<img src=x onerror="document.title=1">';
  await account.update({ 'gemiadamiData.walletInfo.dateOfExpiry': soon, name: typed });
  await notices
    .doc('typed')
    .set({ title: typed, body: typed, type: 'match', createdAt: new Date(), read: false });

  const { page, problems } = await enterAs(uid, '/(app)');
  await page.getByRole('heading', { name: typed }).waitFor();
  const expiryNotices = async () =>
    (await notices.where('type', '==', 'document_expiry').get()).docs.map(({ id }) => id);
  await expect.poll(expiryNotices, PATIENCE).toEqual(['exp_warn_wallet']);
  // Another device, or tomorrow: the check runs again.
  await page.evaluate((key) => localStorage.removeItem(key), `@keldo_doc_expiry_check_at_${uid}`);
  await page.reload();

  const applications = await db.collection('applications').where('candidateUid', '==', uid).count().get();
  await expect.poll(() => figureOf(page, 'Başvurularım'), PATIENCE).toBe(String(applications.data().count));
  const views = await notices.where('type', '==', 'document_view').count().get();
  await expect.poll(() => figureOf(page, 'Görüntülenme'), PATIENCE).toBe(String(views.data().count));
  await tile(page, '🚨 Yüklenen Belgelerim').waitFor();

  await page.getByRole('button', { name: /^Bildirimler/ }).click();
  const panel = page.getByRole('dialog');
  await panel.getByText('Gemiadamı Cüzdanı belgenizin süresinin bitmesine 10 gün kaldı.').waitFor();
  expect(await panel.getByRole('heading', { name: typed }).count()).toBe(1);
  expect(await page.locator('img[src=x]').count()).toBe(0);
  expect(await expiryNotices()).toEqual(['exp_warn_wallet']);

  // Only what was pressed is done with; a match without its post leads to all posts.
  await panel.getByRole('button', { name: typed }).click();
  await expect.poll(async () => (await notices.doc('typed').get()).exists, PATIENCE).toBe(false);
  expect(await expiryNotices()).toEqual(['exp_warn_wallet']);
  await expect.poll(() => new URL(page.url()).pathname, PATIENCE).toBe('/jobs');
  expect(problems).toEqual([]);
});
