import { openDemoSite, signIn } from './demoSite';
import { figure } from './figure';
import { longestStandstill } from './longestStandstill';

const WATCHED_MS = 4000;

export async function measureScanner() {
  // Its film shows no code, so the search never ends.
  const { visitor, origin, close } = await openDemoSite({
    flags: ['--use-fake-device-for-media-stream'],
  });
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
