/*
 * Checks how an account's names are split and how loosely they are compared with a registry
 * record.
 */
import { expect, test } from 'vitest';
import { matchesRecord, namesOf } from './personNames';

// The last word of the full name serves as surname only where the account has none of its own.
test.each([
  [{ firstName: ' Ada ', lastName: 'Kıyı', name: 'Başka Biri' }, 'Ada', 'Kıyı'],
  [{ name: 'Ali Can Halat' }, 'Ali Can', 'Halat'],
  [{ firstName: 'Ada', name: 'Ada Kıyı' }, 'Ada', 'Kıyı'],
  [{ name: 'Ada' }, 'Ada', ''],
  [{}, '', ''],
])('the names of %j', (account, firstName, lastName) =>
  expect(namesOf(account)).toEqual({ firstName, lastName }),
);

// First and last letters are compared in Turkish lower case: "isil" starts with "i", "IŞIL" with
// "ı". An empty name agrees with anything.
test.each([
  ['Işıl', 'Deniz', true],
  ['ışıl', ' deniz ', true],
  ['isil', 'Deniz', false], // the dotted i is another letter
  ['Işıl Ada', 'Deniz', false],
  ['Işıl', 'Akıntı', false],
  ['', 'Deniz', true],
  ['Işıl', '', true],
])('%j %j against IŞIL DENİZ: %s', (firstName, lastName, matches) => {
  const lists = { competences: [], trainingCertificates: [], educationRecords: [] };
  const record = { personalInfo: { name: 'IŞIL', surname: 'DENİZ' }, walletInfo: {}, ...lists };
  expect(matchesRecord({ firstName, lastName }, record)).toBe(matches);
});
