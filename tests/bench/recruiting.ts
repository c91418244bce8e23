import type { Locator } from 'playwright-core';
import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';
import { timeToLetter } from './timeToLetter';

type Site = Awaited<ReturnType<typeof openDemoSite>>;

const RUNS = 7;
const COMPANY = 'turkuazpusula';
const POSTS = 12;
const LIST = {
  path: '/company-jobs',
  selector: 'article h2',
  count: POSTS,
  from: '/(company)/company-chats',
};

export async function measureRecruiting() {
  const site = await openDemoSite();
  const { visitor, origin, close } = site;
  await signIn(visitor, origin, COMPANY);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, LIST));
  figure(`company's list of ${POSTS} posts`, median(times), 'ms', 300);
  await measureApplicants(site);
  await measureTalentSearch(site);
  await close();
}

async function measureApplicants({ admin, visitor, origin }: Site) {
  const count = await haveAllApplyToOnePost(admin.db);
  const opened: number[] = [];
  const moved: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.setViewportSize({ width: 1440, height: 900 });
    await page.goto(`${origin}/company-jobs`);
    await page.waitForTimeout(6000); // the window's code is there from now on
    const card = page.locator('article', { hasText: POPULAR });
    opened.push(await timeAfterPress(card.getByRole('button', { name: /^Başvurular/ }), '[data-row-stop]'));
    await page.getByRole('tab', { name: 'Pipeline' }).click();
    const next = page.locator('[data-card] [data-step="1"]').first();
    moved.push(await timeAfterPress(next, 'section > [aria-live]:not(:empty)'));
    await page.close();
  }
  figure(`${count} applicants of one post`, median(opened), 'ms', 300);
  figure(`one of ${count} applicants to the next column`, median(moved), 'ms', 100);
}

const POPULAR = 'Herkesin Başvurduğu İlan';

/** As many as the demo company has in all. */
async function haveAllApplyToOnePost(db: Site['admin']['db']) {
  const { docs } = await db.collection('applications').where('companyUid', '==', COMPANY).get();
  const [post] = (await db.collection('jobs').where('companyUid', '==', COMPANY).get()).docs;
  await post!.ref.update({ title: POPULAR });
  await Promise.all(docs.map(({ ref }) => ref.update({ jobId: post!.id })));
  return new Set(docs.map((found) => found.get('candidateUid'))).size;
}

/** Milliseconds from a press until something that `selector` finds is laid out. */
const timeAfterPress = (button: Locator, selector: string) =>
  button.evaluate(async (element, selector) => {
    const start = performance.now();
    (element as HTMLElement).click();
    while (!document.querySelector(selector)) await new Promise((drawn) => requestAnimationFrame(drawn));
    document.body.getBoundingClientRect();
    return performance.now() - start;
  }, selector);

const SLOWER = 4;

async function measureTalentSearch({ visitor, origin }: Site) {
  const page = await visitor.newPage();
  await page.goto(`${origin}/talent-pool?rank=2.%20Kaptan%20(Chief%20Officer)`);
  await page.getByRole('button', { name: 'Profil' }).first().waitFor();
  await page.waitForTimeout(6000); // what is fetched ahead has come
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const letter = await timeToLetter(page.getByRole('searchbox'), 'mühendis');
  figure(`typing in the talent search, processor ${SLOWER} times slower, slowest letter`, letter, 'ms', 100);
  await page.close();
}
