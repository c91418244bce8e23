/*
 * Checks how paper rows and account dates are chosen when the company, the seafarer's documents
 * and the registry disagree. The table covers a single passport row case by case, and the last
 * test sets all sources against each other in one account.
 */
import { expect, test } from 'vitest';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { CREW_DETAIL_DOCUMENTS, datesOfAccount, documentRowInfo } from './paperRows';

const MEMBER = { id: 'm', passportExp: '07.07.2030', seamanBookExp: '01.01.2028' };
/**
 * Goes through the real list of papers, because documentRowInfo recognises the seaman's book by
 * object identity and a copy would miss that branch. A label that isn't in the list makes the call
 * throw.
 */
const row = (label: string, account: AccountDocument | null) => {
  const paper = CREW_DETAIL_DOCUMENTS.flatMap(({ papers }) => papers).find((one) => one.label === label)!;
  return documentRowInfo(paper, MEMBER, account);
};
const passport = (entry: DocumentEntry): AccountDocument => ({ documents: { passport: entry } });
const VERIFIED = { verificationStatus: 'verified', hasFile: true } as const;

test.each<[string, AccountDocument | null, object]>([
  ['without an account', null, { date: '07.07.2030' }],
  [
    'verified',
    passport({ ...VERIFIED, expiryDate: '01.02.2031', verificationSource: 'qr+tc' }),
    { date: '01.02.2031', isVerified: true, proof: 'QR+TC', file: 'passport' },
  ],
  [
    'verified for good',
    passport({ ...VERIFIED, autoExpiry: true }),
    { date: 'Süresiz', isVerified: true, file: 'passport' },
  ],
  ['verified without a date', passport(VERIFIED), { date: '07.07.2030', isVerified: true, file: 'passport' }],
  ['a date that nobody has looked at', passport({ expiryDate: '2030-07-07' }), {}],
  [
    'the same date, from the company',
    passport({ expiryDate: '07.07.2030', source: 'company' }),
    { date: '07.07.2030' },
  ],
  ['another such date', passport({ expiryDate: '08.07.2030' }), { date: '07.07.2030' }],
])('passport, %s', (_, account, expected) => {
  expect(row('Pasaport', account)).toEqual(expected);
});

const certificate = (name: string, dateOfExpiry: string) => ({ name, dateOfExpiry });

test('the registry goes before verified papers, and each certificate dates its own field', () => {
  // The wallet's 06.06.2031 replaces the verified 02.02.2029, and the first aid certificate's
  // 02.01.2032 replaces 03.03.2029. The visa is found under the second of its keys, and the health
  // report gives no date as it isn't verified.
  const account = {
    documents: {
      seaman_book: { ...VERIFIED, expiryDate: '02.02.2029' },
      first_aid: { ...VERIFIED, expiryDate: '03.03.2029' },
      visa_usa: { ...VERIFIED, expiryDate: '04.04.2029' },
      health_report: { hasFile: true, expiryDate: '05.05.2029' },
    },
    gemiadamiData: {
      walletInfo: { dateOfExpiry: '06.06.2031' },
      trainingCertificates: [
        certificate('Survival Craft and Rescue Boats', '01.01.2032'),
        certificate('İLK YARDIM', '02.01.2032'),
        certificate('Kişisel Emniyet ve Sosyal Sorumluluk', '03.01.2032'),
      ],
    },
  } as unknown as AccountDocument;
  expect(datesOfAccount(account)).toEqual({
    seamanBookExp: '06.06.2031',
    stcwFirstAidExp: '02.01.2032',
    visaExp: '04.04.2029',
    stcwPSCRExp: '01.01.2032',
    stcwPSSRExp: '03.01.2032',
  });
  // No file is expected although the entry has one: the wallet's date returns before the document
  // is looked at.
  expect(row('Gemi Adamı Cüzdanı', account)).toEqual({ date: '06.06.2031', isVerified: true });
});
