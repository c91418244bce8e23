/*
 * Hands small spreadsheets, written as arrays of lines, to rowsUnderHeaders and the rows it
 * returns to readCrewSheet, then compares the crew records that come out. The tables put one cell
 * under one header, so each case shows how a single field is cleaned. The later tests use whole
 * sheets, where the choice between columns and the dropping of lines matter.
 */
import { expect, test } from 'vitest';
import { readCrewSheet, rowsUnderHeaders, unreadHeaders } from './readCrewSheet';

/**
 * The name has to be filled: readCrewSheet drops a line without one, and there would be no first
 * record to return.
 */
const read = (header: string, cell: unknown) =>
  readCrewSheet(
    rowsUnderHeaders([
      ['Ad Soyad', 'Rütbe', header],
      ['Ada Kıyı', 'Aşçı (Cook)', cell],
    ]),
  )[0]!;

// Day 46239 counted from 30 December 1899 is 5 August 2026, and the .75 is a time of day that is
// rounded off. A day that the calendar lacks stays as typed.
test.each<[unknown, string]>([
  ['5.8.2026', '05.08.2026'],
  ['05/08/2026', '05.08.2026'],
  ['2026-08-05', '05.08.2026'],
  [new Date(Date.UTC(2026, 7, 5)), '05.08.2026'],
  [46239, '05.08.2026'], // the same day, its cell without a date format
  [46239.75, '05.08.2026'],
  ['31.11.2026', '31.11.2026'],
  ['süresiz', 'süresiz'],
  [undefined, ''],
])('the date %s is taken as "%s"', (cell, date) => {
  expect(read('Vize', cell).visaExp).toBe(date);
});

// Twelve bare digits get a "+" unless they begin with 90. "0532 123 45 678" has eleven digits
// after its zero, one too many, so nothing is kept.
test.each<[unknown, string]>([
  ['0532 123 45 67', '+90 532 123 45 67'],
  [5321234567, '+90 532 123 45 67'],
  [905321234567, '+90 532 123 45 67'],
  ['+995 555 12 34 56', '+995 555 12 34 56'],
  ['00995 555 12 34 56', '+995 555 12 34 56'],
  [995555123456, '+995555123456'],
  ['0532 123 45 678', ''],
  ['yok', '+90'],
  [undefined, ''],
])('the phone %s is taken as "%s"', (cell, phone) => {
  expect(read('Telefon', cell).phone).toBe(phone);
});

// Above 120 the number counts as days: 180 / 30 gives 6. 2027 is past the limit of 999 days and
// gives nothing.
test.each<[unknown, string]>([
  [12, '12'],
  ['4', '4'],
  ['4+1', '4+1'],
  [180, '6'],
  ['90 gün', '3'],
  [2027, ''],
  [-6, ''],
  [0, ''],
  [undefined, ''],
])('a contract of %s months is taken as %s', (cell, months) => {
  expect(read('Kontrat (Ay)', cell).contractMonths).toBe(months);
});

// The order of the headers in CREW_IMPORT_COLUMNS decides, not that of the sheet: "E-posta" goes
// before "Email" although it stands further right. Of two equal headers the first filled cell
// counts.
test('a second header helps out only where the first has nothing', () => {
  const lines = [
    ['Email', 'Ad Soyad', 'Rütbe', 'E-posta', 'Ad Soyad'],
    ['eski@x.com', 'Ada', 'Fitter', '', 'Başkası'],
    ['eski@x.com', 'Can', 'Fitter', 'yeni@x.com'],
  ];
  const people = readCrewSheet(rowsUnderHeaders(lines)).map(({ name, email }) => [name, email]);
  expect(people).toEqual([
    ['Ada', 'eski@x.com'],
    ['Can', 'yeni@x.com'],
  ]);
});

test.each([
  ['kaptan', 'Kaptan (Master)'],
  ['USTA GEMİCİ (able seaman)', 'Usta Gemici (Able Seaman)'],
  ['Usta Gemici (AB)', 'Usta Gemici (Able Seaman)'],
  ['Chief Officer', '2. Kaptan (Chief Officer)'],
  ['კაპიტანი', 'Kaptan (Master)'],
  ['Dalgıç', 'Dalgıç'],
])('the rank %s is taken as "%s"', (cell, rank) => {
  const lines = [
    ['Full Name', 'Rank'],
    ['Ada Kıyı', cell],
  ];
  expect(readCrewSheet(rowsUnderHeaders(lines))[0]!.rank).toBe(rank);
});

test('lines without a name, other headers and hostile ones leave no trace', () => {
  const lines = [
    [' ad  SOYAD', 'Rütbe', '__proto__', 'constructor', null, 'userUid', 'Maaş', 'Boş'],
    [],
    ['', '', null],
    ['', 'Fitter'],
    ['Ada', ''],
    ['A'.repeat(30_000), 'Fitter', { isAdmin: true }, 'x', 'x', 'stranger', 2000],
  ];
  const rows = rowsUnderHeaders(lines);
  expect(rows).toHaveLength(3);
  const [ada, other, ...others] = readCrewSheet(rows);
  expect(others).toEqual([]);
  expect(ada).toMatchObject({ name: 'Ada', rank: '' }); // the preview tells what is missing
  expect(other).toMatchObject({ name: 'A'.repeat(200), rank: 'Fitter', phone: '', stcwPSSRExp: '' });
  // Nineteen fields have a column and stcwPSSRExp has none, so a foreign header that got into the
  // record would make it 21.
  expect(Object.keys(other!)).toHaveLength(20);
  expect('isAdmin' in {}).toBe(false);
  expect(unreadHeaders(lines)).toEqual(['__proto__', 'constructor', 'userUid', 'Maaş']);
});
