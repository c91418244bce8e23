/*
 * Checks which papers papersFor reports as missing for a rank. The one account spreads its papers
 * over registry data, a certificates list and a documents map, and all three have to be taken into
 * account.
 */
import { expect, it } from 'vitest';
import type { AccountDocument } from '../services/account/accountDocument';
import { papersFor } from './src/assistants/mentor/rankPapers';

/**
 * Dates are day.month.year; this one lies far enough ahead to count as valid.
 */
const NEXT_YEAR = '31.12.2099';

/** A third officer by the registry; one certificate is over. */
const account = {
  gemiadamiData: {
    competences: [{ stcwRule: 'II/1', validity: NEXT_YEAR, definitions: [], operations: [] }],
    trainingCertificates: [
      { name: 'Temel Eğitim', stcwRule: 'VI/1', dateOfExpiry: NEXT_YEAR },
      { name: 'İleri Yangınla Mücadele', stcwRule: 'VI/3', dateOfExpiry: '01.01.2020' },
      { name: 'Gemi Güvenlik Zabiti', stcwRule: 'VI/5', dateOfExpiry: NEXT_YEAR },
    ],
  },
  certificates: ['ECDIS', { name: 'Radar / ARPA' }],
  documents: { stcw_pscrb: { hasFile: true } },
} as unknown as AccountDocument;

// toMatchObject compares the array in full, so its order and length count too. VI/3 is listed
// because it ran out in 2020; ECDIS as plain text and Radar as an object both count as held.
it('names what a mate still lacks: basic training counts once for all its parts, an expired paper does not', () => {
  expect(papersFor('2. Kaptan (Chief Officer)', account)).toMatchObject({
    service: 'vardiya zabiti olarak 12 ay',
    missing: [
      'İleri Yangınla Mücadele (VI/3)',
      'Tıbbi İlk Yardım (VI/4-1)',
      'GMDSS Telsiz Operatörü (IV/2)',
      'Köprüüstü Kaynak Yönetimi (BRM)',
      'Tıbbi Bakım (VI/4-2)',
      'Yeterlilik: Birinci Zabit / Kaptan (II/2)',
    ],
  });
});

it('says nothing about ranks that the convention does not name', () => {
  expect(papersFor('Fitter', account)).toBeNull();
});
