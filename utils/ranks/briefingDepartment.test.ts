/*
 * Checks that engine words are tried before deck words: "Elektrik Zabiti" also holds "zabit" and
 * "Makine Lostromosu" also "lostromo", yet both belong to the engine.
 */
import { expect, test } from 'vitest';
import { briefingDepartment } from './briefingDepartment';

test.each([
  ['Baş Mühendis (Chief Engineer)', 'engine'],
  ['Elektrik Zabiti (ETO)', 'engine'],
  ['Makine Lostromosu (Donkeyman)', 'engine'],
  ['Kaptan (Master)', 'deck'],
  ['GÜVERTE LOSTROMOSU', 'deck'],
  ['Aşçı (Cook)', 'general'],
  ['', 'general'],
  [undefined, 'general'],
])('%s: %s', (rank, department) => {
  expect(briefingDepartment(rank)).toBe(department);
});
