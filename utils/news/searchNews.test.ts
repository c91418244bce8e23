/*
 * Searches three small items and compares the ids found, joined in order, so that both the choice
 * of items and their ranking are checked.
 */
import { expect, test } from 'vitest';
import { searchNews } from './searchNews';

const ITEMS = [
  { id: 'analysis', title: 'Boğazda trafik', analysis: 'İstanbul limanları bekliyor' },
  { id: 'title', title: 'İstanbul Boğazı kapandı', summary: 'Kaza' },
  { id: 'other', title: 'Rize' },
];

test.each([
  ['istanbul', 'title analysis'],
  ['ISTANBUL kaza', 'title analysis'],
  ['z', 'analysis title other'],
  ['liman x', 'analysis'],
])('"%s" finds %s', (query, ids) => {
  expect(
    searchNews(ITEMS, query)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(ids);
});
