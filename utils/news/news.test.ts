/*
 * Checks how news is mixed from local and other outlets, and how pressing a category changes the
 * chosen ones. Items are built from an id whose letter gives the outlet and whose number gives the
 * age, so an expected order reads as a row of ids.
 */
import { expect, it } from 'vitest';
import { mixFurther, mixNewsBySource } from './mixNews';
import { NEWS_CATEGORIES } from './newsCategories';
import { toggleCategory } from './toggleCategory';

const HOUR = 3_600_000;
/**
 * Months count from 0, so this is the first of March.
 */
const NOW = Date.UTC(2026, 2, 1);
/** "L3": a local item, three hours after the day that counts as recent. */
const item = (id: string, ago = 24 + Number(id.slice(1))) => ({
  id,
  source: id.startsWith('L') ? 'Keldo Haber' : 'Elsewhere',
  publishedAt: { seconds: (NOW - ago * HOUR) / 1000 },
});
const rows = (letter: string, count: number) =>
  Array.from({ length: count }, (_, at) => item(`${letter}${at + 1}`));
const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id).join(' ');

// `O0` was published 72 hours ago but fetched 2 hours ago, and the fetch counts. After six local
// and four other items only L7 to L10 are left for the next local turn, so O5 and O6 fill it up.
it('six of ten older items are local, and what came in today stands first', () => {
  const taken = { ...item('O0', 72), fetchedAt: { seconds: (NOW - 2 * HOUR) / 1000 } };
  const news = [...rows('O', 10), taken, ...rows('L', 10)];
  expect(idsOf(mixNewsBySource(news, false, NOW))).toBe(
    'O0 L1 L2 L3 L4 L5 L6 O1 O2 O3 O4 L7 L8 L9 L10 O5 O6 O7 O8 O9 O10',
  );
  expect(idsOf(mixNewsBySource(news, true, NOW))).toBe('L1 L2 L3 L4 L5 L6 L7 L8 L9 L10');
});

// Mixed as a whole, L4 would stand first; as an addition it goes last. Unchanged input returns the
// very same object, while another filter or a shorter list is mixed from scratch.
it('a further page leaves what is on the screen in its place', () => {
  const first = mixFurther(null, rows('O', 3), false);
  const longer = [...first.items, item('L4')];
  const second = mixFurther(first, longer, false);
  expect(idsOf(second.mixed)).toBe('O1 O2 O3 L4');
  expect(mixFurther(second, longer, false)).toBe(second);
  expect(idsOf(mixFurther(second, longer, true).mixed)).toBe('L4');
  expect(idsOf(mixFurther(second, rows('O', 1), false).mixed)).toBe('O1');
});

const ALL = [...NEWS_CATEGORIES];
/**
 * Without "Hepsi" and "Kaza": switching off one category also takes away the entry for all, and
 * switching on the last missing one brings it back.
 */
const BUT_ACCIDENTS = ALL.slice(2);
it.each([
  [ALL, 'Hepsi', []],
  [[], 'Hepsi', ALL],
  [ALL, 'Kaza', BUT_ACCIDENTS],
  [BUT_ACCIDENTS, 'Kaza', ALL],
  [[], 'Teknoloji', ['Teknoloji']],
] as const)('of %j a press on %s leaves %j', (enabled, pressed, left) => {
  expect(toggleCategory(enabled, pressed)).toEqual(left);
});
