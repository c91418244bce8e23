import type { Page } from 'playwright-core';
import { openDemoSite } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;

/** From the call of its address on an open page until every badge stands there, laid out. */
const timeToBadges = (page: Page) =>
  page.evaluate(async () => {
    const visit = { key: 'achievements', index: history.state.index + 1 };
    const start = performance.now();
    history.pushState(visit, '', '/achievements');
    dispatchEvent(new PopStateEvent('popstate', { state: visit }));
    while (document.querySelectorAll('article h3').length < 34)
      await new Promise((drawn) => requestAnimationFrame(drawn));
    document.body.getBoundingClientRect();
    return performance.now() - start;
  });

export async function measureGamification() {
  const { visitor, origin, close } = await openDemoSite();
  await visitor.addInitScript(() => {
    localStorage.setItem('keldo_cookie_consent', 'false');
    localStorage.setItem('@keldo_app_tour_done_adakiyi', 'true');
  });
  const entry = await visitor.newPage();
  await entry.goto(`${origin}/login`);
  await entry.getByLabel('login_email_input').fill('adakiyi@keldo.example');
  await entry.getByLabel('login_password_input').fill('Keldo2026');
  await entry.getByLabel('login_password_input').press('Enter');
  await entry.waitForURL('**/(app)');
  await entry.close();

  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.goto(`${origin}/profile`);
    await page.waitForTimeout(3000); // the points and badges are live from now on
    times.push(await timeToBadges(page));
    await page.close();
  }
  figure('achievements screen with all badges', median(times), 'ms', 200);
  await close();
}
