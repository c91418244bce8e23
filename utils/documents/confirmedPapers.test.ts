/*
 * Checks which fields `confirmedPapers` writes for a registry record, given an account that
 * already holds a seaman's book. The book and the STCW certificate are confirmed independently,
 * each only when the record gives it an expiry date.
 */
import { expect, test } from 'vitest';
import { confirmedPapers } from './confirmedPapers';
import type { GemiadamiData, TrainingCertificate } from './gemiadami';

const record = (walletInfo: GemiadamiData['walletInfo'], ...trainingCertificates: TrainingCertificate[]) =>
  ({ walletInfo, trainingCertificates }) as GemiadamiData;
/**
 * The records below have no issue date, so this one must be kept.
 */
const stored = { seaman_book: { issueDate: '01.01.2020', documentNumber: 'S1' } };
const rule = 'VI/1-1';

// A wallet number without an expiry date confirms nothing.
test.each([
  ['neither', record({ number: 'S2' }), undefined, undefined],
  ['the book', record({ dateOfExpiry: '01.01.2030' }), '01.01.2030', undefined],
  ['STCW by rule', record({}, { name: 'Aşçı' }, { stcwRule: rule, dateOfExpiry: 'x' }), undefined, 'x'],
  ['STCW by name', record({}, { name: 'Temel STCW', dateOfExpiry: 'x' }), undefined, 'x'],
  [
    'no later STCW certificate',
    record({}, { stcwRule: rule }, { stcwRule: rule, dateOfExpiry: 'x' }),
    undefined,
    undefined,
  ],
])('a record confirms %s', (_, found, book, stcw) => {
  const change = confirmedPapers(found, stored, '01.12.2026');
  expect(change['documents.seaman_book.expiryDate']).toBe(book);
  expect(change['documents.stcw_cert.expiryDate']).toBe(stcw);
  // Counting the keys proves that nothing else is written: six fields for the book, four for STCW.
  expect(Object.keys(change)).toHaveLength((book ? 6 : 0) + (stcw ? 4 : 0));
  if (book) expect(change['documents.seaman_book.issueDate']).toBe('01.01.2020');
});
