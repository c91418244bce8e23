import { expect, test } from 'vitest';
import { readableOn } from './readableOn';

test.each([
  ['#1d4ed8', '#ffffff'],
  ['#7c3aed', '#ffffff'],
  ['#767676', '#ffffff'], // the palest grey on which white can be read
  ['#777777', '#020617'],
  ['#f97316', '#020617'],
  ['#22C55E', '#020617'],
])('on %s text is %s', (ground, text) => {
  expect(readableOn(ground)).toBe(text);
});
