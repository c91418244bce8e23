import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();
const HOUR = 3_600_000;

const publish = (number: number, fields = {}, hoursAgo = number) =>
  admin()
    .db.doc(`news/item${number}`)
    .set({
      ...{ title: `Haber ${number}`, summary: 'Özet', analysis: 'Yorum', source: 'Keldo Haber' },
      ...{ category: number % 2 ? 'Kaza' : 'Çevre', active: true, hasAnalysis: true, hasBody: false },
      publishedAt: Timestamp.fromMillis(Date.now() - hoursAgo * HOUR),
      ...fields,
    });
beforeAll(async () => {
  for (let number = 1; number <= 20; number++) await publish(number);
  await publish(3, {
    title: '<b>Kalın</b> &amp; [ucuz](https://kotu.example)',
    imageUrl: 'javascript:alert(1)',
  });
});

/** A signed-in seafarer on the way to this path. */
async function arrive(path: string, preferences?: object) {
  const { page, problems, uid } = await openAs({ position: 'Aşçı (Cook)' }, '/(app)');
  const wishes = admin().db.doc(`users/${uid}/news_preferences/config`);
  if (preferences) await wishes.set(preferences);
  const go = () => page.goto(new URL(path, page.url()).href);
  return { page, problems, go, wishes };
}

const card = (page: Page, title: string) =>
  page.getByRole('article').filter({ has: page.getByRole('heading', { name: title, exact: true }) });
const titles = (page: Page) => page.getByRole('article').getByRole('heading').allInnerTexts();
const figure = (page: Page, label: string) =>
  page.getByRole('term').filter({ hasText: label }).locator('..').getByRole('definition').first().innerText();
const figures = async (page: Page) =>
  Promise.all(['Toplam', 'Okunan', 'Kalan'].map((label) => figure(page, label)));

/** Ten minutes are enough for the list to be asked for anew. */
const makeCopyOlder = () => {
  const copy = JSON.parse(localStorage['@keldo_news_cache_v1']);
  localStorage['@keldo_news_cache_v1'] = JSON.stringify({ ...copy, savedAt: copy.savedAt - 600_000 });
};
const lookAgain = () => document.dispatchEvent(new Event('visibilitychange'));

test('what is read, new and left agrees, also after a reload and without a connection', async () => {
  const { page, problems, go } = await arrive('/news');
  await Promise.all([21, 22].map((number) => admin().db.doc(`news/item${number}`).delete()));
  await page.evaluate(() => localStorage.setItem('@keldo_read_news_v1', '["item1","item2","item99"]'));
  await go();
  await card(page, 'Haber 1').getByText('Okundu').waitFor();
  expect(await figures(page)).toEqual(['15', '2', '13']);
  await page.getByText('Genel: 3').waitFor({ state: 'attached' }); // phones have no room for it
  expect(await titles(page)).toContain('<b>Kalın</b> & [ucuz](https://kotu.example)');

  await page.getByRole('button', { name: 'Okunmamışlar' }).click();
  await card(page, 'Haber 1').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Okunmamışlar' }).click();
  await page.getByRole('button', { name: /Çevre/ }).click();
  await expect.poll(() => titles(page)).not.toContain('Haber 1');
  await page.getByRole('button', { name: /Hepsi/ }).click();

  await publish(21, {}, 0);
  await page.evaluate(lookAgain);
  await page.getByRole('link', { name: 'Haberler, 1 yeni' }).waitFor(); // the count on the tab
  await page.getByRole('button', { name: '1 yeni haber var — Yenile' }).click();
  await card(page, 'Haber 21').waitFor();
  await page.getByRole('link', { name: 'Haberler, 1 yeni' }).waitFor({ state: 'detached' });

  await page.evaluate(makeCopyOlder);
  await page.route(/documents:runQuery/, (route) => route.abort());
  await page.route(/gapi\.js/, (route) => route.abort());
  await go();
  await page.getByText('Çevrimdışı — önbellek gösteriliyor').waitFor();
  await card(page, 'Haber 21').waitFor();
  expect(await figures(page)).toEqual(['15', '2', '13']);

  await publish(22, {}, 0);
  await page.unrouteAll();
  await card(page, 'Haber 22').waitFor(); // the connection is back
  expect(problems.filter((text) => !text.includes('ERR_FAILED'))).toEqual([]);
});

test('a list that did not come says so, and comes when it is asked for again', async () => {
  const { page, go } = await arrive('/news');
  await page.route(/documents:runQuery/, (route) => route.abort());
  await go();
  await page.getByRole('heading', { name: 'Bağlantı Hatası' }).waitFor();
  expect(await page.evaluate(() => localStorage.getItem('@keldo_news_cache_v1'))).toBeNull();
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Tekrar Dene' }).click();
  await card(page, 'Haber 1').waitFor();
  await page.setViewportSize({ ...page.viewportSize()!, height: 3500 });
  await card(page, 'Haber 12').waitFor(); // a window that has grown is filled
});

test('finds an article by its words, the best first', async () => {
  await publish(7, { title: 'Gemi kazası', summary: 'Limanda' });
  await publish(5, { summary: 'Bir gemi ve kaza' });
  const { page, go } = await arrive('/news');
  await go();
  await page.getByRole('button', { name: 'Haber ara' }).click();
  await page.getByRole('button', { name: 'Gemi Kazası' }).click();
  await expect.poll(() => titles(page)).toEqual(['Gemi kazası', 'Haber 5']);
  await page.getByRole('searchbox').fill('ıspanak');
  await page.getByText('"ıspanak" için sonuç bulunamadı.').waitFor();
  await page.getByRole('button', { name: 'İptal' }).click();
  await page.getByRole('heading', { name: 'Okuma Analitiği' }).waitFor();
});

test('wishes outlive a first start without a connection, and a reader without any gets the usual ones', async () => {
  const stored = { fontSizeScale: 1.3, enabledCategories: ['Kaza'], pushWeeklyDigest: true };
  const known = await arrive('/news/preferences', stored);
  await known.page.route(/google\.firestore/, (route) => route.abort());
  await known.go();
  await known.page.getByText('Yükleniyor...').waitFor({ state: 'attached' });
  await known.page.waitForTimeout(12_000); // by then the client says that it knows of no document
  await known.page.unrouteAll();
  await known.page.getByRole('checkbox', { name: 'Tümü', checked: false }).waitFor({ timeout: 70_000 });
  expect((await known.wishes.get()).data()).toEqual(stored);

  const fresh = await arrive('/news/preferences');
  await fresh.go();
  const categories = async () => (await fresh.wishes.get()).get('enabledCategories')?.length;
  await expect.poll(categories, { timeout: 15_000 }).toBe(7);
  await fresh.page.getByRole('checkbox', { name: 'Kaza' }).click();
  await fresh.page.getByRole('checkbox', { name: 'Tümü', checked: false }).waitFor();
  await fresh.page.getByRole('radio', { name: 'A++' }).click();
  await expect
    .poll(async () => (await fresh.wishes.get()).get('fontSizeScale'), { timeout: 15_000 })
    .toBe(1.3);
  expect((await fresh.wishes.get()).get('enabledCategories')).not.toContain('Kaza');
});
