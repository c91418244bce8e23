/*
 * Holds the shared samples against both functions: names come back unchanged, refused texts give
 * their group's reason and an empty text.
 */
import { expect, test } from 'vitest';
import { asName, whyNoName } from './asName';
import { NAMES, NO_NAMES } from './asName.cases';

test.each(NAMES)('%s is a name', (name) => {
  expect(asName(name)).toBe(name);
});

test.each(Object.entries(NO_NAMES).flatMap(([why, texts]) => texts.map((text) => [text, why])))(
  '%j is none: %s',
  (text, why) => {
    expect(whyNoName(text!)).toBe(why);
    expect(asName(text)).toBe('');
  },
);

test('what is empty or no text is no name', () => {
  // The 7 shows that figures are not turned into text.
  for (const value of [' ', undefined, null, 7, { name: 'Ali' }]) expect(asName(value)).toBe('');
});
