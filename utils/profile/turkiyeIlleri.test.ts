/*
 * Checks the province search and the matching of free text against the fixed list of names.
 */
import { expect, test } from 'vitest';
import { ileEsle, illeriAra } from './turkiyeIlleri';

// "034" is read as the number 34, while "0" is searched as a name and found in none.
test.each([
  ['34', ['İstanbul']],
  ['034', ['İstanbul']],
  ['81', ['Düzce']],
  ['82', []],
  ['0', []],
  ['IĞDIR', ['Iğdır']],
  ['igdir', ['Iğdır']],
  ['ISTANBUL', ['İstanbul']],
  ['hakkari', ['Hakkâri']],
  ['HAKKÂRİ', ['Hakkâri']],
  ['man', ['Adıyaman', 'Manisa', 'Kahramanmaraş', 'Karaman', 'Batman', 'Osmaniye']],
])('searching for "%s"', (search, found) => {
  expect(illeriAra(search).map(({ ad }) => ad)).toEqual(found);
});

// Where two provinces fit, the lower plate wins: Bursa (16) before Yalova (77).
test.each([
  ['İstanbul / Tuzla', 'İstanbul'],
  ['Maraş', 'Kahramanmaraş'],
  ['Deniz', 'Denizli'],
  ['Yalova ya da Bursa', 'Bursa'],
  ['N/A', undefined],
  [' ', undefined],
  [undefined, undefined],
])('"%s" means %s', (city, name) => expect(ileEsle(city)?.ad).toBe(name));
