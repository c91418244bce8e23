import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { FakeModel } from '../../functions/testing/FakeModel';
import { siteWithBackend } from './backend';
import { loseLine } from './open';

const model = await FakeModel.start();
const { openAs, admin } = siteWithBackend({ settings: { KELDO_MODEL_ADDRESS: model.address } });
afterAll(() => model.stop());
beforeEach(() => {
  model.pauseMs = 0;
  model.meanwhile = () => {};
});

const RANK = '2. Kaptan (Chief Officer)';
const EMRE = { name: 'Emre Karadağ', position: RANK, documents: { cv: { hasFile: true } } };
const LONG = Array.from({ length: 60 }, (_, number) => `söz${number}`).join(' ');

async function visit(account: object = EMRE) {
  const { page, problems, uid } = await openAs(account, '/career');
  const field = page.getByRole('textbox', { name: "Mentor'a yaz" });
  return {
    page,
    problems,
    uid,
    async ask(question: string) {
      await field.fill(question);
      await field.press('Enter');
    },
    press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
    async reopen(question: string) {
      await page.getByRole('button', { name: 'Sohbet geçmişi' }).click();
      await page.getByRole('dialog').getByRole('button', { name: question, exact: true }).click();
    },
  };
}
/** What is said in the conversation, from top to bottom, after the greeting. */
const said = (page: Page) =>
  page
    .getByRole('region', { name: 'Keldo AI ile sohbet' })
    .locator('ol > li')
    .evaluateAll((rows) =>
      (rows as HTMLElement[])
        .slice(1)
        // biome-ignore lint/performance/useDomNodeTextContent: its blocks need the space between them
        .map((row) => row.innerText.replace(/\s+/g, ' ').replace(/ ⚡ [\d.]+s/, '')),
    );
const copyable = (page: Page, count: number) =>
  page.waitForFunction(
    (wanted) => document.querySelectorAll('[aria-label="Mesajı kopyala"]').length === wanted,
    count,
  );

test('an answer shows its steps, and its cards open their posts', async () => {
  const posts = [
    ['own', RANK, 'Pruva Denizcilik'],
    ['other', 'Aşçı (Cook)', 'Poyraz Denizcilik'],
  ] as const;
  for (const [id, position, companyName] of posts) {
    await admin().db.doc(`users/${id}`).set({ role: 'company' });
    await admin()
      .db.doc(`jobs/${id}`)
      .set({
        ...{ title: `${companyName} arıyor`, position, positionNormalized: position.toLowerCase() },
        ...{ companyName, companyUid: id, status: 'active', salary: '5800', currency: 'USD' },
        ...{ description: 'Ege hattı', createdAt: Timestamp.now() },
      });
  }
  model.play(
    [{ say: 'Açık ilanlara bakıyorum.' }, { use: 'match_jobs' }],
    [{ think: 'Bir ilan var.' }, { say: 'Rütbene uyan **bir ilan** buldum.' }],
    [{ use: 'match_jobs', input: { rank: 'Aşçı' } }],
    [{ say: 'Bir de aşçı ilanı var.' }],
  );
  const { page, problems, press, ask } = await visit();
  await press('İlan Eşleştir');
  await page.getByText('Açık ilanlara bakıyorum.').waitFor();
  await page.getByText('İlan taraması').click();
  await press(`${RANK}, Pruva Denizcilik`);
  await page.getByRole('dialog', { name: 'Pruva Denizcilik arıyor' }).getByText('Ege hattı').waitFor();
  await page.keyboard.press('Escape');

  // A post for another rank than those of the seafarer's own market.
  await ask('Arkadaşım aşçı, ona ne var?');
  await press('Aşçı (Cook), Poyraz Denizcilik');
  await page.getByRole('dialog', { name: 'Poyraz Denizcilik arıyor' }).waitFor();
  await page.keyboard.press('Escape');
  expect(await page.getByText('Düşünce süreci').count()).toBe(0);
  await page.getByRole('switch', { name: 'Düşünce' }).click();
  await page.getByText('Düşünce süreci').click();
  await page.getByText('Bir ilan var.').waitFor();
  expect(problems).toEqual([]);
});

test('two answers at once end in their own places, and each can be stopped', async () => {
  const { page, ask, press } = await visit();
  model.pauseMs = 40;
  model.play([{ say: `Birinci ${LONG}` }], [{ say: `İkinci ${LONG}` }], [{ say: `Üçüncü ${LONG}` }]);
  await ask('Bir?');
  await page.getByText('Birinci').waitFor();
  await ask('İki?');
  await copyable(page, 2);
  // Rows above the view come back once the list is at rest.
  const all = expect.poll(() => said(page));
  await all.toEqual(['Bir?', `Keldo AI Birinci ${LONG} Kopyala`, 'İki?', `Keldo AI İkinci ${LONG} Kopyala`]);
  await ask('Üç?');
  await page.getByText('Üçüncü söz0').waitFor();
  await press('Durdur');
  await copyable(page, 3);
  const stopped = (await said(page)).at(-1)!;
  await page.waitForTimeout(2500); // the answer would have ended by then
  expect((await said(page)).at(-1)).toBe(stopped);
  expect(stopped).toMatch(/Üçüncü söz0/);
  expect(stopped).not.toMatch(/söz59/);
});

test('a growing answer leaves its reader in place, and the next question leaves the answer in place', async () => {
  const { page, ask } = await visit();
  model.pauseMs = 40;
  model.play([{ say: LONG.replaceAll(' ', '\n\n') }], [{ say: 'Tamam.' }]);
  await ask('Bir?');
  await page.getByText('söz30').waitFor();
  const talk = page.getByRole('region', { name: 'Keldo AI ile sohbet' });
  await talk.hover();
  await page.mouse.wheel(0, -400);
  await page.waitForTimeout(300);
  const place = await talk.evaluate((area) => area.scrollTop);
  await copyable(page, 1);
  expect(await talk.evaluate((area) => area.scrollTop)).toBe(place);
  const answer = (await talk.getByRole('article').elementHandle())!;
  await ask('İki?');
  await copyable(page, 2);
  expect(await answer.evaluate((row) => row.isConnected)).toBe(true);
  await talk.getByText('Tamam.').waitFor();
  await expect
    .poll(() => talk.evaluate((area) => area.scrollHeight - area.clientHeight - area.scrollTop))
    .toBeLessThan(2);
});

test('an answer that breaks off or falls silent is asked for again', async () => {
  const { page, ask, press } = await visit();
  model.play([{ say: 'Yarım' }, 'break'], [{ say: 'Bütün.' }]);
  await ask('Olur mu?');
  const again = page.getByRole('button', { name: 'Tekrar denemek için dokun' });
  await again.click();
  await page.getByText('Bütün.').waitFor();
  expect((await said(page)).filter((text) => text === 'Olur mu?')).toHaveLength(2);

  await page.clock.install();
  await page.reload();
  let goOn: (() => void) | undefined;
  model.play([{ say: 'Çok geç.' }]);
  model.meanwhile = () => new Promise<void>((resolve) => (goOn = resolve));
  await ask('Orada mısın?');
  await page.getByText('Keldo mesajını inceliyor').waitFor();
  await vi.waitUntil(() => goOn, 10_000);
  await page.waitForTimeout(500); // the page hears of the beginning
  await page.clock.fastForward(121_000);
  await page.getByText('Sunucu zaman aşımına uğradı Kaptan.').waitFor();
  goOn?.();
  await page.waitForTimeout(1000);
  expect((await said(page)).at(-1)).toContain('Sunucu zaman aşımına uğradı');
  await press('Yeni sohbet');
  await page.getByText('Keldo AI Mentor').waitFor();
});

test('an answer outlives a reload and a lost connection', async () => {
  const { page, ask, reopen } = await visit();
  model.pauseMs = 200; // longer than the page takes to load anew
  model.play([{ say: `Birinci ${LONG}` }], [{ say: `İkinci ${LONG}` }]);
  await ask('Bir?');
  await page.getByText('Birinci söz0').waitFor();
  await page.reload();
  await reopen('Bir?');
  await page.getByRole('button', { name: 'Durdur' }).waitFor();
  await copyable(page, 1);
  expect(await said(page)).toEqual(['Bir?', `Keldo AI Birinci ${LONG} Kopyala`]);

  model.pauseMs = 60;
  await ask('İki?');
  await page.getByText('İkinci söz0').waitFor();
  await page.context().setOffline(true);
  await page.waitForTimeout(5000); // the server ends the answer
  await page.context().setOffline(false);
  await copyable(page, 2);
  await expect
    .poll(async () => (await said(page)).slice(2))
    .toEqual(['İki?', `Keldo AI İkinci ${LONG} Kopyala`]);
});

test('without a line an old conversation says what it needs, and gives a question back', async () => {
  const { page, uid, ask, reopen } = await visit();
  const session = admin().db.doc(`users/${uid}/chat_sessions/eski`);
  const createdAt = Timestamp.now();
  await session.collection('messages').add({ sender: 'user', text: 'Vize?', createdAt });
  await session.set({ title: 'Vize?', createdAt, lastUpdatedAt: createdAt });
  await page.getByRole('button', { name: 'Sohbet geçmişi' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Vize?', exact: true }).waitFor();
  await page.keyboard.press('Escape');

  await loseLine(page);
  await reopen('Vize?');
  await page.getByText('Bu sohbetin mesajları için bağlantı gerekiyor.').waitFor();
  await ask('Ya pasaport?');
  await page.getByText('Mesaj gönderilemedi. Lütfen tekrar deneyin.').waitFor();
  await page.getByRole('button', { name: 'Tamam', exact: true }).click();
  const field = page.getByRole('textbox', { name: "Mentor'a yaz" });
  await expect.poll(() => field.inputValue()).toBe('Ya pasaport?');

  await page.context().setOffline(false);
  await expect.poll(() => said(page)).toEqual(['Vize?']);
  model.play([{ say: 'Geçerli.' }]);
  await field.press('Enter');
  await expect.poll(() => said(page)).toEqual(['Vize?', 'Ya pasaport?', 'Keldo AI Geçerli. Kopyala']);
});

test('on a phone that lies on its side there is room for the answer', async () => {
  const { page, ask } = await visit();
  await page.setViewportSize({ width: 844, height: 390 });
  model.play([{ say: 'Tamam.' }]);
  await ask('Olur mu?');
  await copyable(page, 1);
  const isInSight = (words: HTMLElement) => {
    const { left, top, height } = words.getBoundingClientRect();
    return words.contains(document.elementFromPoint(left + 1, top + height / 2));
  };
  await expect.poll(() => page.getByText('Tamam.').evaluate(isInSight)).toBe(true);
});

test('tags are text, whoever writes them', async () => {
  const { page, ask, problems } = await visit();
  model.play([{ say: '<svg onload="document.title=1"> **kalın**\n\n<script>document.title=2</script>' }]);
  await ask('<img src=x onerror="document.title=3">');
  await copyable(page, 1);
  expect(await said(page)).toEqual([
    '<img src=x onerror="document.title=3">',
    'Keldo AI <svg onload="document.title=1"> kalın <script>document.title=2</script> Kopyala',
  ]);
  expect(await page.title()).toBe('Kariyer - Keldo');
  expect(problems).toEqual([]);
});
