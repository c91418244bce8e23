import { describe, expect, it, test } from 'vitest';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { buildCvUserProfile, cvUserProfileOf } from './cvProfile';

const record: GemiadamiData = {
  personalInfo: { name: 'DENİZ', surname: 'AKINTI' },
  walletInfo: { number: 'S00000001', dateOfExpiry: '01.01.2030' },
  competences: [
    { stcwRule: 'II/2', operations: [], definitions: [] },
    { operations: [], definitions: [] },
  ],
  trainingCertificates: [],
  educationRecords: [],
  source: 'cloud-function',
  verifiedAt: '2026-12-31T10:00:00.000Z',
};

test.each([
  [undefined, { duration: '0', lastCompany: '', position: '' }],
  [[], { duration: '0', lastCompany: '', position: '' }],
  [
    [{ duration: '12', lastCompany: 'Yosun' }, { duration: 'x' }, { duration: 6 }],
    { duration: '18', lastCompany: 'Yosun', position: '', isList: true },
  ],
  [
    { duration: '4', lastCompany: 'Köpük' },
    { duration: '4', lastCompany: 'Köpük', position: '' },
  ],
])('sums up the experience %o', (experience, summary) => {
  expect(buildCvUserProfile({ experience }).experience).toMatchObject(summary);
});

it('prefers the own entry of the seaman’s book to the registry', () => {
  const documents = { seaman_book: { expiryDate: '02.02.2028' } };
  const profile = buildCvUserProfile({ gemiadamiData: record, documents, location: 'N/A', rank: '' });
  expect(profile).toMatchObject({
    location: '',
    licenses: ['II/2', undefined],
    uploadedDocuments: { seamanBook: { expiryDate: '02.02.2028', documentNumber: 'S00000001' } },
    gemiadamiData: { seamansBookValidity: '02.02.2028', usVisa: false },
  });
});

describe('with a record that has just come', () => {
  const account = {
    name: 'Deniz',
    location: 'N/A',
    documents: {
      seaman_book: { expiryDate: '02.02.2028' },
      passport: { expiryDate: '03.03.2029', documentNumber: 'U1' },
      stcw_cert: { expiryDate: '04.04.2027' },
    },
  };

  it('goes by the record', () => {
    const profile = cvUserProfileOf(account, record, '05.05.2031');
    expect(profile).toMatchObject({
      name: 'DENİZ AKINTI',
      location: 'N/A',
      experience: {},
      licenses: ['II/2'],
      uploadedDocuments: {
        seamanBook: { expiryDate: '01.01.2030', issueDate: null },
        passport: { expiryDate: '03.03.2029' },
        stcwCert: { expiryDate: '05.05.2031' },
      },
    });
    expect(profile).not.toHaveProperty('totalSeaService');
    expect(profile.uploadedDocuments.passport).not.toHaveProperty('documentNumber');
  });

  it('keeps the account’s name when the record has none', () => {
    const nameless = { ...record, personalInfo: { surname: 'AKINTI' } };
    expect(cvUserProfileOf(account, nameless, undefined)).toMatchObject({
      name: 'Deniz',
      uploadedDocuments: { stcwCert: { expiryDate: '04.04.2027' } },
    });
  });
});
