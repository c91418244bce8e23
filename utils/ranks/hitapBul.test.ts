/*
 * Checks the form of address for each kind of rank, with and without a name, and so the order of
 * the rules.
 */
import { expect, test } from 'vitest';
import { hitapBul } from './hitapBul';

// The name has stray spaces and a second word on purpose: only "Ada" may appear in an answer.
test.each([
  ['Kaptan (Master)', 'Kaptanım'],
  ['2. Kaptan (Chief Officer)', 'Efendi Kaptan'],
  ['Yat Kaptanı, 3 . Kaptan', 'Efendi Kaptan'],
  ['Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)', 'Efendi Kaptan'],
  ['Makine Zabiti (Watchkeeping Engineer)', 'Çarkçım'],
  ['BAŞ  MÜHENDİS', 'Çarkçıbaşım'],
  ['Elektrik Zabiti (ETO)', 'Ada'],
  ['Güverte Stajyeri (Deck Cadet)', 'Kadet'],
  ['Usta Gemici (Able Seaman)', 'Ada usta'],
  ['Makine Lostromosu (Donkeyman)', 'Reis'],
  ['', 'Ada'],
])('%s', (position, hitap) => expect(hitapBul(position, ' Ada  Kıyı')).toBe(hitap));

test('without a name', () => {
  expect(['ETO', 'Kamarot', 'Fitter', undefined].map((rank) => hitapBul(rank))).toEqual([
    'Zabit',
    'Denizci',
    'Usta',
    'Denizci',
  ]);
});
