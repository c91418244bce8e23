import { chromium } from 'playwright-core';
import { CHROMIUM_FLAGS, findChromium } from '../../build/chromium.mjs';
import { serve } from '../../build/serve.mjs';
import { buildTestPage } from '../support/buildTestPage';
import { freePort } from '../support/freePort';
import { PASSWORD } from '../support/localBackend';
import { addressOf, startWithPeople } from '../support/people';
import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const ROOM = { path: '/chat/adakiyi_boracapa', selector: '[data-message]', count: 5 };

/** With the messages that the device has kept. */
async function measureOpening() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'adakiyi');
  await timeToScreen(visitor, origin, ROOM);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, ROOM));
  figure('chat room with its last messages', median(times), 'ms', 200);
  await close();
}

const MESSAGES = 200;
const PAUSE = 40;

export async function measureMessages() {
  await measureOpening();
  await measureArrival();
}

/** From the press in one browser until the message stands in the room of another. */
async function measureArrival() {
  const port = await freePort();
  const backend = await startWithPeople({}, ['--origin', `http://localhost:${port}`]);
  const server = await serve(await buildTestPage('chatPage'), { port, backend: `127.0.0.1:${backend.port}` });
  const browsers = await Promise.all(
    ['seafarer', 'colleague'].map(async (person) => {
      const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_FLAGS });
      const page = await browser.newPage();
      await page.goto(`http://localhost:${port}`);
      await page.waitForFunction(() => 'chatPage' in globalThis);
      await page.evaluate(
        ([email, password]) => chatPage.enter(email!, password!, 'colleague_seafarer'),
        [addressOf(person), PASSWORD],
      );
      return { browser, page };
    }),
  );
  const [writer, reader] = browsers.map(({ page }) => page);
  const times: number[] = [];
  // The first ones open the connections.
  for (let index = -10; index < MESSAGES; index++) {
    const text = `Mesaj ${index}`;
    const [shown, sent] = await Promise.all([
      reader!.evaluate((wanted) => chatPage.shown(wanted), text),
      writer!.evaluate((written) => chatPage.send(written), text),
    ]);
    if (index >= 0) times.push(shown - sent);
    await writer!.waitForTimeout(PAUSE);
  }
  times.sort((a, b) => a - b);
  figure('message from one room to another, median', median(times), 'ms', 25);
  figure('message from one room to another, 95th percentile', times[Math.floor(MESSAGES * 0.95)]!, 'ms', 40);
  await Promise.all(browsers.map(({ browser }) => browser.close()));
  server.close();
  await backend.stop();
}
