/*
 * Runs salary texts and currency codes through tables of expected results; a chosen code outranks
 * the currency written in the amount.
 */
import { expect, test } from 'vitest';
import { formatSalary, iso4217, paraBirimiEtiketi } from './formatSalary';

// "1500TL" has no word boundary before its letters, so they stay in the amount and the currency
// falls back to dollars.
test.each([
  [3500, undefined, '$3500 USD'],
  ['3500', 'EUR', '3500 €'],
  ['3.500 TL', undefined, '3.500 TL'],
  ['€2500', undefined, '2500 €'],
  ['2500 euro', 'TRY', '2500 TL'],
  ['3500 USD', 'TRY', '3500 TL'],
  ['1500TL', undefined, '$1500TL USD'],
  ['5000 - 6000', 'USD', '$5000 - 6000 USD'],
  [0, 'USD', 'Gizli'],
  ['0', 'USD', 'Gizli'],
  ['  ', undefined, 'Gizli'],
  ['₺', undefined, 'Gizli'],
  [undefined, undefined, 'Gizli'],
])('%j in %s: %s', (salary, currency, text) => expect(formatSalary(salary, currency)).toBe(text));

test('names currencies', () => {
  expect(['tl', 'GBP', '€'].map(paraBirimiEtiketi)).toEqual(['₺ TL', '$ USD', '€ EUR']);
  // An empty code counts as none, so the salary text decides; "₺" wins over "$5".
  expect([iso4217('', '€2500'), iso4217(undefined, '2500'), iso4217('₺', '$5')]).toEqual([
    'EUR',
    'USD',
    'TRY',
  ]);
});
