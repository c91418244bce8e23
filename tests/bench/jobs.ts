import type { BrowserContext, Page } from 'playwright-core';
import { openDemoSite } from './demoSite';
import { figure, median } from './figure';
import { longestStandstill } from './longestStandstill';
import { timePerPicture } from './scrolling';
import { timeToLetter } from './timeToLetter';

const RUNS = 7;
const POSTS = 300;
const SLOWER = 4;
const COMPANIES = 2000;
const WATCHED_MS = 6000;

/** Notes when the feed's first post stands in the page. Those of the last visit would stand there at once. */
function watchForPost() {
  localStorage.setItem('keldo_cookie_consent', 'false');
  localStorage.removeItem('keldo:jobs:opening');
  const observer = new MutationObserver(() => {
    if (!document.querySelector('[role=tabpanel] article')) return;
    observer.disconnect();
    requestAnimationFrame(() => performance.mark('post'));
  });
  observer.observe(document, { childList: true, subtree: true });
}
const timeOfPost = () =>
  new Promise<number>((resolve) => {
    new PerformanceObserver((list) => resolve(list.getEntries()[0]!.startTime)).observe({
      type: 'mark',
      buffered: true,
    });
  });

async function openFeed(visitor: BrowserContext, url: string) {
  const page = await visitor.newPage();
  await page.addInitScript(watchForPost);
  await page.goto(url);
  return page;
}

async function timeToPosts(visitor: BrowserContext, url: string) {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openFeed(visitor, url);
    times.push(await page.evaluate(timeOfPost));
    await page.close();
  }
  return median(times);
}

/** From the press on its tab; the rest of the interface is there already. */
async function timeFromTab(visitor: BrowserContext, url: string) {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await openFeed(visitor, url.replace('/jobs', '/(app)'));
    const tab = page.getByRole('link', { name: 'İşler' });
    await page.waitForLoadState('networkidle');
    await tab.hover();
    const start = await tab.evaluate((link) => {
      const now = performance.now();
      (link as HTMLElement).click();
      return now;
    });
    times.push((await page.evaluate(timeOfPost)) - start);
    await page.close();
  }
  return median(times);
}

/** Goes to the end until nothing more comes. */
async function loadPosts(page: Page) {
  await page.evaluate(async (wanted) => {
    const list = document.querySelector('[data-list]')!;
    const card = 340;
    for (let round = 0; round < 200 && list.scrollHeight < wanted * card; round++) {
      list.scrollTop = list.scrollHeight;
      await new Promise((later) => setTimeout(later, 50));
    }
    list.scrollTop = 0;
  }, POSTS);
}

/** While the list with so many companies above it comes into being. */
async function standstillAmongCompanies(visitor: BrowserContext, url: string) {
  const page = await visitor.newPage();
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.evaluate(longestStandstill, WATCHED_MS);
  await page.getByRole('article').first().waitFor();
  await page.close();
  return time;
}

export async function measureJobs() {
  const { admin, browser, visitor, origin, close } = await openDemoSite();
  const url = `${origin}/jobs`;

  figure('job feed, first posts after a press on its tab', await timeFromTab(visitor, url), 'ms', 500);
  figure('job feed, first posts after loading its page', await timeToPosts(visitor, url), 'ms', 500);
  const page = await openFeed(visitor, url);
  await page.getByRole('article').first().waitFor();
  await loadPosts(page);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const slow = `processor ${SLOWER} times slower`;
  const picture = await timePerPicture(browser, devtools);
  figure(`scrolling ${POSTS} posts, ${slow}, 95 of 100 pictures within`, picture, 'ms', 20);
  await page.evaluate(() => document.querySelector('[data-list]')!.scrollTo(0, 0));
  await page.waitForTimeout(500);
  const letter = await timeToLetter(page.getByRole('searchbox'), 'mühendis');
  figure(`typing above ${POSTS} posts, ${slow}, slowest letter`, letter, 'ms', 100);

  const companies = Array.from({ length: COMPANIES }, (_, at) => ({
    uid: `company-${at}`,
    name: `Denizcilik ${at}`,
    logo: `${origin}/assets/images/icon.png?of=${at}&${'token'.repeat(30)}`,
  }));
  await admin.db.doc('metadata/active_companies').set({ companies });
  const standstill = await standstillAmongCompanies(visitor, url);
  figure(`job feed with ${COMPANIES} companies, ${slow}, longest standstill`, standstill, 'ms', 1500);

  await close();
}
