/*
 * Checks how a seafarer's own entries and one shared registry record are combined into cards,
 * counts and new entries. The clock stands still, so the expected day counts hold whenever the
 * tests run. The first table walks both sides of the limits between the validity periods, and the
 * later cases cover agreement, conflict, counting and a repeated takeover of registry data.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { DocumentEntry } from './documentEntry';
import { registryEntries } from './registryEntries';
import { countWallet, walletCard } from './walletCard';

// Three in the afternoon, not midnight: a paper that ends on this very day must still give 0 days
// and not count as expired.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 0, 10, 15) }));
afterEach(() => void vi.useRealTimers());

const registry = {
  walletInfo: { number: 'S1', dateOfIssue: '', dateOfExpiry: '11.03.2026' },
  trainingCertificates: [{ name: 'Yangın Önleme', dateOfExpiry: '01.02.2030' }],
};

it.each([
  ['09.01.2026', 'expired', -1],
  ['10.01.2026', 'expiring_3m', 0],
  ['10.04.2026', 'expiring_3m', 90],
  ['11.04.2026', 'expiring_6m', 91],
  ['07.10.2026', 'expiring_9m', 270],
  ['08.10.2026', 'valid', 271],
  ['süresiz', 'no_date', null],
])('a paper until %s: %s', (expiryDate, status, days) => {
  expect(walletCard('passport', { passport: { expiryDate } }, registry)).toMatchObject({ status, days });
});

it.each<[string, DocumentEntry | undefined, object]>([
  ['no entry', undefined, { isRegistryBacked: true, hasConflict: false }],
  [
    'one that waits',
    { verificationStatus: 'pending', expiryDate: '1.1.2031' },
    { isRegistryBacked: true, hasConflict: false },
  ],
  ['the same date', { expiryDate: '01.02.2030' }, { isRegistryBacked: false, hasConflict: false }],
  ['another date', { expiryDate: '02.02.2030' }, { isRegistryBacked: false, hasConflict: true }],
])('registry and %s', (_, entry, card) => {
  expect(walletCard('stcw_fire', { stcw_fire: entry }, registry)).toMatchObject({
    ...card,
    shownDate: '01.02.2030',
  });
});

it("the seaman's book counts by the registry, and papers only from their entry on", () => {
  expect(countWallet(undefined, registry)).toEqual({ missing: 17 });
  const documents = {
    seaman_book: { expiryDate: '01.01.2040' },
    coc: null,
    sea_service: { date: '01.01.2026' },
  };
  // The registry's 11.03.2026 is 60 days away and outweighs the entry's 2040. The null entry stays
  // missing and the one without an expiry date has no limit, so 17 - 2 = 15 are missing.
  expect(countWallet(documents, registry)).toEqual({ missing: 15, expiring_3m: 1, no_date: 1 });
});

it('the registry has nothing more to say once its word is written', () => {
  const changed = registryEntries({ passport: { expiryDate: '01.01.2030' } }, registry);
  expect(Object.keys(changed)).toEqual(['seaman_book', 'stcw_fire']);
  expect(changed.seaman_book).toMatchObject({ issueDate: null, documentNumber: 'S1', date: '10.01.2026' });
  // Fed with its own result, the function finds nothing left to change.
  expect(registryEntries(changed, registry)).toEqual({});
});
