/*
 * Checks the two steps of a pool search, ranks first and their stored spellings after, against the
 * real `RANKS`. It also holds the rank groups to that same list.
 */
import { expect, test } from 'vitest';
import { poolPositions } from './poolPositions';
import { RANK_GROUPS } from './rankGroups';
import { RANKS } from './ranks';

test.each([
  ['Aşçı (Cook)', ['Aşçı (Cook)', 'Aşçı(Cook)']],
  [' asci ', ['Aşçı (Cook)', 'Aşçı(Cook)']],
  ['FITTER', ['Fitter']],
  ['ikinci kaptan', ['2. Kaptan (Chief Officer)', '2.Kaptan (Chief Officer)']],
  ['Pompacı ', ['Pompacı']],
  ['  ', []],
])('%j searches %j', (text, positions) => expect(poolPositions(text)).toEqual(positions));

test('a part of a name searches every rank that has it, and their other spellings', () => {
  const captains = poolPositions('KAPTAN');
  expect(captains).toHaveLength(8);
  expect(captains.at(-1)).toBe('2.Kaptan (Chief Officer)');
  // The text matches more ranks than are kept. The cut leaves 25, and only then the spellings
  // join: one is new, which makes 26.
  expect(poolPositions('a')).toHaveLength(26);
});

test('every rank stands in one group', () => {
  expect(RANK_GROUPS.map(({ ranks }) => ranks.length)).toEqual([9, 6, 5, 3, 3, 4, 2, 2, 5]);
  expect(RANK_GROUPS.flatMap(({ ranks }) => ranks).toSorted()).toEqual(RANKS.toSorted());
});
