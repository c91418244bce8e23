import type { BrowserContext, Page } from 'playwright-core';
import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';
import { timePerPicture } from './scrolling';

const RUNS = 7;
const MOST = 165;
const SLOWER = 4;

/** From the press on its tab until the headlines stand there, laid out; the screen's code is there already. */
const timeToHeadlines = async () => {
  const tab = [...document.querySelectorAll<HTMLElement>('nav a')].find((link) =>
    link.textContent?.includes('Haberler'),
  )!;
  const start = performance.now();
  tab.click();
  while (!document.querySelector('[data-list] article h3'))
    await new Promise((drawn) => requestAnimationFrame(drawn));
  document.body.getBoundingClientRect();
  return performance.now() - start;
};

async function timeFromTab(visitor: BrowserContext, origin: string, hasCopy: boolean) {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.goto(`${origin}/profile`);
    if (!hasCopy) await page.evaluate(() => localStorage.removeItem('@keldo_news_cache_v1'));
    await page.getByRole('link', { name: 'Haberler' }).hover();
    await page.waitForTimeout(2000);
    times.push(await page.evaluate(timeToHeadlines));
    await page.close();
  }
  return median(times);
}

/** The longest list that there can be, as its copy on the device. */
const fillCopy = (wanted: number) => {
  const key = '@keldo_news_cache_v1';
  const { version, data } = JSON.parse(localStorage.getItem(key)!);
  const longest = Array.from({ length: wanted }, (_, at) => ({ ...data[at % data.length], id: `n${at}` }));
  localStorage.setItem(key, JSON.stringify({ version, data: longest, savedAt: Date.now() }));
};

async function openLongestList(page: Page, origin: string) {
  await page.goto(`${origin}/news`);
  await page.getByRole('article').first().waitFor();
  await page.evaluate(fillCopy, MOST);
  await page.reload();
  await page.getByText(String(MOST), { exact: true }).first().waitFor();
  await page.waitForTimeout(2000);
}

export async function measureNews() {
  const { browser, visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin);
  figure('news after a press on their tab', await timeFromTab(visitor, origin, false), 'ms', 300);
  figure('news from the device copy', await timeFromTab(visitor, origin, true), 'ms', 100);

  const page = await visitor.newPage();
  await openLongestList(page, origin);
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const picture = await timePerPicture(browser, devtools);
  figure(
    `scrolling ${MOST} news, processor ${SLOWER} times slower, 95 of 100 pictures within`,
    picture,
    'ms',
    20,
  );
  await close();
}
