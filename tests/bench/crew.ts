import { forgetDocuments, openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';
import { timePerPicture } from './scrolling';

type Site = Awaited<ReturnType<typeof openDemoSite>>;

const PEOPLE = 300;
const RUNS = 5;
const SLOWER = 4;
const COMPANY = 'turkuazpusula';

/** Fills the demo crew up with copies of its people. */
async function fillUp({ db }: Site['admin']) {
  const { docs } = await db.collection('crew').where('companyUid', '==', COMPANY).get();
  const copies = Array.from({ length: PEOPLE - docs.length }, (_, at) => docs[at % docs.length]!.data());
  await Promise.all(copies.map((member, at) => db.doc(`crew/again${at}`).set(member)));
}

/** Runs in each page from its beginning: notes when the whole crew is counted and its first cards are drawn. */
const noteRegister = async (people: number) => {
  let isThere = false;
  while (!isThere) {
    await new Promise((drawn) => requestAnimationFrame(drawn));
    const screen = document.querySelector('main');
    isThere = screen?.querySelector('article') != null && screen.textContent!.includes(String(people));
  }
  document.body.getBoundingClientRect();
  globalThis.registerAt = performance.now();
};

declare global {
  /** Since the page was asked for. */
  var registerAt: number | undefined;
}

async function timeToRegister({ visitor, origin }: Site, isFirst: boolean) {
  const page = await visitor.newPage();
  if (isFirst) await forgetDocuments(page, origin);
  await page.goto(`${origin}/crew`);
  await page.waitForFunction(() => globalThis.registerAt);
  const time = await page.evaluate(() => globalThis.registerAt!);
  await page.waitForTimeout(2000); // the device keeps what has come
  await page.close();
  return time;
}

export async function measureCrew() {
  const site = await openDemoSite();
  const { admin, browser, visitor, origin, close } = site;
  await fillUp(admin);
  await signIn(visitor, origin, COMPANY);
  await visitor.addInitScript(noteRegister, PEOPLE);
  for (const [visit, isFirst, limit] of [
    ['first', true, 1500],
    ['later', false, 800],
  ] as const) {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run++) times.push(await timeToRegister(site, isFirst));
    figure(`register of ${PEOPLE} people, ${visit} visit`, median(times), 'ms', limit);
  }

  const page = await visitor.newPage();
  await page.goto(`${origin}/crew`);
  const more = page.getByRole('button', { name: /^Daha Fazla Personel/ });
  await more.waitFor();
  while (await more.isVisible()) await more.click();
  const shown = await page.getByRole('article').count();
  await page.evaluate(() => document.querySelector('[data-list]')!.scrollTo(0, 0));

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const slow = `processor ${SLOWER} times slower`;
  const picture = await timePerPicture(browser, devtools);
  figure(`scrolling a register of ${shown} people, ${slow}, 95 of 100 pictures within`, picture, 'ms', 20);
  await close();
}
