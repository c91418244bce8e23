import { chromium, type Page } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { buildTestPage } from '../support/buildTestPage';
import { figure, median } from './figure';

const RUNS = 15;
const SLOWER = 4;

/** From its arrival until it stands in the page, laid out. */
const timeToMessage = (page: Page) =>
  page.getByRole('button', { name: 'Yeni mesaj' }).evaluate(async (button) => {
    const start = performance.now();
    (button as HTMLElement).click();
    await new Promise((drawn) => setTimeout(drawn));
    document.body.getBoundingClientRect();
    return performance.now() - start;
  });

export async function measureConversation() {
  const server = await serve(await buildTestPage('threadPage'));
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`http://localhost:${server.port}/?loaded=3000`);
  await page.getByText('2999.').waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    times.push(await timeToMessage(page));
    await page.waitForTimeout(500); // the thread goes to its end
  }
  figure(`new message among 3,000, processor ${SLOWER} times slower`, median(times), 'ms', 25);
  await browser.close();
  server.close();
}
