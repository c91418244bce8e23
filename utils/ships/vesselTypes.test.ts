/*
 * Runs the same free texts through the category, the standard type and the label, since each goes
 * its own way through ordered patterns. Then it checks that standard types survive a second pass
 * and that chips lead back to categories.
 */
import { expect, it, test } from 'vitest';
import {
  categorizeVesselType,
  filterChipToCategory,
  findStandardShipType,
  getFriendlyVesselType,
  SHIP_TYPE_OPTIONS,
} from './vesselTypes';

// Several rows fit more than one pattern and so pin the order of the tables: "Anchor Handling Tug
// Supply" also holds words near the offshore ones.
test.each([
  ['Anchor Handling Tug Supply', 'tugboat', 'Tug Boat', 'Römorkör'],
  ['Crew Boat', 'offshore', 'Offshore / İş Gemisi', 'Offshore / İş Gemisi'],
  ['Offshore Supply Vessel', 'offshore', 'Offshore / İş Gemisi', 'Offshore / İş Gemisi'],
  ['Ore/Oil Carrier', 'tanker', 'Oil Tanker', 'Tanker'],
  ['Product/Chemical Tanker', 'tanker', 'Chemical Tanker', 'Kimyasal Tanker'],
  ['LPG Tanker', 'tanker', 'LNG/LPG Carrier', 'Gaz Tankeri (LPG/LNG)'],
  ['Heavy Lift', 'general_cargo', 'Heavy Lift', 'Kuru Yük'],
  ['Refrigerated Cargo', 'general_cargo', 'General Cargo', 'Kuru Yük'],
  ['KONTEYNER', 'container', 'Container Ship', 'Konteyner'],
  ['Balıkçı Gemisi', 'balikci gemisi', 'Balıkçı Gemisi', 'Balıkçı Gemisi'],
  ['reefer', 'reefer', 'Reefer', 'Reefer'],
  [
    'buzkıran ve kılavuz gemisi (yeni)',
    'buzkiran ve kilavuz gemisi (yeni)',
    undefined,
    'Buzkıran ve kılavuz ge...',
  ],
  ['', '', '', 'Belirsiz'],
])('%s is filed under "%s", standard type %s, called %s', (type, category, standard, label) => {
  expect(categorizeVesselType(type)).toBe(category);
  // A row with undefined leaves this check out; an empty text is still compared.
  if (standard !== undefined) expect(findStandardShipType(type)).toBe(standard);
  expect(getFriendlyVesselType(type)).toBe(label);
});

it('keeps the standard types as they are', () => {
  // "Offshore / İş Gemisi" contains "ore", and only the lookbehind in the bulk pattern keeps it
  // from becoming a bulk carrier.
  expect(SHIP_TYPE_OPTIONS.map(findStandardShipType)).toEqual(SHIP_TYPE_OPTIONS);
});

test.each([
  ['Gaz Tankeri (LPG/LNG)', 'tanker'],
  ['Kuru Yük', 'general_cargo'],
  ['Römorkör', 'tugboat'],
  ['Yat / Yolcu', 'passenger_yacht'],
  ['Balıkçı Gemisi', 'balikci gemisi'],
  ['Tümü', ''],
])('the chip "%s" asks for "%s"', (chip, category) => expect(filterChipToCategory(chip)).toBe(category));
