import type { BrowserContext, Page } from 'playwright-core';
import { openDemoSite } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;

declare global {
  /** Since the page was asked for. */
  var ownDataAt: number | undefined;
}

/**
 * Runs in each page from its beginning: notes when the seafarer's name stands there and applications, posts, profile
 * views, papers and exams are counted.
 */
const noteOwnData = async () => {
  let counted = 0;
  while (counted < 5 || document.querySelector('h1')?.textContent !== 'Ada Kıyı') {
    await new Promise((drawn) => requestAnimationFrame(drawn));
    const tiles = document.querySelectorAll('[aria-label="Sayılarla durumum"] b');
    counted = [...tiles].filter((tile) => tile.textContent?.trim()).length;
  }
  globalThis.ownDataAt = performance.now();
};

async function signIn(visitor: BrowserContext, origin: string) {
  const entry = await visitor.newPage();
  await entry.goto(`${origin}/login`);
  await entry.getByLabel('login_email_input').fill('adakiyi@keldo.example');
  await entry.getByLabel('login_password_input').fill('Keldo2026');
  await entry.getByLabel('login_password_input').press('Enter');
  await entry.waitForURL('**/(app)');
  await entry.waitForTimeout(8000); // the device lays in what it needs without a connection
  await entry.close();
}

/** How many pictures the browser has to draw after the press on its tab until the home stands there again. */
const picturesToReturn = async () => {
  document.querySelector<HTMLElement>('nav [href="/(app)"]')!.click();
  for (let pictures = 1; ; pictures++) {
    await new Promise((drawn) => requestAnimationFrame(drawn));
    if (document.querySelector('h1')?.checkVisibility()) return pictures;
  }
};

/** What the last visit has left of the account; its sign-in stays. */
const forgetOwnData = () => {
  localStorage.removeItem('@keldo_user_data_cache');
  localStorage.removeItem('keldo:home:figures');
};

async function leave(page: Page) {
  await page.locator('nav [href="/jobs"]').click();
  await page.getByRole('article').first().waitFor();
  await page.waitForTimeout(300);
}

export async function measureHome() {
  const { visitor, origin, close } = await openDemoSite();
  await visitor.addInitScript(() => {
    for (const key of ['google_link_dismissed', 'availability_explained', 'app_tour_done_adakiyi'])
      localStorage.setItem(`@keldo_${key}`, 'true');
    localStorage.setItem('keldo_cookie_consent', 'false');
    localStorage.setItem('gamification_last_daily_login_adakiyi', new Date().toISOString().slice(0, 10));
  });
  await visitor.addInitScript(noteOwnData);
  await signIn(visitor, origin);
  const times = { anew: [] as number[], remembered: [] as number[], back: [] as number[] };
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.goto(`${origin}/kvkk`);
    await page.evaluate(forgetOwnData);
    for (const visit of ['anew', 'remembered'] as const) {
      await page.goto(`${origin}/(app)`);
      await page.waitForFunction(() => globalThis.ownDataAt);
      times[visit].push(await page.evaluate(() => globalThis.ownDataAt!));
      await page.waitForTimeout(2500); // what comes later by itself must not meet the next visit
    }
    await leave(page);
    times.back.push(await page.evaluate(picturesToReturn));
    await page.close();
  }
  figure('home, own data from the backend', median(times.anew), 'ms', 500);
  figure('home, own data from the device', median(times.remembered), 'ms', 150);
  figure('back to the home', median(times.back), 'pictures', 1);
  await close();
}
