import { Timestamp } from 'firebase-admin/firestore';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { siteWithBackend } from './backend';

const { openAs, admin } = siteWithBackend();

const SMALL_PHONE = { view: { width: 375, height: 553 } };

type Player = Awaited<ReturnType<typeof openAs>>;
let [ada, bora]: Player[] = [];
beforeAll(async () => {
  ada = await openAs({ name: 'Ada Pusula' }, '/jobs', SMALL_PHONE);
  bora = await openAs({ name: 'Bora Sekstant' }, '/jobs', SMALL_PHONE);
});

const see = (text: string | RegExp, ...players: Player[]) =>
  Promise.all(players.map(({ page }) => page.getByText(text).first().waitFor()));
const press = ({ page }: Player, name: string) => page.getByRole('button', { name, exact: true }).click();

/** A press scrolls to its button by itself; people lose on time meanwhile. */
async function pressInView({ page }: Player, name: string) {
  const button = page.getByRole('button', { name, exact: true });
  const { y, height } = (await button.boundingBox())!;
  expect([name, y >= 0 && y + height <= page.viewportSize()!.height]).toEqual([name, true]);
  await button.click();
}

async function move(player: Player, from: string, to: string) {
  const { page } = player;
  const board = page.getByRole('group', { name: 'Satranç tahtası' });
  await board.locator(`[data-square=${from}]:not([aria-disabled])`).click();
  await board.locator(`[data-square=${to}]`).click();
  await pressInView(player, 'Onayla');
}

async function drag(player: Player, from: string, to: string) {
  const { page } = player;
  const middleOf = async (square: string) => {
    const { x, y, width, height } = (await page.locator(square).boundingBox())!;
    return [x + width / 2, y + height / 2] as const;
  };
  const start = `[data-square=${from}]:not([aria-disabled])`;
  await page.locator(start).waitFor();
  await page.mouse.move(...(await middleOf(start)));
  await page.mouse.down();
  await page.mouse.move(...(await middleOf(`[data-square=${to}]`)), { steps: 4 });
  await page.mouse.up();
  await pressInView(player, 'Onayla');
}

const gameIdOn = (page: Page) => new URL(page.url()).pathname.split('/').at(-1)!;
const stored = (id: string) => admin().db.doc(`games/${id}`);

/** After an invitation by `host`: both at the board, white first. */
async function sitDown(host: Player, guest: Player): Promise<[white: Player, black: Player]> {
  await see('Davet yanıtı bekleniyor', host);
  await guest.page.goto(host.page.url());
  await pressInView(guest, 'Kabul Et');
  await see(/Sıra sende!|düşünüyor…/, host, guest);
  const game = await stored(gameIdOn(host.page)).get();
  return game.get('white.uid') === host.uid ? [host, guest] : [guest, host];
}

test('from the invitation to mate, a rematch and an agreed draw, on both screens alike', async () => {
  await ada!.page.goto(new URL('/chess/new-challenge', ada!.page.url()).href);
  await ada!.page.getByRole('searchbox').fill('sekstant');
  await press(ada!, 'Bora Sekstant');
  await press(ada!, 'Bora Sekstant adlı oyuncuya meydan oku');
  const [white, black] = await sitDown(ada!, bora!);
  await move(white, 'f2', 'f3');
  await move(black, 'e7', 'e5');
  await drag(white, 'g2', 'g4');
  await move(black, 'd8', 'h4');
  await see('Kazandın! · Şah mat · 0-1', black);
  await see('Kaybettin · Şah mat · 0-1', white);

  const finished = white.page.url();
  // Both want it, and neither waits for the other.
  await Promise.all([white, black].map((player) => pressInView(player, 'Rövanş Oyna')));
  await Promise.all([white, black].map((player) => press(player, 'Daveti Gönder')));
  await Promise.all([white, black].map(({ page }) => page.waitForURL((url) => url.href !== finished)));
  await see(/Sıra sende!|düşünüyor…/, white, black);
  expect(white.page.url()).toBe(black.page.url());
  const [offering, answering] = [white, black];
  offering.page.once('dialog', (dialog) => dialog.accept());
  await press(offering, 'Beraberlik');
  await see('Teklif gönderildi', offering);
  await pressInView(answering, 'Kabul');
  await see('Beraberlik · Anlaşmalı beraberlik · 1/2-1/2', offering, answering);
  // Of two invitations sent at the same moment one is refused, and its sender accepts the other: the console tells.
  const problems = [...ada!.problems, ...bora!.problems].filter((problem) => !problem.includes('403'));
  expect(problems).toEqual([]);
});

/** A game between the two in which ada plays white. */
async function startGame(id: string) {
  const cardOf = ({ uid }: Player, name: string) => ({
    ...{ uid, name, photoURL: null, rank: null, vessel: null, companyUid: null, rating: 1200 },
  });
  const now = Timestamp.now();
  await stored(id).set({
    ...{ type: 'casual', tournamentId: null, roundNumber: null, status: 'active', createdBy: bora!.uid },
    ...{ players: [ada!.uid, bora!.uid], white: cardOf(ada!, 'Ada'), black: cardOf(bora!, 'Bora') },
    ...{
      fen: 'rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1',
      turn: 'w',
      moves: [],
      moveCount: 0,
    },
    ...{ lastMoveAt: now, lastMoveSan: null, moveTimeLimitHours: 1, moveDeadline: now },
    ...{ drawOffer: null, result: null, resultReason: null, winnerUid: null },
    ...{ createdAt: now, updatedAt: now, finishedAt: null },
  });
  await Promise.all(
    [ada!, bora!].map(({ page }) => page.goto(new URL(`/chess/game/${id}`, page.url()).href)),
  );
  await see('Sıra sende!', ada!);
  await see('Ada düşünüyor…', bora!);
}

test('who gives up loses on both screens, and an onlooker sees who has won', async () => {
  await startGame('resigned');
  const watcher = await openAs({ name: 'Can Dürbün' }, '/chess/game/resigned');
  await see('İZLİYORSUN', watcher);
  await see('Sıra: Ada', watcher);
  await ada!.page.getByText('izleyici').waitFor({ state: 'attached' });
  ada!.page.once('dialog', (dialog) => dialog.accept());
  await press(ada!, 'Terk Et');
  await see('Kaybettin · Terk · 0-1', ada!);
  await see('Kazandın! · Terk · 0-1', bora!);
  await see('Kazanan: Bora · Terk · 0-1', watcher);
  await watcher.page.context().close();
});

/** From now on ada has five seconds for her move, as a player's screen shows. */
async function hurry(id: string, watching: Player) {
  await stored(id).update({ moveTimeLimitHours: 5 / 3600, lastMoveAt: Timestamp.now() });
  await see(/^0:0\d$|^süre doldu$/, watching);
}

test('who lets the time pass loses to the one who waits', async () => {
  await startGame('late');
  await hurry('late', bora!);
  await see('Kazandın! · Süre aşımı · 0-1', bora!);
  await see('Kaybettin · Süre aşımı · 0-1', ada!);
});

const PAST_THE_CLAIM = 9000;

/** The player still sees five seconds; the backend, which ends games by its own clock every minute, knows of an hour. */
async function cutOff({ page }: Player, id: string) {
  await page.context().setOffline(true);
  await stored(id).update({ moveTimeLimitHours: 1 });
}

test('a lost connection wins no game, neither for who has moved nor for who waits', async () => {
  await startGame('movedOffline');
  await bora!.page.goto(new URL('/jobs', bora!.page.url()).href); // nobody there to claim the time
  await hurry('movedOffline', ada!);
  await cutOff(ada!, 'movedOffline');
  await move(ada!, 'e2', 'e4');
  await see('Hamle kaydedildi — bağlantı gelince gönderilecek', ada!);
  await ada!.page.waitForTimeout(PAST_THE_CLAIM);
  await see('Bora düşünüyor…', ada!);
  await ada!.page.context().setOffline(false);
  await expect.poll(async () => (await stored('movedOffline').get()).get('moveCount')).toBe(1);
  expect((await stored('movedOffline').get()).get('status')).toBe('active');

  await startGame('waitedOffline');
  await hurry('waitedOffline', bora!);
  await cutOff(bora!, 'waitedOffline');
  await move(ada!, 'e2', 'e4');
  await see('Bora düşünüyor…', ada!);
  await bora!.page.waitForTimeout(PAST_THE_CLAIM);
  await see('Ada düşünüyor…', bora!);
  await bora!.page.context().setOffline(false);
  await see('Sıra sende!', bora!);
  expect((await stored('waitedOffline').get()).get('status')).toBe('active');
}, 90_000);
