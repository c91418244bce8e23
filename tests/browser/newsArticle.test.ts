import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend({ settings: { KELDO_TEST_SPEECH: '1' } });
const HOUR = 3_600_000;
const IN_TIME = { timeout: 15_000 };

const BODY = [
  '## Neden &#351;imdi?',
  '&nbsp;&nbsp; &nbsp;&nbsp;**Bugün** açıklandı.',
  'Kaptan <img src=x onerror=alert(1)> dedi ki: [genelge](https://outlet.example/genelge) ve [tuzak](javascript:alert(1)).',
  ...Array.from(
    { length: 30 },
    (_, at) => `Paragraf ${at + 1}: gemi limana yaklaştı ve kılavuz kaptanı bekledi.`,
  ),
].join('\n\n');

/** An article that nobody has seen yet: what an earlier try has left goes. */
const publish = async (id: string, hoursAgo: number, fields = {}) => {
  const { db } = admin();
  await db.recursiveDelete(db.doc(`news/${id}`));
  await db.doc(`news/${id}`).set({
    ...{ title: `Haber ${id}`, summary: 'Özet &amp; <b>kalın</b>', analysis: 'Yorum', category: 'Kaza' },
    ...{ source: 'Keldo Haber', active: true, hasAnalysis: true, hasBody: true, readingTimeMinutes: 4 },
    sources: [{ title: 'Tuzak', url: 'javascript:alert(1)' }, { site: 'outlet.example' }],
    publishedAt: Timestamp.fromMillis(Date.now() - hoursAgo * HOUR),
    ...fields,
  });
  const positionImpacts = { 'Aşçı (Cook)': 'Kumanya gecikebilir.' };
  await db.doc(`news_bodies/${id}`).set({ body: BODY, positionImpacts });
};
beforeAll(async () => {
  for (let number = 1; number <= 12; number++) await publish(`n${number}`, number);
});

const COOK = { name: 'Ege Halat', position: 'Aşçı (Cook)' };
const isHere = (page: Page, text: string) => page.getByText(text, { exact: true }).first().waitFor();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** The line is cut: nothing of the backend answers any more. */
const cutOff = (page: Page) => page.route(/^http:\/\/127\.0\.0\.1/, (route) => route.abort());
const toEnd = () => {
  const page = [...document.querySelectorAll('main')].find(({ clientHeight }) => clientHeight > 0)!;
  page.scrollTop = page.scrollHeight;
};

test('a reader finds, reads and keeps an article, and has it again without a connection', async () => {
  await publish('n2', 2);
  const { page, problems, uid } = await openAs(COOK, '/news');
  await page.getByRole('link', { name: 'Haber n2', exact: true }).click();
  await page.getByRole('heading', { name: 'Haber n2', level: 1 }).waitFor();
  await isHere(page, 'Özet & <b>kalın</b>');
  await page.getByRole('heading', { name: 'Neden şimdi?' }).waitFor();
  await page.locator('strong').filter({ hasText: 'Bugün' }).waitFor();
  await page.getByText('Kaptan <img src=x onerror=alert(1)> dedi ki').waitFor();
  expect(await page.getByRole('link', { name: /genelge|tuzak/i }).allInnerTexts()).toEqual([
    'genelge',
    'Tuzak',
  ]);
  await isHere(page, 'Kumanya gecikebilir.');
  expect(await button(page, 'Ana Kaynağa Git').count()).toBe(0);

  const visit = admin().db.doc(`users/${uid}/news_history/n2`);
  await expect.poll(async () => (await visit.get()).exists, IN_TIME).toBe(true);
  expect((await visit.get()).get('completed')).toBeUndefined();
  await page.evaluate(toEnd);
  await expect.poll(async () => (await visit.get()).get('completed'), IN_TIME).toBe(true);
  expect((await admin().db.doc('news/n2').get()).get('viewCount')).toBe(1);

  await button(page, 'Kaydet').click();
  await page.getByRole('button', { name: 'Kaydet', pressed: true }).waitFor();
  await button(page, 'Geri').click();
  await page.getByRole('article').filter({ hasText: 'Haber n2' }).getByLabel('Okundu').waitFor();

  await page.getByRole('link', { name: 'Kaydedilenler' }).click();
  await page.getByRole('link', { name: 'Haber n2' }).waitFor();
  expect(problems).toEqual([]);
  await admin().db.doc('news/n2').update({ hasAnalysis: false }); // no list holds it any more
  // What was read is kept a moment later.
  await page.waitForFunction(() => localStorage['@keldo_opened_news_v1']?.includes('Paragraf 30'));
  await page.evaluate(() => localStorage.removeItem('@keldo_news_cache_v1'));
  await cutOff(page);
  await page.reload();
  await page.getByRole('link', { name: 'Haber n2' }).click();
  await page.getByText('Paragraf 30').waitFor();
  await page.unrouteAll();
});

test('without an answer nobody says that there is no such article', async () => {
  const { page } = await openAs(COOK, '/profile');
  await cutOff(page);
  await page.goto(new URL('/news/n3', page.url()).href);
  await page.getByRole('heading', { name: 'İnternet bağlantısı yok' }).waitFor();
  await page.unrouteAll();
  await page.getByRole('heading', { name: 'Haber n3' }).waitFor(IN_TIME);
  await page.goto(new URL('/news/none', page.url()).href);
  await page.getByRole('heading', { name: 'Haber bulunamadı' }).waitFor();
});

test('readers talk: a like counts once, an answer reaches who is answered', async () => {
  await publish('n4', 4);
  const first = await openAs(COOK, '/news/n4');
  const input = (page: Page) => page.getByRole('textbox', { name: 'Yorum' });
  await isHere(first.page, 'Henüz yorum yapılmamış.');
  await input(first.page).fill('  <b>Kumanya</b> geç geldi.  ');
  await button(first.page, 'Gönder').click();
  await isHere(first.page, '<b>Kumanya</b> geç geldi.');
  await expect.poll(() => input(first.page).inputValue()).toBe('');

  const second = await openAs({ name: 'Lodos Kumsal', position: '2. Kaptan (Chief Officer)' }, '/news/n4');
  const comment = second.page.getByRole('article').filter({ hasText: 'geç geldi' }).last();
  await comment.getByRole('button', { name: 'Beğen' }).dblclick();
  await first.page.getByRole('button', { name: 'Beğen, 1' }).waitFor();
  await comment.getByRole('button', { name: 'Yanıtla' }).click();
  await second.page.getByText('@Ege Halat kişisine yanıt veriyorsunuz...').waitFor();
  await input(second.page).fill('Bizde de öyle.');
  await button(second.page, 'Gönder').click();
  await second.page.getByText('@Ege Halat Bizde de öyle.').waitFor();

  await first.page.getByRole('heading', { name: 'Yorumlar (2)' }).waitFor();
  await first.page.getByRole('button', { name: 'Yanıtları Gör (1)' }).click();
  await first.page.getByText('@Ege Halat Bizde de öyle.').waitFor();
  const told = async () => {
    const { docs } = await admin().db.collection(`users/${first.uid}/notifications`).get();
    return docs.map((notice) => notice.get('body')).sort();
  };
  await expect
    .poll(told, IN_TIME)
    .toEqual(['Lodos Kumsal haberdeki yorumuna yanıt verdi.', 'Lodos Kumsal haberdeki yorumunu beğendi.']);

  const boxes: string[] = [];
  first.page.on('dialog', (box) => {
    boxes.push(box.message());
    void box.accept();
  });
  await button(first.page, 'Yorumu sil').click();
  await first.page.getByText('geç geldi').waitFor({ state: 'detached' });
  await first.page.getByRole('heading', { name: 'Yorumlar (1)' }).waitFor();

  await cutOff(first.page);
  await input(first.page).fill('Bağlantı yok');
  await button(first.page, 'Gönder').click();
  await expect
    .poll(() => boxes, IN_TIME)
    .toEqual(['Yorumunuzu silmek istediğinize emin misiniz?', 'Yorum gönderilemedi. Lütfen tekrar deneyin.']);
  expect(await input(first.page).inputValue()).toBe('Bağlantı yok');
  expect(second.problems).toEqual([]);
});

test('the newest fifty comments are there, and the first one of their thread', async () => {
  const { db } = admin();
  const write = (number: number, fields = {}) =>
    db.doc(`news/n5/comments/c${number}`).set({
      ...{ userId: 'u', userDisplayName: 'Poyraz', userPhotoURL: null, userPosition: 'Kaptan' },
      ...{
        text: `Söz ${number}`,
        createdAt: Timestamp.fromMillis(Date.now() - (100 - number) * 1000),
        ...fields,
      },
    });
  for (let number = 1; number <= 52; number++) await write(number);
  await write(53, { replyToCommentId: 'c1', replyToUserDisplayName: 'Poyraz' });
  const { page } = await openAs(COOK, '/news/n5');
  await page.getByRole('heading', { name: 'Yorumlar (50)' }).waitFor();
  await isHere(page, 'Söz 1');
  await isHere(page, 'Söz 52');
  expect(await page.getByText('Söz 3', { exact: true }).count()).toBe(0);
});

test('an article is read aloud, and its recording can be paused and moved through', async () => {
  const { page } = await openAs(COOK, '/news/n6');
  await button(page, 'Dinle').click();
  await page.getByText(/^0:0\d \/ 0:30$/).waitFor();
  await button(page, 'Duraklat').click();
  await button(page, '10 saniye ileri').click();
  await page.getByText(/^0:1\d \/ 0:30$/).waitFor();
  await button(page, 'Durdur').click();
  await button(page, 'Dinle').waitFor();
});

test('what was read to its end leaves the personal news, which are there without a connection too', async () => {
  const { page, uid } = await openAs(COOK, '/profile');
  const readAt = Timestamp.now();
  await admin().db.doc(`users/${uid}/news_history/n1`).set({ readAt, completed: true });
  await page.goto(new URL('/news/for-you', page.url()).href);
  await page.getByRole('link', { name: 'Haber n3', exact: true }).waitFor();
  expect(await page.getByRole('link', { name: 'Haber n1', exact: true }).count()).toBe(0);
  await cutOff(page);
  await page.reload();
  await isHere(page, 'Çevrimdışı');
  await page.getByRole('link', { name: 'Haber n3', exact: true }).waitFor();
});
