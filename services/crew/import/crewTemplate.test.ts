// @vitest-environment node
import { readFileSync } from 'node:fs';
import { read, utils } from '@e965/xlsx';
import { expect, test } from 'vitest';
import { CREW_IMPORT_COLUMNS } from '@/utils/crew/import/importColumns';
import { RANKS } from '@/utils/ranks/ranks';

test('the blank spreadsheet has a column for every field that is read, and offers every rank', () => {
  const { SheetNames, Sheets } = read(readFileSync('services/crew/import/Personel_Sablonu.xlsx'));
  const [people, ranks] = SheetNames.map((name) => utils.sheet_to_json(Sheets[name]!, { header: 1 }));
  expect(people).toEqual([Object.values(CREW_IMPORT_COLUMNS).map(([header]) => header)]);
  expect(ranks?.flat()).toEqual(RANKS);
});
