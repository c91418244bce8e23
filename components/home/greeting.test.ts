/*
 * Checks the greeting for hours on both sides of several limits, and the name shown when an
 * account has none or is missing.
 */
import { expect, test } from 'vitest';
import { displayNameOf, greetingAt } from './greeting';

test('the hour decides', () => {
  expect([4, 5, 11, 12, 14, 18, 22].map(greetingAt)).toEqual([
    'İyi Geceler',
    'Günaydın',
    'Günaydın',
    'Tünaydın',
    'İyi Günler',
    'İyi Akşamlar',
    'İyi Geceler',
  ]);
});

test('an account without a name is greeted by its address', () => {
  expect(displayNameOf({ email: 'ada@keldo.example' })).toBe('ada');
  expect(displayNameOf(null)).toBe('Denizci');
});
