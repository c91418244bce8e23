import type { Page } from 'playwright-core';
import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';

const SLOWER = 4;
const PIECES = ['b3', 'f3', 'd1', 'g3', 'c1', 'a1', 'e1', 'h2', 'd3', 'a2'];
/** White's and black's in turn, from the position in the demo data. */
const MOVES = 'a1b1 a8b8 h2h3 g8h8 b1a1 b8a8 g1h2 h8h7 a2a3 d8d7 h2g1 h7h8 a1a2 a8c8 a2a1 c8b8'.split(' ');

/** From the press on a piece until its moves stand in the page, laid out. */
const timeToTargets = (page: Page, square: string) =>
  page.evaluate(async (name) => {
    const start = performance.now();
    document.querySelector<HTMLElement>(`[data-square=${name}]`)!.click();
    await new Promise((drawn) => setTimeout(drawn));
    document.body.getBoundingClientRect();
    const time = performance.now() - start;
    if (!document.querySelector(`[data-square=${name}][aria-pressed=true]`))
      throw new Error(`${name} is not chosen.`);
    return time;
  }, square);

async function timeToOtherBoard(mover: Page, other: Page, move: string) {
  const [from, to] = [move.slice(0, 2), move.slice(2)];
  await mover.locator(`[data-square=${from}]:not([aria-disabled])`).click();
  await mover.locator(`[data-square=${to}]`).click();
  const confirm = await mover.getByRole('button', { name: 'Onayla' }).elementHandle();
  const watched = other.evaluate(
    (name) =>
      new Promise<number>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector(`[data-square=${name}] svg`)) return;
          observer.disconnect();
          document.body.getBoundingClientRect();
          resolve(performance.timeOrigin + performance.now());
        });
        observer.observe(document.body, { subtree: true, childList: true });
      }),
    to,
  );
  const pressed = await mover.evaluate((button) => {
    const time = performance.timeOrigin + performance.now();
    (button as HTMLElement).click();
    return time;
  }, confirm);
  return (await watched) - pressed;
}

export async function measureChessBoard() {
  const { browser, visitor, origin, close } = await openDemoSite();
  const opponent = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'tr-TR' });
  const openGame = async (player: typeof visitor, uid: string) => {
    await signIn(player, origin, uid);
    const page = await player.newPage();
    await page.goto(`${origin}/chess/game/demoMyTurn`);
    await page.locator('[data-square]').first().waitFor();
    return page;
  };
  const white = await openGame(visitor, 'adakiyi');
  // On the first visit the device stores the whole interface.
  await white.evaluate(async () => void (await navigator.serviceWorker.ready));
  const black = await openGame(opponent, 'boracapa');

  const devtools = await visitor.newCDPSession(white);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const taps: number[] = [];
  for (const square of [...PIECES, ...PIECES]) {
    taps.push(await timeToTargets(white, square));
    await white.waitForTimeout(100);
  }
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  figure(`moves of a tapped piece, processor ${SLOWER} times slower`, median(taps), 'ms', 16);

  const there: number[] = [];
  const back: number[] = [];
  for (const [at, move] of MOVES.entries()) {
    const [mover, other, times] = at % 2 === 0 ? [white, black, there] : [black, white, back];
    times.push(await timeToOtherBoard(mover, other, move));
  }
  // The clocks of two pages may be apart: both ways together they are right. The first moves open the connections.
  const time = (median(there.slice(1)) + median(back.slice(1))) / 2;
  figure('move from one board to the other', time, 'ms', 50);
  await close();
}
