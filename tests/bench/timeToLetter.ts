import type { Locator } from 'playwright-core';

/** From a key to the next picture: the slowest of a word. */
export async function timeToLetter(field: Locator, word: string) {
  const page = field.page();
  await page.evaluate(() => {
    const times: number[] = [0];
    Object.assign(globalThis, { times });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) times.push(duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  await field.pressSequentially(word, { delay: 120 });
  await page.waitForTimeout(500);
  return page.evaluate(() => Math.max(...(globalThis as unknown as { times: number[] }).times));
}
