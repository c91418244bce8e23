import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import type { AdminServices } from '../../operator/connect';
import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';
import { measureLongAnswer } from './longAnswer';

declare global {
  var firstWord: { arrived: number; drawn: number };
}

const SEAFARER = 'adakiyi';
const QUESTION = 'Uzun uzun anlatır mısın?';
const FIRST_WORD = 'İlksöz';
/** Stands in the tab's own code. */
const WELCOME = 'Denizcilik kariyerinin pusulası';
/** By then a page has fetched ahead what it wants to have at hand. */
const IDLE_MS = 8000;
const RUNS = 7;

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
  // A phone has no pointer beneath which the rows move.
  await page.getByRole('button', { name: 'Sohbet geçmişi' }).press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: title, exact: true }).press('Enter');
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

  // What all the pages before have left behind would be cleared away in the middle of the answer.
  await page.close();
  const reader = await visitor.newPage();
  await reader.goto(`${origin}/career`);
  const write = await openAnswer(admin, reader, 'long');
  await measureLongAnswer(reader, 'an answer of the mentor', write);
  await close();
}
