/*
 * Checks the reading of typed amounts, with and without signs or words before the figure.
 */
import { expect, test } from 'vitest';
import { firstFigure, readAmount } from './readAmount';

// A blank groups thousands only between one to three digits and exactly three, so "5000 300" stops
// at 5000.
test.each([
  ['5000', 5000],
  ['5.000', 5000],
  ['5,000', 5000],
  ['1.250,50', 1250.5],
  ['1,250,000.75', 1250000.75],
  ['12,5', 12.5],
  ['0.75', 0.75],
  ['5000.5 USD', 5000.5],
  ['8 750', 8750],
  ['1\u00a0250\u202f000,5 TL', 1250000.5],
  ['$8750', 8750],
  ['5000 300', 5000],
  ['3 4000', 3],
  ['', 0],
  ['beş bin', 0],
])('%s is %d', (text, amount) => expect(readAmount(text)).toBe(amount));

test.each([
  ['$4200 USD', 4200],
  ['$ 3.000 - 3.500', 3000],
  ['Görüşülür', 0],
])('%s begins with %d', (text, amount) => expect(firstFigure(text)).toBe(amount));
