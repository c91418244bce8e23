import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { buildTestPage } from '../support/buildTestPage';
import { site } from './open';

const open = site(async () => ({ root: await buildTestPage('threadPage') }));
const WHEEL = 170;

async function openThread() {
  const { page, problems } = await open('/', { hour: 'now' });
  const thread = page.getByRole('region', { name: 'Uzun sohbet' });
  await thread.getByText('2999.').waitFor();
  await thread.hover();
  const toEnd = () => thread.evaluate((list) => list.scrollHeight - list.clientHeight - list.scrollTop);
  return { page, problems, thread, toEnd };
}

/** From one painted picture to the next: how far the lowest message in view has moved on the screen. */
const watchMoves = (page: Page) =>
  page.evaluate(() => {
    const list = document.querySelector('section')!;
    const view = list.getBoundingClientRect();
    const look = () =>
      [...list.querySelectorAll('li p:last-of-type')]
        .map((text) => ({ id: text.textContent, ...text.getBoundingClientRect().toJSON() }))
        .filter(({ bottom, top }) => bottom > view.top && top < view.bottom);
    const moves: number[] = [];
    let before = look();
    const next = () => {
      const now = look();
      const shared = now.findLast(({ id }) => before.some((one) => one.id === id));
      const move = shared && shared.bottom - before.find(({ id }) => id === shared.id)!.bottom;
      // At the oldest message the wheel has no way left.
      if (move !== 0 && list.scrollTop > 0) moves.push(Math.round(move ?? Number.NaN));
      before = now;
      requestAnimationFrame(() => painted.port2.postMessage(null));
    };
    const painted = new MessageChannel();
    painted.port1.onmessage = next;
    next();
    Object.assign(globalThis, { moves });
  });
const movesOf = (page: Page) => page.evaluate(() => (globalThis as unknown as { moves: number[] }).moves);

/** Older messages are asked for near the oldest one: until they have come, it may stop the wheel half way. */
const hasWay = (list: Element) =>
  new Promise<boolean>((resolve) =>
    requestAnimationFrame(() => resolve(list.scrollTop >= list.clientHeight * 0.3)),
  );

test('scrolling back through a long conversation moves its messages by the way of the wheel only', async () => {
  const { page, problems, thread, toEnd } = await openThread();
  expect(await toEnd()).toBe(0);
  await watchMoves(page);
  const oldest = async () => Number.parseInt((await thread.locator('li p').last().textContent())!, 10);
  while ((await oldest()) > 2850) {
    await expect.poll(() => thread.evaluate(hasWay)).toBe(true);
    await page.mouse.wheel(0, -WHEEL);
  }
  const moves = await movesOf(page);
  expect(moves.length).toBeGreaterThan(50);
  expect(moves.filter((move) => move < 0 || move % WHEEL !== 0)).toEqual([]);
  expect(problems).toEqual([]);
});

test('a message that comes while one reads older ones moves nothing, and is counted', async () => {
  const { page, toEnd } = await openThread();
  for (let turn = 0; turn < 10; turn++) await page.mouse.wheel(0, -WHEEL);
  await expect.poll(toEnd).toBeGreaterThan(9 * WHEEL);
  await page.waitForTimeout(300); // the rows above have been measured
  await watchMoves(page);
  const receive = page.getByRole('button', { name: 'Yeni mesaj', exact: true });
  await receive.click();
  await receive.click();
  const toNewest = page.getByRole('button', { name: 'En yeni mesaja git, 2 yeni' });
  await toNewest.waitFor();
  expect(await movesOf(page)).toEqual([]);

  await toNewest.click();
  await expect.poll(toEnd).toBe(0);
  await receive.click();
  await page.getByText('3002.').waitFor();
  await expect.poll(toEnd).toBe(0);
  expect(await page.getByRole('button', { name: /En yeni/ }).count()).toBe(0);
});
