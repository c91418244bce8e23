import { openDemoSite } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;

/** Opens the screen and leaves it before it is drawn, which fetches its code, as a pointer over a link to it does. */
const announce = () => {
  const here = history.state;
  history.pushState({ key: 'announced', index: here.index + 1 }, '', '/achievements');
  dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  history.replaceState(here, '', '/profile');
  dispatchEvent(new PopStateEvent('popstate', { state: here }));
};

/** Until every badge stands there, laid out. */
const timeToBadges = async () => {
  const start = performance.now();
  history.pushState({ key: 'achievements', index: history.state.index + 1 }, '', '/achievements');
  dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  while (document.querySelectorAll('article h3').length < 34)
    await new Promise((drawn) => requestAnimationFrame(drawn));
  document.body.getBoundingClientRect();
  return performance.now() - start;
};

export async function measureGamification() {
  const { visitor, origin, close } = await openDemoSite();
  await visitor.addInitScript(() => {
    localStorage.setItem('keldo_cookie_consent', 'false');
    localStorage.setItem('@keldo_app_tour_done_adakiyi', 'true');
    // The day's first visit would bring a badge, whose window lies over the screen.
    localStorage.setItem('gamification_last_daily_login_adakiyi', new Date().toISOString().slice(0, 10));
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
    await page.waitForTimeout(2000); // the points and badges are live from now on
    await page.evaluate(announce);
    await page.waitForTimeout(1000);
    times.push(await page.evaluate(timeToBadges));
    await page.close();
  }
  figure('achievements screen with all badges', median(times), 'ms', 200);
  await close();
}
