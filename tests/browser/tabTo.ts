import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';

export const hasFocus = async (page: Page, control: Locator) =>
  (await control.and(page.locator(':focus')).count()) > 0;

/** Presses the key until the control has the focus. */
export async function tabTo(page: Page, control: Locator, atMost: number, key = 'Tab') {
  for (let presses = 0; presses < atMost; presses++) {
    await page.keyboard.press(key);
    if (await hasFocus(page, control)) return;
  }
  expect.fail(`${control} is more than ${atMost} presses away`);
}
