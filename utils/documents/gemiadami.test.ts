/*
 * Checks how wallet numbers and queries are tidied or refused, how the nested and the flat
 * registry answer are read into the same record layout, and how competences get their names. The
 * calls work on plain values, so no case needs the registry or depends on another.
 */
import { describe, expect, it } from 'vitest';
import {
  cuzdanNoDuzelt,
  extractOfficialRank,
  getCompetenceName,
  readFlatAnswer,
  readRegistryAnswer,
  registryQueryError,
} from './gemiadami';

describe('cuzdanNoDuzelt', () => {
  // Up to eight digits, with O read as 0, are padded to eight behind an S: "SOO123456" yields
  // "OO123456", then "00123456". Nine digits or a lone S do not fit the pattern and come back only
  // cleaned.
  it.each([
    ['S 00123456', 'S00123456'],
    [' s 001 23456', 'S00123456'],
    ['123456', 'S00123456'],
    ['SOO123456', 'S00123456'],
    ['S 123456789', 'S123456789'],
    ['ab 12', 'AB12'],
    ['S', 'S'],
    [undefined, ''],
  ])('%s becomes %s', (typed, stored) => expect(cuzdanNoDuzelt(typed)).toBe(stored));
});

describe('registryQueryError', () => {
  // The identity number is not trimmed: with its leading space the third one has twelve characters
  // and fails.
  it.each([
    ['', 'S00123456', 'TCKN ve Cüzdan No gereklidir.'],
    ['1234567890', 'S00123456', 'TCKN 11 haneli bir sayı olmalıdır.'],
    [' 12345678901', 'S00123456', 'TCKN 11 haneli bir sayı olmalıdır.'],
    ['12345678901', 'S00123456', null],
  ])('%j with %j: %s', (identity, wallet, error) => expect(registryQueryError(identity, wallet)).toBe(error));
});

describe('readRegistryAnswer', () => {
  // `identityNumber`, `secret` and the null `dateOfExpiry` must be dropped; the absent
  // `educations` must become an empty list.
  const person = {
    name: 'DENİZ',
    surname: 'AKINTI',
    birthAt: '01.02.1990',
    identityNumber: '12345678901',
    wallet: {
      number: 'S00123456',
      statusId: 1,
      competences: [{ stcwRule: 'II/2', accessNo: '7', definitions: ['Kaptan'], secret: 'x' }],
      certificates: [{ name: 'Yangın', dateOfExpiry: null }],
    },
  };
  const record = {
    personalInfo: { name: 'DENİZ', surname: 'AKINTI', birthDate: '01.02.1990' },
    walletInfo: { number: 'S00123456', statusId: 1 },
    competences: [{ stcwRule: 'II/2', accessNo: '7', definitions: ['Kaptan'], operations: [] }],
    trainingCertificates: [{ name: 'Yangın' }],
    educationRecords: [],
  };

  it('keeps the record fields only, wrapped in "value" or not', () => {
    expect(readRegistryAnswer(person)).toEqual(record);
    expect(readRegistryAnswer({ value: person })).toEqual(record);
  });

  it('tells no answer from a broken one', () => {
    expect(readRegistryAnswer({ message: 'bakımda' })).toBeNull();
    expect(readRegistryAnswer('<html>')).toBeNull();
    // An absent list counts as empty, but a text in its place throws, so a malformed answer cannot
    // pass for a seafarer without competences.
    expect(() => readRegistryAnswer({ name: 'A', wallet: { competences: 'yok' } })).toThrow(TypeError);
  });
});

it('readFlatAnswer fills missing texts and keeps the asked wallet number', () => {
  const { personalInfo, walletInfo, competences } = readFlatAnswer({ name: 'DENİZ' }, 'S00123456');
  expect(personalInfo).toMatchObject({ name: 'DENİZ', surname: '', birthPlace: '' });
  expect(walletInfo).toEqual({ number: 'S00123456', dateOfIssue: '', dateOfExpiry: '' });
  expect(competences).toEqual([]);
});

describe('names', () => {
  // An empty definition is passed over in favour of the operation. "STCW III/2" contains both
  // "III/2" and "II/2"; the longer key wins, while the rule itself is shown untrimmed.
  it.each([
    [{ definitions: [{ capacity: 'Kaptan' }], stcwRule: 'II/2' }, 'Kaptan (II/2)'],
    [{ definitions: [''], operations: [{ function: 'Seyir' }] }, 'Seyir'],
    [{ stcwRule: 'VI/1' }, 'Temel Eğitim (Basic Safety) (VI/1)'],
    [{ stcwRule: 'stcw iii/2 ' }, 'Uzakyol Başmühendisi / Başmühendis / İkinci Mühendis (stcw iii/2 )'],
    [{ stcwRule: 'VII/9' }, 'VII/9'],
    [{}, 'Bilinmeyen Yetkinlik'],
    [null, 'Bilinmeyen Yetkinlik'],
  ])('getCompetenceName of %j', (competence, name) => expect(getCompetenceName(competence)).toBe(name));

  it('extractOfficialRank takes the first competence that names one', () => {
    const first = { definitions: [], operations: [{ function: 'Seyir' }] };
    // VI/1 is skipped although the rule table has a title for it: only definitions and operations
    // count here.
    expect(extractOfficialRank([{ stcwRule: 'VI/1' }, first, { definitions: ['Kaptan'] }])).toBe('Seyir');
    expect(extractOfficialRank([])).toBeUndefined();
  });
});
