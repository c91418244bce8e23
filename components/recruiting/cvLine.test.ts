/*
 * Checks that the figures are joined with a dot, that an empty list leaves no gap and that a
 * missing extract gives an empty text.
 */
import { expect, test } from 'vitest';
import { cvLine } from './cvLine';

test('a CV is told in figures', () => {
  const cvExtract = {
    denizDeneyimi: [{ sureAy: 3 }],
    karaDeneyimi: [],
    egitim: [{}],
    sertifikalar: ['a', 'b'],
  };
  expect(cvLine({ cvExtract })).toBe('1 deniz deneyimi · 1 eğitim · 2 sertifika');
  expect(cvLine({})).toBe('');
});
