import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const COMPANY = 'turkuazpusula';

declare global {
  /** Since the page was asked for. */
  var dashboardAt: number | undefined;
}

/** Runs in each page from its beginning: notes when a command can be typed and the fleet is counted. */
const noteDashboard = async () => {
  let isUsable = false;
  while (!isUsable) {
    await new Promise((drawn) => requestAnimationFrame(drawn));
    const figures = document.querySelector('main header')?.textContent ?? '';
    isUsable = /\d/.test(figures) && document.querySelector('main textarea:enabled') !== null;
  }
  document.body.getBoundingClientRect();
  globalThis.dashboardAt = performance.now();
};

export async function measureCompany() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, COMPANY);
  await visitor.addInitScript(noteDashboard);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.goto(`${origin}/(company)`);
    await page.waitForFunction(() => globalThis.dashboardAt);
    times.push(await page.evaluate(() => globalThis.dashboardAt!));
    await page.waitForTimeout(2000);
    await page.close();
  }
  figure("company's dashboard with the fleet's figures", median(times), 'ms', 500);
  await close();
}
