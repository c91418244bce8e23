import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { siteWithBackend } from './backend';
import { paleTexts } from './paleTexts';

const { open } = siteWithBackend();

/** "(app)/news/[id].tsx" -> "/news/1"; a group's index keeps the group in its address. */
const addresses = readdirSync('routes', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !file.endsWith('_layout.tsx'))
  .map((file) => file.replaceAll('\\', '/').replace(/(\.web)?\.tsx$/, ''))
  .map((route) =>
    /^\(\w+\)\/index$/.test(route) ? route.replace('/index', '') : route.replace(/\(\w+\)\//, ''),
  )
  .map((route) => `/${route.replace(/(^|\/)index$/, '').replace(/\[\w+\]/g, '1')}`);

test('every address shows a screen and reports no error', async () => {
  expect(addresses.length).toBeGreaterThan(55);
  const { page, problems } = await open('/');
  const { origin } = new URL(page.url());
  const blank: string[] = [];
  for (const address of addresses) {
    // The same address once more would count as the same visit: where a window lay over it, the page steps back first.
    await page.goto('about:blank');
    await page.goto(origin + address);
    const shown = page.getByText(/\S/).filter({ visible: true }).first();
    await shown.waitFor().catch(() => blank.push(address));
    if (problems.length) throw new Error(`${address}: ${problems.join('\n')}`);
  }
  expect(blank).toEqual([]);
}, 120_000);

test('an unknown address says so and keeps search engines away', async () => {
  const { page, problems } = await open('/boyle-bir-sayfa-yok');
  await page.getByRole('heading', { name: 'Sayfa bulunamadı' }).waitFor();
  expect(await page.getAttribute('meta[name=robots]', 'content')).toBe('noindex');
  expect(problems).toEqual([]);
});

test('the invitation to sign in stays with the page that it lies over', async () => {
  const { page } = await open('/(app)'); // which is also where the invitation is shown
  await page.getByRole('link', { name: 'Profil', exact: true }).click();
  const invitation = page.getByRole('dialog', { name: 'Profilinizi Oluşturun' });
  await invitation.waitFor();
  await page.goBack();
  await invitation.waitFor({ state: 'hidden' });
});

test('a page that was written at build time is taken over, not drawn anew', async () => {
  const { page, problems } = await open('/landing', { hour: 23 });
  await page.reload({ waitUntil: 'commit' });
  const before = await page.locator('#root > div').elementHandle();
  await page.waitForLoadState('networkidle');
  expect(await page.evaluate((node) => node?.isConnected, before)).toBe(true);
  expect(await page.evaluate(() => document.documentElement.className)).toBe('dark');
  expect(problems).toEqual([]);
});

test('the cookie question can be read, and leaves the end of a page within reach', async () => {
  const { page } = await open('/ai-eslestirme', { stored: {} });
  await page.locator('[data-cookie-bar]').waitFor();
  expect(await paleTexts(page)).toEqual([]);
  await page.getByRole('link', { name: 'AI Eşleştirmeyi Dene' }).click(); // refused while something lies over it
  await page.waitForURL('**/login');
});

test('a form that is sent before the interface has started keeps its text out of the address', async () => {
  const { page } = await open('/login');
  await page.route('**/static/*.js', (route) => route.abort());
  await page.reload();
  await page.getByLabel('login_password_input').fill('gizli');
  await page.getByLabel('login_password_input').press('Enter');
  expect(page.url()).not.toContain('gizli');
});

test('no other site can show a page of Keldo in a frame', async () => {
  const { page } = await open('/landing');
  const address = page.url();
  const shownOn = async (host: string) => {
    await page.goto(address.replace('localhost', host));
    await page.evaluate((src) => {
      const frame = Object.assign(document.createElement('iframe'), { src });
      document.body.append(frame);
      return new Promise((done) => frame.addEventListener('load', done));
    }, address);
    return page.frames()[1]!.url();
  };
  expect(await shownOn('localhost')).toBe(address);
  expect(await shownOn('127.0.0.1')).toMatch(/^chrome-error:/);
});
