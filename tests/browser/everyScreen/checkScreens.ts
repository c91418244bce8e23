import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';
import { beforeAll, describe, expect, test } from 'vitest';
import { siteWithBackend } from '../backend';
import { cutTexts } from '../cutTexts';
import { paleTexts } from '../paleTexts';
import { SCREENS, type Screen, type Visitor } from './screens';

const AXE = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
const SIZES = { phone: { width: 390, height: 1800 }, desktop: { width: 1440, height: 1200 } };

const isQuiet = () =>
  ![...document.querySelectorAll('[aria-busy=true], .shimmer, [role=status] .animate-spin')].some((one) => {
    const { top, bottom } = one.getBoundingClientRect();
    return one.checkVisibility() && bottom > 0 && top < innerHeight;
  });

/** After a press or a visit: what it asks for has begun to load, and has come. */
async function settle(page: Page) {
  await page.waitForTimeout(200);
  await page.waitForFunction(isQuiet);
}

/** What still moved while it was measured is measured again. */
async function lasting(measure: () => Promise<string[]>) {
  const found = await measure();
  if (!found.length) return found;
  await new Promise((later) => setTimeout(later, 1000));
  return measure();
}

const setDark = (isDark: boolean) => {
  document.documentElement.classList.toggle('dark', isDark);
  dispatchEvent(new CustomEvent('keldo-colorscheme-change'));
};

/** What the rules of WCAG 2.2 AA say of the page. Contrast has a check of its own, and "99+" is no part of a name. */
async function violations(page: Page) {
  await page.evaluate(AXE);
  return page.evaluate(async () => {
    const { axe } = globalThis as unknown as { axe: typeof import('axe-core') };
    const { violations } = await axe.run({
      resultTypes: ['violations'],
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
      rules: {
        'target-size': { enabled: true },
        'color-contrast': { enabled: false },
        'label-content-name-mismatch': { enabled: false },
      },
    });
    return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  });
}

async function check(page: Page, { path, press = [] }: Screen) {
  await page.setViewportSize(SIZES.phone);
  await page.goto(new URL(path, page.url()).href);
  await settle(page);
  for (const name of press) {
    const controls = (['button', 'tab', 'combobox', 'checkbox', 'switch'] as const).map((role) =>
      page.getByRole(role, { name }),
    );
    await controls
      .reduce((all, one) => all.or(one))
      .first()
      .click();
    await settle(page);
  }

  const faults: string[] = [];
  const report = (where: string, found: readonly string[]) =>
    faults.push(...found.map((one) => `${where}: ${one}`));

  const devtools = await page.context().newCDPSession(page);
  const setTextSize = (standard: number) => devtools.send('Page.setFontSizes', { fontSizes: { standard } });
  await setTextSize(32);
  report('cut in text of twice the size', await lasting(() => page.evaluate(cutTexts)));
  await setTextSize(16);

  for (const [size, view] of Object.entries(SIZES)) {
    await page.setViewportSize(view);
    await page.waitForFunction(isQuiet);
    report(size, await violations(page));
    for (const scheme of ['dark', 'light']) {
      await page.evaluate(setDark, scheme === 'dark');
      report(`too pale, ${size}, ${scheme}`, await lasting(() => paleTexts(page)));
    }
  }
  expect(faults).toEqual([]);
}

/** All screens of these visitors, each one's in turn on one page. */
export function checkScreens(visitors: readonly Visitor[]) {
  const { open, enter, seed } = siteWithBackend();
  beforeAll(seed);
  describe.each(visitors)('%s', (as) => {
    let page: Page;
    beforeAll(async () => {
      const visit =
        as === 'guest' ? open('/yardim') : enter(`${as}@keldo.example`, '/yardim', { password: 'Keldo2026' });
      ({ page } = await visit);
    });
    const screens = SCREENS.filter((screen) => (screen.as ?? 'guest') === as);
    test.each(screens.map((screen) => [[screen.path, ...(screen.press ?? [])].join(' › '), screen] as const))(
      '%s',
      (_, screen) => check(page, screen),
    );
  });
}
