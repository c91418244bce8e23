import { pathToFileURL } from 'node:url';
import type { BrowserContext } from 'playwright-core';
import { freePort } from '../support/freePort';
import { forgetDocuments, openDemoSite, signIn } from './demoSite';
import { figure } from './figure';
import { growSeafarer, openApplicants } from './tenfold';

const COMPANY = 'enginfilo';
const SEAFARER = 'adakiyi';
/** Seconds. */
const QUIET = 8;

const SCREENS = {
  [COMPANY]: [
    { name: "company's inbox", path: '/company-chats', limit: 900 },
    { name: "company's posts", path: '/company-jobs', limit: 700 },
  ],
  [SEAFARER]: [
    { name: "seafarer's inbox", path: '/chats', limit: 400 },
    { name: 'jobs', path: '/jobs', limit: 300 },
  ],
};

/** Until a page has had nothing new for some seconds. */
async function readsOf(visitor: BrowserContext, url: string, counter: string) {
  const page = await visitor.newPage();
  await forgetDocuments(page, new URL(url).origin);
  await page.waitForTimeout(2000);
  await fetch(counter);
  await page.goto(url);
  let reads = 0;
  for (let quiet = 0; quiet < QUIET; quiet++) {
    await page.waitForTimeout(1000);
    const counts: Record<string, number> = await (await fetch(counter)).json();
    const now = Object.entries(counts).filter(([place]) => /^(page|rules) /.test(place));
    for (const [, count] of now) reads += count;
    if (!reads || now.length) quiet = 0;
  }
  await page.close();
  return reads;
}

/**
 * Documents that the hosted backend would bill for a first visit, where there is ten times as much as in the demo data:
 * what a screen does not show must not cost anything.
 */
export async function measureReads() {
  const port = await freePort();
  const counting = pathToFileURL('tests/bench/readCounter.ts').href;
  const { admin, browser, origin, close } = await openDemoSite({
    seed: ['--large'],
    options: ['--functions', 'none'], // they would take minutes to hear of it all
    settings: { NODE_OPTIONS: `--import tsx --import ${counting}`, KELDO_READS_PORT: String(port) },
  });
  await openApplicants(admin.db, COMPANY);
  // A function would note it: until the sign-in says so, the page renews it, and begins all its lists again each time.
  await admin.auth.setCustomUserClaims(COMPANY, { companyUid: COMPANY });
  await growSeafarer(admin.db, SEAFARER);
  for (const [uid, screens] of Object.entries(SCREENS)) {
    const visitor = await browser.newContext({ locale: 'tr-TR' });
    await signIn(visitor, origin, uid);
    for (const { name, path, limit } of screens) {
      const reads = await readsOf(visitor, origin + path, `http://127.0.0.1:${port}`);
      figure(`${name} among ten times as much data, first visit`, reads, 'documents read', limit);
    }
    await visitor.close();
  }
  await close();
}
