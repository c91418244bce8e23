import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { freePort } from '../support/freePort';
import { LocalBackend } from '../support/localBackend';

async function writeDemoData({ port }: LocalBackend, options: readonly string[]) {
  const seeding = spawn(process.execPath, ['--import', 'tsx', 'seed/main.ts', ...options], {
    env: { ...process.env, KELDO_BACKEND_PORT: String(port) },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  await once(seeding, 'exit');
}

type Options = {
  /** For the browser. */
  flags?: readonly string[];
  /** For the demo data: `--large`. */
  seed?: readonly string[];
  /** The backend's own, and its environment. */
  options?: readonly string[];
  settings?: Record<string, string>;
};

/** The built pages with the demo data, and a phone that visits them. */
export async function openDemoSite({ flags = [], seed = [], options = [], settings = {} }: Options = {}) {
  const port = await freePort();
  const origin = `http://localhost:${port}`;
  const backend = await LocalBackend.start(settings, ['--origin', origin, ...options]);
  await writeDemoData(backend, seed);
  const server = await serve('app/web-build', { port, backend: `127.0.0.1:${backend.port}` });
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [...CHROMIUM_FLAGS, ...flags],
  });
  const visitor = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'tr-TR' });
  return {
    admin: backend.admin,
    browser,
    visitor,
    origin,
    async close() {
      await browser.close();
      server.close();
      await backend.stop();
    },
  };
}

/** Signs the visitor in as somebody of the demo data who has been here before: nothing lies over the screen. */
export async function signIn(visitor: BrowserContext, origin: string, uid: string) {
  await visitor.addInitScript((owner) => {
    localStorage.setItem('keldo_cookie_consent', 'false');
    localStorage.setItem(`@keldo_app_tour_done_${owner}`, 'true');
    const tours = ['index', 'company-jobs', 'crew-template', 'crew-excel', 'crew-add'];
    localStorage.setItem(
      '@keldo_tours_v1',
      JSON.stringify(Object.fromEntries(tours.map((id) => [id, true]))),
    );
    // The day's first visit would bring a badge.
    localStorage.setItem(`gamification_last_daily_login_${owner}`, new Date().toISOString().slice(0, 10));
  }, uid);
  const entry = await visitor.newPage();
  await entry.goto(`${origin}/login`);
  await entry.getByLabel('login_email_input').fill(`${uid}@keldo.example`);
  await entry.getByLabel('login_password_input').fill('Keldo2026');
  await entry.getByLabel('login_password_input').press('Enter');
  await entry.waitForURL(/\/\((app|company)\)/);
  await entry.close();
}

/** What the device remembers of documents goes, as before a first visit; its sign-in and the program's code stay. */
export async function forgetDocuments(page: Page, origin: string) {
  await page.goto(`${origin}/manifest.json`);
  await page.evaluate(async () => {
    for (const { name = '' } of await indexedDB.databases())
      if (name.startsWith('firestore')) indexedDB.deleteDatabase(name);
  });
}

const announce = (path: string) => {
  const here = history.state;
  const { pathname } = location;
  history.pushState({ key: 'announced', index: here.index + 1 }, '', path);
  dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  history.replaceState(here, '', pathname);
  dispatchEvent(new PopStateEvent('popstate', { state: here }));
};

type WantedScreen = {
  path: string;
  selector: string;
  count: number;
  isAnnounced?: boolean;
  /** Where the press happens. */
  from?: string;
};

/**
 * Milliseconds from a press until a screen shows so many of what `selector` finds, laid out. Its code is there already,
 * as after a pointer over the link, or is fetched with the press.
 */
export async function timeToScreen(
  visitor: BrowserContext,
  origin: string,
  { isAnnounced = true, from = '/profile', ...wanted }: WantedScreen,
) {
  const page = await visitor.newPage();
  await page.goto(origin + from);
  await page.waitForTimeout(2000); // the account is live from now on
  if (isAnnounced) await page.evaluate(announce, wanted.path);
  await page.waitForTimeout(1000);
  const time = await page.evaluate(async ({ path, selector, count }) => {
    const start = performance.now();
    history.pushState({ key: 'opened', index: history.state.index + 1 }, '', path);
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
    while (document.querySelectorAll(selector).length < count)
      await new Promise((drawn) => requestAnimationFrame(drawn));
    document.body.getBoundingClientRect();
    return performance.now() - start;
  }, wanted);
  await page.close();
  return time;
}
