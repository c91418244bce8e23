/*
 * Checks the two scores apart from each other: one adds rank and documents, the other looks at the
 * rank alone. Documents are given both as an object by type and as a list.
 */
import { expect, test } from 'vitest';
import { calculateMatchScore, rankMatchScore } from './matchScore';

const MASTER = 'Kaptan (Master)';
const ALL = ['seaman_book', 'passport', 'health_report', 'stcw_cert', 'criminal_record', 'vaccine_card'];
const stored = (field: object, types = ALL) => Object.fromEntries(types.map((type) => [type, field]));
const uploaded = ALL.map((type) => ({ type, uploaded: true }));

// Two of six documents give 100 / 6, rounded to 17, on top of 50 for the rank.
test.each([
  ['ranks that fit and two documents', 'Kaptan', stored({ url: 'x' }, ALL.slice(0, 2)), 67],
  ['everything', MASTER, stored({ hasFile: true }), 100],
  ['documents as a list', MASTER, uploaded, 100],
  ['a rank within the other', '2. Kaptan (Chief Officer)', undefined, 40],
  ['registry dates without files', 'Aşçı (Cook)', stored({ expiryDate: '01.01.2030' }), 0],
])('%s', (_, position, documents, score) => {
  expect(calculateMatchScore({ position: MASTER }, { position, documents: documents as never })).toBe(score);
});

// Ranks are compared in lower case and without brackets, so "kaptan" equals "Kaptan (Master)".
test('the goal stands in for a missing rank', () => {
  expect(calculateMatchScore({ position: MASTER }, { goal: 'kaptan' })).toBe(50);
  expect(calculateMatchScore({ position: MASTER }, null)).toBe(0);
});

// The two chief engineers get only 40: their common English title is cut off with the brackets,
// and no family fits both remaining names.
test.each([
  [MASTER, MASTER, 100],
  [MASTER, '2. Kaptan (Chief Officer)', 85],
  ['Makine Zabiti (Watchkeeping Engineer)', 'Vardiya Zabiti (Watchkeeping Officer)', 70],
  ['Başmakinist (Chief Engineer)', 'Baş Mühendis (Chief Engineer)', 40],
  ['', MASTER, 0],
])('%s for a post as %s: %i', (own, wanted, score) => {
  expect(rankMatchScore({ position: own }, { position: wanted })).toBe(score);
});
