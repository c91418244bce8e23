/*
 * Checks how official titles are translated to the app's ranks and how two rank texts are
 * compared.
 */
import { expect, it, test } from 'vitest';
import { isSameRank, officialRankToAppRank } from './officialRankToAppRank';
import { RANKS } from './ranks';

// A bare "2. KAPTAN" is an official title here and means the app's 3. Kaptan.
test.each([
  ['Uzakyol Kaptanı', 'Kaptan (Master)'],
  ['UZAKYOL VARDİYA ZABİTİ (II/1)', '3. Kaptan (2nd Officer)'],
  ['2. KAPTAN', '3. Kaptan (2nd Officer)'],
  ['Makine Lostromosu', 'Makine Lostromosu (Donkeyman)'],
  ['makıne zabıtı', 'Makine Zabiti (Watchkeeping Engineer)'],
  ['Uzakyol İkinci Mühendisi', undefined],
  ['', undefined],
])('"%s" means %s', (official, rank) => expect(officialRankToAppRank(official)).toBe(rank));

it('leaves our own names what they are', () => {
  // The app's own "2. Kaptan (Chief Officer)" contains that same title, so it must be matched as a
  // whole first.
  expect(RANKS.filter((rank) => officialRankToAppRank(rank) !== rank)).toEqual([]);
});

it('compares ranks by their letters and digits', () => {
  expect(isSameRank('3. Kaptan (2nd Officer)', '3 KAPTAN 2nd officer')).toBe(true);
  expect(isSameRank('3. Kaptan (2nd Officer)', '2. Kaptan (Chief Officer)')).toBe(false);
});
