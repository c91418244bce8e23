/*
 * Checks which dates an account adds to a crew record, and which source wins when several know the
 * same field.
 */
import { expect, test } from 'vitest';
import { missingCrewDates } from './missingCrewDates';

/**
 * The cast lets a certificate do with the two properties that missingCrewDates reads.
 */
const certificate = (name: string, dateOfExpiry: string) => ({ name, dateOfExpiry }) as never;
const verified = (expiryDate: string) => ({ expiryDate, verificationStatus: 'verified' });

test('the registry fills what is empty, verified documents what it does not know', () => {
  const member = { seamanBookExp: '01.01.2030' };
  const account = {
    gemiadamiData: {
      walletInfo: { dateOfExpiry: '02.02.2031' } as never,
      trainingCertificates: [
        certificate('Yangın Önleme', '03.03.2027'),
        certificate('Yangın Önleme ve Yangınla Mücadele', '03.03.2028'),
      ],
    },
    documents: {
      passport: verified('04.04.2032'),
      stcw_fire: verified('05.05.2033'),
      health_report: { expiryDate: '06.06.2027', verificationStatus: 'pending' },
    },
  };
  // The record has its own seaman's book date, so the wallet's is not returned. The fire date of
  // the registry keeps out the document's 2033, and a pending document gives no date.
  expect(missingCrewDates(member, account)).toEqual({
    stcwFireExp: '03.03.2028',
    passportExp: '04.04.2032',
  });
});

test('a certificate dates its own field or none', () => {
  const account = {
    gemiadamiData: { trainingCertificates: [certificate('Survival Craft and Rescue Boats', '01.01.2029')] },
  };
  expect(missingCrewDates({}, account)).toEqual({ stcwPSCRExp: '01.01.2029' });
  // The same certificate adds nothing once the record has a date, even an earlier one.
  expect(missingCrewDates({ stcwPSCRExp: '01.01.2028' }, account)).toEqual({});
});

test('without a registry record the account says nothing', () => {
  expect(missingCrewDates({}, { documents: { passport: verified('04.04.2032') } })).toEqual({});
});
