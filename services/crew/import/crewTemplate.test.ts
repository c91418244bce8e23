import { readFileSync } from 'node:fs';
import { read, utils } from '@e965/xlsx';
import { expect, test } from 'vitest';
import { CREW_IMPORT_COLUMNS, type ImportedField } from '@/utils/crew/import/importColumns';
import { readCrewSheet, rowsUnderHeaders, unreadHeaders } from '@/utils/crew/import/readCrewSheet';
import { RANKS } from '@/utils/ranks/ranks';

const FIELDS = Object.keys(CREW_IMPORT_COLUMNS) as ImportedField[];

test.each(['Personel_Sablonu', 'Crew_Template', 'Crew_Template_ka'])(
  '%s has a column for every field and offers every rank, and all of it is read',
  (name) => {
    const { SheetNames, Sheets } = read(readFileSync(`services/crew/import/${name}.xlsx`));
    const [people, ranks] = SheetNames.map((sheet) => utils.sheet_to_json(Sheets[sheet]!, { header: 1 }));
    const headers = people![0] as string[];
    const lines = ranks!.flat().map((rank) => FIELDS.map((field) => (field === 'rank' ? rank : `${field}!`)));
    const crew = readCrewSheet(rowsUnderHeaders([headers, ...lines]));
    expect(crew.map(({ rank }) => rank)).toEqual(RANKS);
    expect(FIELDS.filter((field) => !crew[0]![field])).toEqual([]);
    expect(crew[0]).toMatchObject({ name: 'name!', vessel: 'vessel!', yellowFeverExp: 'yellowFeverExp!' });
    expect(unreadHeaders([headers, ...lines])).toEqual([]);
  },
);
