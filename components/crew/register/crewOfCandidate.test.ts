/*
 * Checks how the text of a candidate turns into the first values of a new member: usable fields
 * are taken over, unreadable text gives null, and values of a wrong type are left out.
 */
import { expect, test } from 'vitest';
import { EMPTY_CREW } from '@/utils/crew/crewRecord';
import { crewOfCandidate } from './crewOfCandidate';

// The empty name is passed over, so displayName fills it.
test('a candidate in the address becomes a new member', () => {
  const candidate = {
    name: '',
    displayName: 'Ada Kıyı',
    position: '3. Kaptan (2nd Officer)',
    documents: { passport: { expiryDate: '01.02.2030', verificationStatus: 'verified' } },
  };
  expect(crewOfCandidate(JSON.stringify(candidate))).toEqual({
    ...EMPTY_CREW,
    name: 'Ada Kıyı',
    rank: '3. Kaptan (2nd Officer)',
    passportExp: '01.02.2030',
  });
});

// The first fails to parse; the other two parse, but to null and to a string instead of an object.
test.each(['{', 'null', '"Ada"'])('%s is no candidate', (json) => {
  expect(crewOfCandidate(json)).toBeNull();
});

test('only texts are taken over', () => {
  const hostile = {
    name: { toString: 'x' },
    phone: 5,
    gemiadamiData: { trainingCertificates: 7 },
    documents: { passport: { expiryDate: { a: 1 }, verificationStatus: 'verified' } },
  };
  expect(crewOfCandidate(JSON.stringify(hostile))).toEqual(EMPTY_CREW);
});
