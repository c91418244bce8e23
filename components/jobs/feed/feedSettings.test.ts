/*
 * Pins down the rules of the feed's filters: what the backend is asked for, how rank choices
 * exclude each other, which loaded posts suit a rank, and how ship types map to chips. The
 * expected numbers depend on the real rank and ship tables, so a change there can fail tests here.
 */
import { expect, test } from 'vitest';
import { POSITIONS } from '@/utils/ranks/positions';
import {
  type FeedSettings,
  FIRST_SETTINGS,
  filterCountOf,
  MOST_RANKS,
  NO_FILTERS,
  toQueryFilter,
  withRankPressed,
  withSuitsMe,
} from './feedSettings';
import { suitsRank } from './suitsRank';
import { isOfVesselChip, vesselChipsFor } from './vesselChips';

const MASTER = 'Kaptan (Master)';

test('a seafarer is served the ranks that fit; guests and searches get all', () => {
  expect(toQueryFilter(FIRST_SETTINGS, MASTER, false).compatiblePositions).toHaveLength(12);
  expect(toQueryFilter(FIRST_SETTINGS, MASTER, true).compatiblePositions).toBeUndefined();
  expect(toQueryFilter(FIRST_SETTINGS, undefined, false).compatiblePositions).toBeUndefined();
  const choice: FeedSettings = {
    ...NO_FILTERS,
    vesselType: 'Kimyasal Tanker',
    region: 'yakinyol',
    minSalary: '4000',
    date: '7d',
    sort: 'salary_desc',
  };
  // The threshold moves with the clock, so it is taken out and checked by itself.
  const { dateThreshold, ...filter } = toQueryFilter(choice, MASTER, false);
  expect(filter).toMatchObject({
    vesselType: 'tanker',
    voyageRegion: 'yakinyol',
    minSalary: 4000,
    sortBy: 'salary',
  });
  // A precision of -3 allows a difference of less than 500 ms, enough for the time between the two
  // clock readings.
  expect(Date.now() - Number(dateThreshold)).toBeCloseTo(7 * 86_400_000, -3);
  // The count is of settings that differ from NO_FILTERS: suitsMe alone in the first, and ship
  // type, region, salary, date and sort in the second.
  expect([filterCountOf(FIRST_SETTINGS), filterCountOf(choice)]).toEqual([1, 5]);
});

test('ranks take the place of the own one, ten at most, and give way to it', () => {
  let settings = FIRST_SETTINGS;
  for (const rank of POSITIONS.slice(0, MOST_RANKS)) settings = withRankPressed(settings, rank)!;
  expect([settings.suitsMe, settings.ranks.length]).toEqual([false, 10]);
  // Ten others are chosen already, so an eleventh is refused. Pressing a chosen one leaves nine
  // others, which passes the same check.
  expect(withRankPressed(settings, POSITIONS[10]!)).toBeNull();
  expect(withRankPressed(settings, POSITIONS[0]!)?.ranks).toHaveLength(9);
  expect(withSuitsMe(settings, true).ranks).toEqual([]);
});

// The third row has no region and is treated as uzakyol. The last two have a rank without a list
// of fitting ones, so the names themselves are compared.
test.each([
  ['Sınırlı Kaptan (Limited Master)', MASTER, 'yakinyol', false],
  ['Sınırlı Kaptan (Limited Master)', MASTER, 'kabotaj', true],
  ['Yakınyol Kaptanı (Near Coastal Master)', MASTER, undefined, false],
  [MASTER, 'Aşçı (Cook)', 'uzakyol', true], // the backend has chosen already
  ['Kamarot Yardımcısı', 'kamarot', 'uzakyol', true],
  ['Kamarot Yardımcısı', MASTER, 'uzakyol', false],
] as const)('%s and a post for %s, %s: %s', (own, position, voyageRegion, suits) => {
  expect(suitsRank(own)({ id: '', position, voyageRegion })).toBe(suits);
});

test.each([
  ['Kimyasal Tanker', 'Oil/Chemical Tanker', true],
  ['Kimyasal Tanker', 'LPG Carrier', false],
  ['Kimyasal Tanker', 'ÜRÜN TANKERİ', true],
  ['Gaz Tankeri (LPG/LNG)', 'LNG Carrier', true],
  ['Tanker (Genel)', 'Crude Oil Tanker', true],
])('the chip %s and a %s: %s', (chip, vesselType, isOfIt) => {
  expect(isOfVesselChip(chip)({ id: '', vesselType })).toBe(isOfIt);
});

test('a ship type that no chip covers gets one, and keeps it while it is chosen', () => {
  const types = ['Bulk Carrier', 'buz kıran', 'Buz Kıran'];
  const jobs = types.map((vesselType) => ({ id: vesselType, vesselType }));
  // The first eleven chips are skipped. Both spellings of the uncovered type end up as one chip,
  // and Bulk Carrier adds none.
  expect(vesselChipsFor(jobs, 'Ro-Ro').slice(11)).toEqual(['Buz kıran']);
  expect(vesselChipsFor(jobs, 'Buz kıran').slice(11)).toEqual(['Buz kıran']);
  expect(vesselChipsFor([], 'Buz kıran').slice(11)).toEqual(['Buz kıran']);
});
