import { openDemoSite, signIn } from './demoSite';
import { figure } from './figure';

const WATCHED_MS = 4000;

/** The longest time for which a page answered nothing. */
async function longestStandstill(ms: number) {
  const end = performance.now() + ms;
  let [last, longest] = [performance.now(), 0];
  while (last < end) {
    await new Promise((next) => setTimeout(next));
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

export async function measureScanner() {
  // Its film shows no code, so the search never ends.
  const { visitor, origin, close } = await openDemoSite('--use-fake-device-for-media-stream');
  await visitor.grantPermissions(['camera']);
  await signIn(visitor, origin, 'adakiyi');
  const page = await visitor.newPage();
  await page.goto(`${origin}/documents`);
  await page.getByRole('button', { name: /^Sabıka Kaydı:.*yükle/ }).click();
  await page.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Onayla ve Devam Et' }).click();
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  await page.waitForTimeout(500); // its window has come to rest
  figure(
    'longest standstill while a QR code is looked for',
    await page.evaluate(longestStandstill, WATCHED_MS),
    'ms',
    50,
  );
  await close();
}
