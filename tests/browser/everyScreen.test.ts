import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { backAgain, siteWithBackend } from './backend';
import { cutTexts } from './cutTexts';
import { paleTexts } from './paleTexts';
import { HOMES, SCREENS, type Screen } from './screens';

const AXE = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
const SIZES = { phone: { width: 390, height: 1800 }, desktop: { width: 1440, height: 1200 } };

const { open, seed } = siteWithBackend();
beforeAll(seed);

/** One page for each account, where its screens are opened in turn. */
const pages = new Map<Screen['as'], Promise<Page>>();

async function enter(as: Screen['as']) {
  const { page } = await open('/login', { stored: backAgain(as ?? '') });
  if (!as) return page;
  await page.getByLabel('login_email_input').fill(`${as}@keldo.example`);
  await page.getByLabel('login_password_input').fill('Keldo2026');
  await page.getByLabel('login_password_input').press('Enter');
  await page.waitForURL(`**${HOMES[as]}`);
  return page;
}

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

const nameOf = ({ as, path, press = [] }: Screen) => [as ?? 'guest', path, ...press].join(' › ');

test.each(SCREENS.map((screen) => [nameOf(screen), screen] as const))('%s', async (_, screen) => {
  const { as, path, press = [] } = screen;
  if (!pages.has(as)) pages.set(as, enter(as));
  const page = await pages.get(as)!;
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
});
