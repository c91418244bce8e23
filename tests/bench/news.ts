import type { Browser, BrowserContext } from 'playwright-core';
import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';
import { timePerPicture } from './scrolling';

const RUNS = 7;
/** More the list never holds. */
const MOST = 165;
const SLOWER = 4;
const ARTICLE = { path: '/news/denize-dusen-gemici', selector: 'article .prose > p', count: 5 };
const LIST = { path: '/news', selector: '[data-list] article h3', count: 5 };

/** Lengthens the device's copy of the list. */
const fillCopy = (wanted: number) => {
  const key = '@keldo_news_cache_v1';
  const { version, data } = JSON.parse(localStorage.getItem(key)!);
  const longest = Array.from({ length: wanted }, (_, at) => ({ ...data[at % data.length], id: `n${at}` }));
  localStorage.setItem(key, JSON.stringify({ version, data: longest, savedAt: Date.now() }));
};

async function timeToScroll(browser: Browser, visitor: BrowserContext, url: string) {
  const page = await visitor.newPage();
  await page.goto(url);
  await page.getByRole('article').first().waitFor();
  await page.evaluate(fillCopy, MOST);
  await page.reload();
  await page
    .getByRole('definition')
    .filter({ hasText: String(MOST) })
    .first()
    .waitFor();
  await page.waitForTimeout(2000);
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const time = await timePerPicture(browser, devtools);
  await page.close();
  return time;
}

export async function measureNews() {
  const { browser, visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'adakiyi');
  const picture = await timeToScroll(browser, visitor, `${origin}${LIST.path}`);
  const slow = `processor ${SLOWER} times slower`;
  figure(`scrolling ${MOST} news, ${slow}, 95 of 100 pictures within`, picture, 'ms', 20);

  const timeTo = async (wanted: typeof LIST & { isAnnounced?: boolean }) => {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, wanted));
    return median(times);
  };
  figure(`${MOST} news from the device copy`, await timeTo(LIST), 'ms', 100);
  figure("an opened article's text", await timeTo(ARTICLE), 'ms', 200);
  figure(
    'the same when its code has yet to come',
    await timeTo({ ...ARTICLE, isAnnounced: false }),
    'ms',
    300,
  );
  await visitor.addInitScript(() => localStorage.removeItem('@keldo_news_cache_v1'));
  figure('news from the backend', await timeTo(LIST), 'ms', 300);
  await close();
}
