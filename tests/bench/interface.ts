import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Page } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { figure, median } from './figure';

const BUILD = 'app/web-build';
const RUNS = 7;
const PAGES = [
  { name: 'landing page', file: 'landing.html', address: '/landing', text: 'Yelken Aç.' },
  { name: "guest's seafarer home", file: '(app).html', address: '/(app)', text: 'Panel' },
  { name: 'job feed', file: 'jobs.html', address: '/jobs', text: 'İş Fırsatları' },
  { name: 'sign-in', file: 'login.html', address: '/login', text: 'Giriş Yap' },
  { name: 'entry', file: 'index.html', address: '/', text: 'Haberler' },
  { name: 'job page', file: 'job/any.html', address: '/job/any', text: 'KELDO' },
];
/** A phone's line on a bad day: 1.6 Mbit/s, and 150 ms until an answer begins. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 90_000 };

/**
 * The page with the scripts and style sheets in its markup. What a script of the page asks for is not there: it comes
 * after the first paint, or lies on the device of somebody who returns.
 */
async function firstLoad(file: string) {
  const html = await readFile(join(BUILD, file), 'utf8');
  const markup = html.replaceAll(/<script[^>]*>.*?<\/script>/gs, '');
  const linked = [...markup.matchAll(/(?:src|href)="(\/static\/[^"]+\.(?:js|css))"/g)].map(
    (match) => match[1]!,
  );
  const parts = [
    html,
    ...(await Promise.all([...new Set(linked)].map((path) => readFile(join(BUILD, path))))),
  ];
  return parts.reduce((sum, part) => sum + gzipSync(part).length, 0) / 1024;
}

const firstContent = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const observer = new PerformanceObserver((list) => {
          const paint = list.getEntriesByName('first-contentful-paint')[0];
          if (paint) resolve(paint.startTime);
        });
        observer.observe({ type: 'paint', buffered: true });
      }),
  );

/** Until the first picture; one without the page's own text does not count. */
async function timeToContent(browser: Browser, url: string, text: string, line?: typeof SLOW_LINE) {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const devtools = await page.context().newCDPSession(page);
    if (line) await devtools.send('Network.emulateNetworkConditions', line);
    await page.goto(url, { waitUntil: 'commit' });
    const time = await firstContent(page);
    const isTrue = await page.getByText(text).filter({ visible: true }).first().isVisible();
    times.push(isTrue ? time : Number.POSITIVE_INFINITY);
    await page.close();
  }
  return median(times);
}

/** From the press on a tab whose screen is frozen until that screen is drawn again. */
async function timeToFrozenTab(browser: Browser, url: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // The unanswered cookie question lies over the tabs.
  await page.addInitScript(() => localStorage.setItem('keldo_cookie_consent', 'false'));
  await page.goto(url);
  const tab = (name: string) => page.getByRole('navigation').getByText(name, { exact: true });
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await tab('İşler').click();
    await page.waitForTimeout(250);
    const home = await tab('Panel').elementHandle();
    times.push(
      await page.evaluate(async (element) => {
        const start = performance.now();
        (element as HTMLElement).click();
        await new Promise((drawn) => setTimeout(drawn));
        document.body.getBoundingClientRect();
        return performance.now() - start;
      }, home),
    );
    await page.waitForTimeout(250);
  }
  return median(times);
}

export async function measureInterface() {
  const server = await serve(BUILD, { compress: true });
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
  const origin = `http://localhost:${server.port}`;
  for (const { name, file } of PAGES) {
    figure(`${name}, loaded before first paint`, await firstLoad(file), 'KiB', 20);
  }
  for (const { name, address, text } of PAGES.slice(0, 2)) {
    figure(`${name}, first content`, await timeToContent(browser, origin + address, text), 'ms', 300);
  }
  for (const { name, address, text } of PAGES) {
    const time = await timeToContent(browser, origin + address, text, SLOW_LINE);
    figure(`${name}, first content on a slow line`, time, 'ms', 600);
  }
  figure('return to a frozen tab', await timeToFrozenTab(browser, `${origin}/(app)`), 'ms', 16);
  await browser.close();
  server.close();
}
