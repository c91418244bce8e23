import type { Page } from 'playwright-core';
import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';
import { measureLongAnswer } from './longAnswer';

declare global {
  var signAfter: number | undefined;
}

const COMPANY = 'turkuazpusula';
const COMMAND = 'Kaptanlar nerede?';
const RUNS = 9;
/** So long at least an answer is awaited. */
const SEEN_MS = 500;
const TOO_LONG = 5000;

/** Notes the time from the Enter key until the command and a sign of work stand in the page. */
async function noteSign(field: Element, [command, tooLong]: readonly [string, number]) {
  await new Promise((press) => field.addEventListener('keydown', press, { capture: true, once: true }));
  const start = performance.now();
  while (
    performance.now() - start < tooLong &&
    ![command, 'Düşünüyor…'].every((text) =>
      document.querySelector('section[aria-label="Keldo Asistan"]')?.textContent.includes(text),
    )
  )
    await new Promise(requestAnimationFrame);
  globalThis.signAfter = performance.now() - start;
}

async function timeToSign(page: Page) {
  const field = page.getByRole('textbox', { name: "Keldo AI'ye komut ver..." });
  await field.fill(COMMAND);
  void field.evaluate(noteSign, [COMMAND, TOO_LONG] as const);
  await page.waitForTimeout(200); // it has to listen before the press
  await field.press('Enter');
  await page.waitForFunction(() => globalThis.signAfter);
  return page.evaluate(() => {
    const time = globalThis.signAfter!;
    globalThis.signAfter = undefined;
    return time;
  });
}

export async function measureStaffAssistant() {
  const { admin, visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, COMPANY);
  const page = await visitor.newPage();
  // The bench answers in the server's place, and only the last question.
  let isAnswering = false;
  let messageId = '';
  await page.route('**/askKeldoAssistant', async (route) => {
    if (!isAnswering) {
      await page.waitForTimeout(SEEN_MS);
      return route.abort();
    }
    messageId ||= route.request().postDataJSON()?.data.streamId.messageId;
  });
  await page.goto(`${origin}/(company)`);
  await page.waitForTimeout(3000);

  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    times.push(await timeToSign(page));
    await page.getByRole('button', { name: 'Yeni Sohbet' }).press('Enter');
  }
  figure('a command and a sign of work', median(times), 'ms', 100);

  isAnswering = true;
  const isAsked = page.waitForRequest('**/askKeldoAssistant');
  await timeToSign(page);
  await isAsked;
  await page.waitForTimeout(500);
  const node = admin.rtdb.ref(`chat_streams/${COMPANY}/keldo/${messageId}`);
  await measureLongAnswer(page, 'an answer of the staff assistant', (text) =>
    node.set({ status: 'streaming', text }),
  );
  await close();
}
