/*
 * Follows ship names from a spreadsheet to the fleet: which of them are unknown, how an answer is
 * applied to the rows, and which spelling is stored.
 */
import { expect, test } from 'vitest';
import { fleetSpelling, moveCrew, shipMeantBy, unknownShips } from './sheetShips';

/**
 * The search for an unknown ship runs past the nameless entries too, and must not fail on them.
 */
const FLEET = [{ name: 'M/V Alpha' }, { name: '' }, {}];
const rows = ['m/v alpha ', ' Beta', 'BETA', '  ', '', 'Beta'].map((vessel) => ({ vessel }));

test('a ship is known in any letter case; each unknown one is asked about once', () => {
  expect(unknownShips(rows, FLEET)).toEqual(['Beta']);
});

test('an answer about one spelling holds for all of them', () => {
  const settled = moveCrew(rows, 'Beta', 'M/V Alpha');
  expect(settled.map(({ vessel }) => vessel)).toEqual([
    'm/v alpha ',
    ...['M/V Alpha', 'M/V Alpha', '  ', '', 'M/V Alpha'],
  ]);
});

test('a record gets the name that the fleet writes', () => {
  expect(fleetSpelling(' m/v ALPHA', FLEET)).toBe('M/V Alpha');
  expect(fleetSpelling(' Gamma ', FLEET)).toBe('Gamma');
});

test('the one ship created for a name is meant by it, of several only one of that name', () => {
  // A single created ship is taken even though "M/V BETA I" is not the same name.
  expect(shipMeantBy('Beta', ['M/V BETA I'])).toBe('M/V BETA I');
  expect(shipMeantBy('Beta', ['M/V Gamma', 'BETA'])).toBe('BETA');
  expect(shipMeantBy('Beta', ['M/V Gamma', 'M/V Delta'])).toBeUndefined();
});
