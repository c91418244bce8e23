import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { open, openAs, admin } = siteWithBackend();
const COOK = { position: 'Aşçı (Cook)', positionNormalized: 'aşçı (cook)' };
const SECOND = { position: 'İkinci Makinist (Second Engineer)', positionNormalized: 'ikinci makinist' };

/** Twenty cooks, twenty engineers by turns, the newest first. */
beforeAll(async () => {
  const batch = admin().db.batch();
  batch.set(admin().db.doc('users/pruva'), { role: 'company' });
  for (let number = 0; number < 40; number++) {
    batch.set(admin().db.doc(`jobs/post${number}`), {
      ...(number % 2 ? COOK : SECOND),
      title: `İlan ${number}`,
      status: 'active',
      companyUid: 'pruva',
      companyName: number === 30 ? 'İstanbul Denizcilik' : 'Pruva Denizcilik',
      vesselType: number % 4 ? 'Bulk Carrier' : 'Ro-Ro',
      vesselTypeCategory: number % 4 ? 'bulk' : 'ro-ro',
      createdAt: Timestamp.fromMillis(Date.now() - number * 60_000),
    });
  }
  batch.set(admin().db.doc('jobs/closed'), { ...COOK, title: 'Eski İlan', status: 'closed' });
  await batch.commit();
});

const titles = (page: Page) => page.getByRole('article').getByRole('heading').allInnerTexts();
const post = (page: Page, number: number) =>
  page.getByRole('heading', { name: new RegExp(`^İlan ${number}\\b`) });

const card = (page: Page, number: number) => page.getByRole('article').filter({ has: post(page, number) });

test('a guest looks around and is asked to sign in for what is personal', async () => {
  const { page, problems } = await open('/jobs');
  await post(page, 0).waitFor();
  await page.getByRole('button', { name: 'Ro-Ro', exact: true }).click();
  await expect.poll(() => titles(page)).toEqual(expect.arrayContaining([expect.stringMatching(/^İlan 4/)]));
  await post(page, 1).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Ro-Ro', exact: true }).click();

  // To the end: the pages follow.
  await post(page, 1).waitFor();
  await page.getByRole('article').first().hover();
  await expect
    .poll(
      async () => {
        await page.mouse.wheel(0, 4000);
        return titles(page);
      },
      { timeout: 10_000 },
    )
    .toContainEqual(expect.stringMatching(/^İlan 39/));
  await page.mouse.wheel(0, -200); // the way up is offered to who turns round
  await page.getByRole('button', { name: 'Başa dön' }).click();

  // The next visit begins at once, whatever the backend does.
  await page.route(/documents:/, () => {});
  await page.reload();
  await card(page, 0).getByRole('link').click();
  await page.getByRole('dialog').getByRole('heading', { name: 'İlan 0' }).waitFor();
  await page.goBack();
  await page.unrouteAll();
  await page.reload();

  const search = page.getByRole('searchbox');
  await search.fill('istanbul');
  await expect.poll(() => titles(page)).toEqual([expect.stringMatching(/^İlan 30/)]);
  await search.fill('ıspanak');
  await page.getByText('"ıspanak" için ilan bulunamadı.').waitFor();
  await search.fill('%');
  await page.getByText('Şu an profiline tam uyan ilan bulunamadı.').waitFor();
  await page.getByRole('button', { name: 'Temizle' }).click();

  await card(page, 0).getByRole('link').press('Enter');
  await page.getByRole('dialog').press('Escape');
  await page.waitForURL('**/jobs');
  await expect.poll(() => page.locator(':focus').getAttribute('href')).toBe('/job/post0');

  await page.getByRole('button', { name: 'Favorilere ekle' }).first().click();
  await page.waitForURL('**/login');
  await page.goBack();
  await page.getByRole('tab', { name: 'Başvurularım' }).click();
  await page.waitForURL('**/login');
  expect(problems).toEqual([]);
});

test('a press right after scrolling meets its card', async () => {
  const { page } = await open('/jobs');
  await post(page, 0).waitFor();
  const isMet = await page.locator('[data-list]', { has: card(page, 0) }).evaluate(async (list) => {
    list.scrollTop = 40;
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    const { left, top } = list.querySelector('article')!.getBoundingClientRect();
    return document.elementFromPoint(left + 40, top + 40)!.closest('article') !== null;
  });
  expect(isMet).toBe(true);
});

test('a cook sees posts for cooks, keeps some and finds them again', async () => {
  const { db } = admin();
  const { page, problems, uid } = await openAs({ position: COOK.position }, '/(app)');
  await db.doc(`users/${uid}/favorites/closed`).set({ savedAt: Timestamp.now() });
  await db.doc(`users/${uid}/favorites/deleted`).set({ savedAt: Timestamp.now() });
  await page.getByRole('link', { name: 'İşler' }).click();
  await post(page, 1).waitFor();
  expect(await post(page, 2).count()).toBe(0);

  await card(page, 1).getByRole('button', { name: 'Favorilere ekle' }).click();
  await page.getByRole('tab', { name: 'Favorilerim 3' }).click();
  await page.getByText('Bu ilan yayından kalkmıştır').waitFor();
  await expect.poll(() => titles(page)).toHaveLength(2);
  await page.getByRole('tab', { name: 'Favorilerim 2' }).waitFor(); // the deleted post has gone by itself
  await page.getByRole('button', { name: 'Favorilerden çıkar' }).last().click();
  await page.getByRole('tab', { name: 'Favorilerim 1' }).waitFor();
  await page.goto(page.url().replace(/\/jobs.*/, '/jobs?tab=favorites'));
  await page.getByText('Bu ilan yayından kalkmıştır').waitFor();

  await page.getByRole('tab', { name: 'İş İlanları' }).click();
  await page.getByRole('button', { name: /^Filtrele ve sırala/ }).click();
  await page.getByRole('checkbox', { name: /Sadece Bana Uygun/ }).click();
  await page.getByRole('button', { name: 'İlanları Göster' }).click();
  await card(page, 2).getByRole('link').click();
  await page.waitForURL('**/job/post2');
  await expect.poll(async () => (await db.doc(`users/${uid}/favorites/post1`).get()).exists).toBe(false);
  expect(problems).toEqual([]);
});
