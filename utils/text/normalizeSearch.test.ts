/*
 * Checks that search ignores case, accents and word order while still requiring each word of the
 * query.
 */
import { expect, test } from 'vitest';
import { matchesSearch } from './normalizeSearch';

// A blank query splits into empty strings, which any text contains, so it matches; a list holding
// only undefined joins to an empty text.
test.each<[string | readonly (string | undefined)[], string, boolean]>([
  ['M/V TURKUAZ YILDIZ', 'yıldız', true],
  ['M/V TURKUAZ YILDIZ', 'yildiz', true],
  ['Yıldız', 'YILDIZ', true],
  ['İSTANBUL', 'istanbul', true],
  ['istanbul', 'ISTANBUL', true],
  ['Işık', 'ışık', true],
  ['ISIK', 'ışık', true],
  ['Aşçı, Mühendis', 'MUHENDIS asci', true],
  ['Hakkâri', 'hakkari', true],
  [['Barış Yelkenci', undefined, 'Kaptan'], ' kaptan  yelkenci ', true],
  ['Barış Yelkenci', 'barış kaptan', false],
  ['Barış', '  ', true],
  [[undefined], 'a', false],
])('%j and "%s": %s', (texts, query, fits) => expect(matchesSearch(texts, query)).toBe(fits));
