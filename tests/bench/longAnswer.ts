import type { Page } from 'playwright-core';
import { FRAMES, figure } from './figure';

declare global {
  var isAnswered: boolean | undefined;
}

const SLOWER = 4;
const LENGTH = 20_000;
/** As often as the server tells how far an answer has come. */
const PAUSE_MS = 150;
const PIECE = 160;

const PARAGRAPH = `## Belgelerin
Önce **ileri kimyasal tanker** eğitimine bak: beş gün sürüyor ve ocak ayında iki şehirde açılıyor.

- Pasaportun *2029* yılına kadar geçerli
- Sağlık raporun mart ayında bitiyor

| Belge | Süre |
|---|---|
| STCW V/1-1 | 5 gün |

`;
const ANSWER = PARAGRAPH.repeat(Math.ceil(LENGTH / PARAGRAPH.length)).slice(0, LENGTH);

/** Of a hundred frames, so many that the page had no time for until `isAnswered`. */
async function countDropped() {
  let [drawn, dropped, last] = [0, 0, performance.now()];
  while (!globalThis.isAnswered) {
    const now: number = await new Promise(requestAnimationFrame);
    drawn++;
    dropped += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
    last = now;
  }
  return (100 * dropped) / (drawn + dropped);
}

/** `write` shows in the page's open conversation how far an answer has come. */
export async function measureLongAnswer(page: Page, name: string, write: (text: string) => Promise<void>) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const counted = page.evaluate(countDropped);
  for (let length = PIECE; length <= LENGTH; length += PIECE) {
    await write(ANSWER.slice(0, length));
    await page.waitForTimeout(PAUSE_MS);
  }
  await page.evaluate(() => {
    globalThis.isAnswered = true;
  });
  figure(
    `${name}, ${LENGTH} characters, processor ${SLOWER} times slower, dropped`,
    await counted,
    FRAMES,
    1,
  );
}
