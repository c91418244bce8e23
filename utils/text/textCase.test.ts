/*
 * Checks the capitals of rank names and the spelling of search keys.
 */
import { expect, test } from 'vitest';
import { upperRankName } from '@/utils/ranks/upperRankName';
import { normalizeSearch } from './normalizeSearch';

// Words in brackets get a plain "I", as in "FITTER", the others a dotted "İ".
test.each([
  ['Usta Gemici (Able Seaman)', 'USTA GEMİCİ (ABLE SEAMAN)'],
  ['Gemici (Deck) (fitter)', 'GEMİCİ (DECK) (FITTER)'],
  ['sığınak', 'SIĞINAK'],
  [null, ''],
])('the rank %s in capitals is %s', (rank, capitals) => {
  expect(upperRankName(rank)).toBe(capitals);
});

// Capital "I" becomes "i" but "ı" stays, unlike in matchesSearch, which folds both to "i".
test.each([
  ['Işıklı', 'isıklı'],
  ['İSTANBUL', 'istanbul'],
  ['Çağrı Öğüş', 'cagrı ogus'],
  [undefined, ''],
])('%s is searched as %s', (text, key) => {
  expect(normalizeSearch(text)).toBe(key);
});
