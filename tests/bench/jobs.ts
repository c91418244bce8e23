import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type BrowserContext, type CDPSession, chromium, type Page } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { LocalBackend } from '../support/localBackend';
import { figure, median } from './figure';

const RUNS = 7;
const PORT = 8127; // known before the backend starts, which has to know the pages' address
const POSTS = 300;
const SLOWER = 4;

async function writeDemoData({ port }: LocalBackend) {
  const seeding = spawn(process.execPath, ['--import', 'tsx', 'seed/main.ts'], {
    env: { ...process.env, KELDO_BACKEND_PORT: String(port) },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  await once(seeding, 'exit');
}

/** Notes when the first post stands in the page. */
function watchForPost() {
  localStorage.setItem('keldo_cookie_consent', 'false');
  const observer = new MutationObserver(() => {
    if (!document.querySelector('article')) return;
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

/** Mean time from one frame to the next while a wheel moves the list by two screens a second. */
async function timePerFrame(page: Page, devtools: CDPSession) {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(globalThis, { frames });
    void (async () => {
      for (;;) frames.push(await new Promise(requestAnimationFrame));
    })();
  });
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 190,
    y: 600,
    yDistance: -8500,
    speed: 1700,
    gestureSourceType: 'mouse',
  });
  const frames = await page.evaluate(() => (globalThis as unknown as { frames: number[] }).frames);
  return (frames.at(-1)! - frames[0]!) / (frames.length - 1);
}

/** From a key to the next picture: the slowest of a word. */
async function timeToLetter(page: Page) {
  await page.evaluate(() => document.querySelector('[data-list]')!.scrollTo(0, 0));
  await page.waitForTimeout(500);
  await page.evaluate(() => {
    const times: number[] = [0];
    Object.assign(globalThis, { times });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) times.push(duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  await page.getByRole('searchbox').pressSequentially('mühendis', { delay: 120 });
  await page.waitForTimeout(500);
  return page.evaluate(() => Math.max(...(globalThis as unknown as { times: number[] }).times));
}

export async function measureJobs() {
  const backend = await LocalBackend.start({}, ['--origin', `http://localhost:${PORT}`]);
  await writeDemoData(backend);
  const server = await serve('app/web-build', { port: PORT, backend: `127.0.0.1:${backend.port}` });
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
  const visitor = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'tr-TR' });
  const url = `http://localhost:${PORT}/jobs`;

  figure('job feed, first posts after a press on its tab', await timeFromTab(visitor, url), 'ms', 500);
  figure('job feed, first posts after loading its page', await timeToPosts(visitor, url), 'ms', 500);
  const page = await openFeed(visitor, url);
  await page.getByRole('article').first().waitFor();
  await loadPosts(page);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const slow = `processor ${SLOWER} times slower`;
  const frame = await timePerFrame(page, devtools);
  figure(`scrolling ${POSTS} posts, ${slow}, mean frame`, frame, 'ms', 17.5);
  figure(`typing above ${POSTS} posts, ${slow}, slowest letter`, await timeToLetter(page), 'ms', 100);

  await browser.close();
  server.close();
  await backend.stop();
}
