/*
 * Pins where the alphabets change: "Gemici" gets the Turkish İ, everything from the first bracket
 * on the English I.
 */
import { expect, test } from 'vitest';
import { upperRankName } from './upperRankName';

test.each([
  ['Usta Gemici (Able Seaman)', 'USTA GEMİCİ (ABLE SEAMAN)'],
  ['Gemici (Deck) (fitter)', 'GEMİCİ (DECK) (FITTER)'],
  ['sığınak', 'SIĞINAK'],
  [null, ''],
])('the rank %s in capitals is %s', (rank, capitals) => {
  expect(upperRankName(rank)).toBe(capitals);
});
