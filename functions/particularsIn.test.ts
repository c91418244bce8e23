/*
 * Feeds rows of text cells to particularsIn and compares the ship's fields it recognises; toEqual
 * makes a wrongly found field fail as well as a lost one.
 */
import { expect, it, test } from 'vitest';
import { particularsIn } from './src/ships/particularsIn';

// Lengths keep their unit as written, but tonnage is rebuilt: '5,084' and '2.788' lose their
// separators and become '5084 / 2788', with the left side empty when gross is missing.
test.each([
  [
    'two pairs in a line',
    ['NAME OF SHIP', 'M/V ADA', 'IMO NO', '9001054'],
    { shipName: 'M/V ADA', imoNo: '9001054' },
  ],
  ['colons', ['LOA (m): 118.2', 'Breadth mld. :', '19 m'], { loa: '118.2', breadth: '19 m' }],
  ['a colon of its own', ['CALL SIGN', ':', 'TEST2'], { callSign: 'TEST2' }],
  [
    'label and figure in one piece',
    ['IMO NUMBER 9001054', 'DEPTH 9.1 M'],
    { imoNo: '9001054', depth: '9.1 M' },
  ],
  ['Turkish', ['GEMİ ADI', 'ADA', 'BAYRAĞI', 'Türkiye'], { shipName: 'ADA', nationality: 'Türkiye' }],
  [
    'an empty cell takes nothing from the next label',
    ['OWNER', 'OPERATOR', 'Ada Ltd.'],
    { operator: 'Ada Ltd.' },
  ],
  [
    'gross and net apart',
    ['GROSS TONNAGE', '5,084', 'NET TONNAGE', '2.788'],
    { grossNetTonnage: '5084 / 2788' },
  ],
  ['only net', ['N.R.T.', '2788'], { grossNetTonnage: ' / 2788' }],
  ['a dash is nothing', ['MMSI', '-', 'FLAG', 'Malta'], { nationality: 'Malta' }],
  ['a letter', ['Sayın yetkili,', 'gemi yarın limanda: saat 9'], {}],
])('%s', (_, cells, found) => expect(particularsIn([cells])).toEqual(found));

// Two rows instead of one: a later row must not overwrite 118 m.
it('the first mention counts', () =>
  expect(
    particularsIn([
      ['LOA', '118 m'],
      ['LOA', '120 m'],
    ]),
  ).toEqual({ loa: '118 m' }));
