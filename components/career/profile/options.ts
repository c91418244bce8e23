/*
 * Builds lists of value and label pairs from plain texts. Value and label are the same string, so
 * 'Lise' becomes { value: 'Lise', label: 'Lise' }, and rewording an entry also changes the value
 * that is chosen.
 */
import { POSITIONS } from '@/utils/ranks/positions';

const asOptions = (texts: readonly string[]) => texts.map((text) => ({ value: text, label: text }));

export const RANK_OPTIONS = asOptions(POSITIONS);

export const FOREIGN_LANGUAGES = asOptions([
  'İngilizce',
  'Almanca',
  'Fransızca',
  'İspanyolca',
  'Rusça',
  'Arapça',
  'Çince',
  'Japonca',
  'Portekizce',
  'İtalyanca',
  'Korece',
  'Hollandaca',
  'İsveççe',
  'Norveççe',
  'Danca',
]);

export const LANGUAGE_LEVELS = asOptions(['A1', 'A2', 'B1', 'B2', 'C1', 'C2']);

export const DEGREE_OPTIONS = asOptions(['Lise', 'Ön Lisans', 'Lisans', 'Yüksek Lisans', 'Doktora']);
