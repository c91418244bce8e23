import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import type { AdminServices } from '../../operator/connect';
import { openDemoSite, signIn } from './demoSite';
import { FRAMES, figure, median } from './figure';

declare global {
  var firstWord: { arrived: number; drawn: number };
  var isAnswered: boolean | undefined;
}

const SEAFARER = 'adakiyi';
const QUESTION = 'Uzun uzun anlatır mısın?';
const FIRST_WORD = 'İlksöz';
/** Stands in the tab's own code. */
const WELCOME = 'Denizcilik kariyerinin pusulası';
/** By then a page has fetched ahead what it wants to have at hand. */
const IDLE_MS = 8000;
const RUNS = 7;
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

/** An answer that the bench writes in the server's place, shown in its conversation. */
async function openAnswer({ db, rtdb }: AdminServices, page: Page, id: string) {
  const session = db.doc(`users/${SEAFARER}/chat_sessions/${id}`);
  const now = Date.now();
  const title = `${QUESTION} ${id}`;
  await session.set({
    title,
    createdAt: Timestamp.fromMillis(now),
    lastUpdatedAt: Timestamp.fromMillis(now),
  });
  await session
    .collection('messages')
    .doc('question')
    .set({ text: QUESTION, sender: 'user', createdAt: Timestamp.fromMillis(now) });
  await session
    .collection('messages')
    .doc('answer')
    .set({
      ...{ text: '', sender: 'ai', isStreaming: true, requestStartTimeMs: now },
      createdAt: Timestamp.fromMillis(now + 1),
    });
  await page.getByRole('button', { name: 'Sohbet geçmişi' }).click();
  await page.getByRole('dialog').getByRole('button', { name: title, exact: true }).click();
  await page.getByText(QUESTION, { exact: true }).waitFor();
  await page.waitForTimeout(500);
  const node = rtdb.ref(`chat_streams/${SEAFARER}/${id}/answer`);
  return (text: string) => node.set({ status: 'streaming', text });
}

/** Notes when the first word comes over the line, and with which frame it stands in the page. */
function watchFirstWord(word: string) {
  const times = { arrived: 0, drawn: 0 };
  globalThis.firstWord = times;
  globalThis.WebSocket = new Proxy(WebSocket, {
    construct(Plain, given: ConstructorParameters<typeof WebSocket>) {
      const socket = new Plain(...given);
      socket.addEventListener('message', async ({ data }) => {
        if (times.arrived || !String(data).includes(word)) return;
        times.arrived = performance.now();
        do times.drawn = await new Promise(requestAnimationFrame);
        while (!document.body.textContent.includes(word));
      });
      return socket;
    },
  });
}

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

/** How many of the scripts that a page has fetched hold this text. */
const countScriptsWith = (page: Page, text: string) =>
  page.evaluate(async (wanted) => {
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const codes = await Promise.all(scripts.map(async ({ name }) => (await fetch(name)).text()));
    return codes.filter((code) => code.includes(wanted)).length;
  }, text);

export async function measureCareer() {
  const { admin, visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, SEAFARER);
  await visitor.addInitScript(watchFirstWord, FIRST_WORD);
  const page = await visitor.newPage();

  await page.goto(`${origin}/(app)`);
  await page.waitForTimeout(IDLE_MS);
  const early = await countScriptsWith(page, WELCOME);
  figure("the career tab's scripts before it is opened", early, 'files', 0);

  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await page.goto(`${origin}/career`);
    const write = await openAnswer(admin, page, `word${run}`);
    await write(FIRST_WORD);
    await page.getByText(FIRST_WORD).waitFor();
    await page.waitForTimeout(100);
    times.push(await page.evaluate(() => globalThis.firstWord.drawn - globalThis.firstWord.arrived));
  }
  figure("an answer's first word, from its arrival to the screen", median(times), 'ms', 17);

  await page.goto(`${origin}/career`);
  const write = await openAnswer(admin, page, 'long');
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const counted = page.evaluate(countDropped);
  for (let length = PIECE; length <= LENGTH; length += PIECE) {
    await write(ANSWER.slice(0, length));
    await page.waitForTimeout(PAUSE_MS);
  }
  await page.evaluate(() => {
    globalThis.isAnswered = true;
  });
  const slow = `processor ${SLOWER} times slower`;
  figure(`an answer of ${LENGTH} characters, ${slow}, dropped`, await counted, FRAMES, 1);
  await close();
}
