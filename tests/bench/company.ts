import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const COMPANY = 'turkuazpusula';

/** Milliseconds from the page's beginning until a command can be typed and the fleet is counted. */
const timeToDashboard = async () => {
  const isUsable = () =>
    document.querySelector('main textarea:enabled') &&
    /\d/.test(document.querySelector('header')?.textContent ?? '');
  while (!isUsable()) await new Promise((drawn) => requestAnimationFrame(drawn));
  document.body.getBoundingClientRect();
  return performance.now();
};

export async function measureCompany() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, COMPANY);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await visitor.newPage();
    await page.goto(`${origin}/(company)`, { waitUntil: 'commit' });
    times.push(await page.evaluate(timeToDashboard));
    await page.waitForTimeout(2000);
    await page.close();
  }
  figure("company's dashboard with the fleet's figures", median(times), 'ms', 500);
  await close();
}
