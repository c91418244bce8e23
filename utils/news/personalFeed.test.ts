/*
 * Checks the personal feed from the inside out: how well tags fit a rank, what one item scores,
 * then which items a reader gets and in what order. The score table uses a reader without rank
 * keywords or categories, so age, views and reading history show separately. Times are counted
 * back from one fixed moment that is passed in, which keeps the results independent of the clock.
 */
import { expect, it } from 'vitest';
import { personalFeed } from './personalFeed';
import { getPositionMatchScore } from './positionKeywords';
import { scoreNews } from './scoreNews';

const HOUR = 3_600_000;
const NOW = Date.UTC(2026, 2, 1);
const ANYBODY = { position: '', enabledCategories: ['Hepsi'], showLocalSourcesOnly: false };
const ago = (hours: number) => ({ seconds: (NOW - hours * HOUR) / 1000 });

// The divisor is the number of the rank's keywords, not of the tags. "port state control" fits by
// containing "port", which makes 3 of 8, and four equal tags against Fitter's three keywords make
// 4 / 3. A rank without keywords gets 0.
it.each([
  ['Kaptan (Master)', ['Navigation', 'STCW', 'port state control'], 3 / 8],
  ['2.Kaptan (Chief Officer)', ['cargo'], 1 / 6],
  ['2. Kaptan (Chief Officer)', ['cargo'], 1 / 6],
  ['Güverte Stajyeri (Deck Cadet)', ['training'], 1 / 3],
  ['Fitter', ['engine', 'engine', 'engine', 'engine'], 4 / 3],
  ['Yat Kaptanı (Yacht Master)', ['navigation'], 0],
])('for %s the tags %j count %d', (rank, tags, score) => {
  expect(getPositionMatchScore(tags, rank)).toBeCloseTo(score);
});

const NOBODY = { position: 'Yat Kaptanı (Yacht Master)', enabledCategories: [] };
const READ = new Map([
  ['navigation', 2],
  ['safety', 1],
]);
// Views do not count in proportion: 9 of 99 gives 0.5, which is log(10) / log(100). The 0.6325 is
// the cosine between the item's two tags and the tags read: 2 / (√2 · √5), as only "navigation" is
// shared.
it.each([
  ['published a day ago', { publishedAt: ago(24) }, 0.25 * 0.5],
  ['nine days old', { publishedAt: ago(216) }, 0.25 * 0.1],
  ['of tomorrow', { publishedAt: ago(-24) }, 0.25],
  ['without a time', {}, 0.25 * 0.5],
  ['seen by nine of 99', { publishedAt: ago(216), viewCount: 9 }, 0.025 + 0.1 * 0.5],
  ['like what was read', { publishedAt: ago(216), tags: ['Navigation', 'engine'] }, 0.025 + 0.1 * 0.6325],
])('an item %s', (_, fields, score) => {
  expect(scoreNews({ id: 'a', ...fields }, NOBODY, READ, 99, NOW)).toBeCloseTo(score, 4);
});

/** "L3" is local; the later, the older. */
const item = (id: string) => ({
  id,
  source: id.startsWith('L') ? 'Keldo Haber' : 'Elsewhere',
  publishedAt: ago(Number(id.slice(1))),
});
const rows = (letter: string, count: number) =>
  Array.from({ length: count }, (_, at) => item(`${letter}${at + 1}`));
const idsOf = (feed: readonly { id: string }[]) => feed.map(({ id }) => id).join(' ');

// L1 was read to its end and is left out; L2 was only opened and stays. The second local turn has
// five items left, so O5 fills it, and the feed stops at 20.
it('most of the room is for local outlets, and what was read to its end is not there', () => {
  const news = [...rows('O', 12), ...rows('L', 12)];
  const visits = [{ id: 'L1', completed: true }, { id: 'L2' }];
  expect(idsOf(personalFeed(news, visits, ANYBODY, NOW))).toBe(
    'L2 L3 L4 L5 L6 L7 O1 O2 O3 O4 L8 L9 L10 L11 L12 O5 O6 O7 O8 O9',
  );
});

// The four local items are topped up with six others in list order at a fixed score. A single
// visit is enough to end the topping up.
it('who has read nothing yet gets ten items, also of outlets that were not asked for', () => {
  const news = [...rows('O', 12), ...rows('L', 4)];
  const localOnly = { ...ANYBODY, showLocalSourcesOnly: true };
  const first = personalFeed(news, [], localOnly, NOW);
  expect(idsOf(first)).toBe('L1 L2 L3 L4 O1 O2 O3 O4 O5 O6');
  expect(first.at(-1)!._score).toBe(0.3);
  expect(idsOf(personalFeed(news, [{ id: 'O1' }], localOnly, NOW))).toBe('L1 L2 L3 L4');
});
