import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { holdScripts } from './open';

const { open, enter, seed } = siteWithBackend();

test.each([
  ['/', 'Haberler', '/(app)'],
  ['/job/1', 'KELDO', '/jobs'], // no such post: its page leads to the list
  ['/register', 'Kişisel Bilgiler', '/login?mode=register'],
  ['/jobs', 'İş Fırsatları', '/jobs'],
  ['/landing', 'Yelken Aç.', '/landing'],
])('%s shows something before its scripts are there, and they take it over', async (address, text, next) => {
  const { page, problems } = await open('/yardim');
  const start = await holdScripts(page);
  await page.goto(new URL(address, page.url()).href, { waitUntil: 'commit' });
  const shown = await page.getByText(text).filter({ visible: true }).first().elementHandle();
  await start();
  // "/" gives way to the area as soon as it is known whose it is.
  if (address !== '/') expect(await page.evaluate((element) => element?.isConnected, shown)).toBe(true);
  await page.waitForURL((url) => url.pathname + url.search === next);
  expect(problems).toEqual([]);
});

test('the home begins as it was last seen, for nobody but its owner', async () => {
  await seed();
  const { page, problems } = await enter('adakiyi@keldo.example', '/(app)', { password: 'Keldo2026' });
  await page.getByRole('region', { name: 'İş ilanları' }).waitFor();

  const picture = page.locator('#last-home');
  const greeting = page.locator('[data-fleeting]').first();
  expect(await greeting.isVisible()).toBe(true);
  const start = await holdScripts(page);
  for (const address of ['/', '/(app)']) {
    await page.goto(new URL(address, page.url()).href, { waitUntil: 'commit' });
    await picture.getByText('Ada Kıyı').waitFor();
    await picture.getByText('Başvurularım').waitFor();
    expect(await greeting.isVisible()).toBe(false); // another hour may have come
  }
  await start();
  await page.getByRole('heading', { name: 'Ada Kıyı' }).waitFor(); // what is only a picture has no role
  expect(await picture.count()).toBe(0);
  expect(await greeting.isVisible()).toBe(true);
  expect(problems).toEqual([]);

  // As signing out does; the page that still runs could write it again.
  await page.addInitScript(() => localStorage.removeItem('@keldo_user_data_cache'));
  await holdScripts(page);
  await page.reload({ waitUntil: 'commit' });
  await page.locator('#page-end').waitFor({ state: 'attached' });
  expect(await picture.innerHTML()).toBe('');
});

test('"/" shows a company nothing of the seafarers’ area', async () => {
  const { page } = await open('/yardim', {
    stored: { '@keldo_user_data_cache': '{"uid":"x","role":"company"}' },
  });
  await holdScripts(page);
  await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
  await page.getByAltText('Keldo').waitFor();
  expect(await page.getByRole('navigation').count()).toBe(0);
});

test('an address without a page of its own shows nothing foreign meanwhile', async () => {
  const { page } = await open('/yardim');
  const start = await holdScripts(page);
  await page.goto(new URL('/yok', page.url()).href, { waitUntil: 'commit' });
  await page.locator('#page-end').waitFor({ state: 'attached' });
  expect(await page.locator('#root').innerText()).toBe('');
  await start();
  await page.getByRole('heading', { name: 'Sayfa bulunamadı' }).waitFor();
});
