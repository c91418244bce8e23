/*
 * Puts one stored value at a time into an account and checks what accountInShape makes of it. The
 * rows cover older shapes, entries of the wrong type and values that must pass unchanged.
 */
import { expect, test } from 'vitest';
import { accountInShape } from './accountInShape';

/**
 * Months count from 0 in Date.UTC, so this is 5 May. As an expiry date it is read as '05.05.2030',
 * while in lastActiveAt it stays the object it was.
 */
const moment = { seconds: Date.UTC(2030, 4, 5) / 1000, nanoseconds: 0 };
/**
 * An object that is not a plain one: in place of the documents it must be dropped, not read as a
 * map of them.
 */
class Reference {
  id = 'users/ada';
}

// Each row holds the field, what is stored and what is read; undefined at the end means that the
// field must be gone. Unfit entries leave a list without taking the others along, and numbers
// become text where text is expected: 12 is read as '12'.
test.each([
  ['documents', null, undefined],
  ['documents', ['passport'], undefined],
  ['documents', new Reference(), undefined],
  ['documents', { cv: { hasFile: true }, passport: null, stcw: 5 }, { cv: { hasFile: true } }],
  [
    'documents',
    { passport: { expiryDate: moment, documentNumber: 12, verificationSource: { a: 1 }, hasFile: 'yes' } },
    { passport: { expiryDate: '05.05.2030', documentNumber: '12' } },
  ],
  [
    'experience',
    [null, 5, { position: 'Kaptan (Master)', duration: 6 }],
    [{ position: 'Kaptan (Master)', duration: '6' }],
  ],
  ['experience', { lastCompany: 'Mavi Ufuk', duration: '6' }, { lastCompany: 'Mavi Ufuk', duration: '6' }],
  ['experience', 'Kaptan', undefined],
  ['education', { school: { name: 'İTÜ' }, degree: 'Lisans' }, { degree: 'Lisans' }],
  ['education', [{ school: 'İTÜ' }, null], [{ school: 'İTÜ' }]],
  ['skills', [{ a: 1 }, 'ECDIS', Number.NaN], ['ECDIS']],
  ['skills', 'ECDIS', undefined],
  ['languages', [null, 'İngilizce', { level: 'İyi' }, { name: 'Rusça', level: [] }], [{ name: 'Rusça' }]],
  ['certificates', [null, 'GMDSS', { name: 'Tanker', url: 5 }], ['GMDSS', { name: 'Tanker', url: '5' }]],
  [
    'gemiadamiData',
    { source: 'direct', competences: [null, { accessNo: '1' }], trainingCertificates: null },
    { source: 'direct', competences: [{ accessNo: '1' }] },
  ],
  ['lastActiveAt', moment, moment],
])('%s: %j is read as %j', (field, stored, read) => {
  // One that is missing, not undefined: accounts are laid over one another.
  const fitting = read === undefined ? {} : { [field]: read };
  // toStrictEqual tells a missing key from one that is undefined, which toEqual would let pass.
  expect(accountInShape({ name: 'Ada', [field]: stored })).toStrictEqual({ name: 'Ada', ...fitting });
});
