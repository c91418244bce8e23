/*
 * Checks which questions a rank is offered, with the Turkish names that ranks carry here and with
 * no rank at all.
 */
import { expect, test } from 'vitest';
import { suggestionsFor } from './suggestions';

// The engine cadet must get the engineers' list although "stajyer" stands in the name too; that
// holds only while the engine entry comes before the cadets'.
test.each([
  ['2. Kaptan (Chief Officer)', 'Kaptan maaş ortalaması nedir?'],
  ['Yakınyol Kaptanı (Near Coastal Master)', 'Kaptan maaş ortalaması nedir?'],
  ['Başmakinist (Chief Engineer)', 'Mühendis maaş ortalaması nedir?'],
  ['Makine Stajyeri (Engine Cadet)', 'Mühendis maaş ortalaması nedir?'],
  ['Güverte Stajyeri (Deck Cadet)', 'Staj defteri nasıl doldurulur?'],
  ['Elektrik Zabiti (ETO)', 'Güncel gemiadamı maaşları nedir?'],
  [undefined, 'Güncel gemiadamı maaşları nedir?'],
])('%s may ask "%s"', (position, question) => {
  const offered = suggestionsFor(position, true);
  expect(offered).toContain(question);
  expect(offered).toHaveLength(5);
  // One fewer, since each list holds the upload question exactly once.
  expect(suggestionsFor(position, false)).toHaveLength(4);
});
