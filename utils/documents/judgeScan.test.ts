/*
 * Judges one scan result against one account per row and compares the single outcome. `code` and
 * `photo` fit `holder`, and most rows change one part to reach a certain check: a usable name in
 * the account, something read, the number for criminal records, and last the name.
 */
import { expect, it } from 'vitest';
import { judgeScan } from './judgeScan';

const holder = { firstName: 'Ayşe', lastName: 'Yılmaz' };
const withNumber = { ...holder, tckn: '10000000146' };
const registered = (name: string) => ({
  ...holder,
  gemiadamiData: { personalInfo: { name, surname: 'YILMAZ' } },
});
/**
 * The middle name, which the profile lacks, must not make this another person.
 */
const code = { mode: 'qr', tcNo: '10000000146', fullName: 'AYŞE NUR YILMAZ' } as const;
const photo = { mode: 'photo', firstName: 'AYSE', lastName: 'YILMAZ' } as const;

// Passports are judged by name alone, even where the account has a number.
it.each([
  ['number and name', 'criminal_record', code, { ...holder, tckn: '100 000 001 46' }, 'qr+tc'],
  ['an older account', 'criminal_record', code, { ...holder, tcNo: '10000000146' }, 'qr+tc'],
  ['an account without a number', 'criminal_record', code, holder, 'qr+name'],
  ["another's number", 'criminal_record', { ...code, tcNo: '10000000147' }, withNumber, 'other number'],
  ['a code without the number', 'criminal_record', { ...code, tcNo: undefined }, withNumber, 'other number'],
  ["another's name", 'criminal_record', { ...code, fullName: 'FATMA YILMAZ' }, withNumber, 'other name'],
  ['a code without a name', 'criminal_record', { mode: 'qr', tcNo: code.tcNo }, withNumber, 'nothing read'],
  ['a passport', 'passport', photo, withNumber, 'mrz'],
  ["another's passport", 'passport', { ...photo, firstName: 'FATMA' }, holder, 'other name'],
  ['the passport of whose name the profile bears', 'passport', photo, registered('FATMA'), 'other name'],
  ["the registry's name", 'passport', { ...photo, firstName: 'FATMA' }, registered('FATMA'), 'mrz'],
  ['an unreadable passport', 'passport', { mode: 'photo' }, holder, 'nothing read'],
  ['a profile without a last name', 'passport', photo, { firstName: 'Ayşe' }, 'profile without name'],
] as const)('%s', (_, typeId, result, account, outcome) => {
  // A verdict has one key, `source` or `fault`, and their values do not overlap, so the value
  // alone identifies it.
  expect(Object.values(judgeScan(typeId, result, account))).toEqual([outcome]);
});
