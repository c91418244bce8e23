/*
 * Checks that a verified CV adds to neither number and that an account without documents gives
 * zeros.
 */
import { expect, test } from 'vitest';
import { countPapers } from './countPapers';

const checked = { verificationStatus: 'verified' } as const;

// Of three documents, passport and health count and only passport is verified: 2 and 1.
test('an uploaded CV passes for no verified paper', () => {
  expect(countPapers({ documents: { cv: checked } })).toEqual({ total: 0, verified: 0 });
  const documents = { cv: checked, passport: checked, health: { verificationStatus: 'pending' } } as const;
  expect(countPapers({ documents })).toEqual({ total: 2, verified: 1 });
  expect(countPapers({})).toEqual({ total: 0, verified: 0 });
});
