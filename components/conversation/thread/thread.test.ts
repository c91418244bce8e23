/*
 * Checks the decisions of a thread that need no DOM: whether it goes to new messages by itself,
 * and which messages of a new list came after or before the known ones.
 */
import { expect, test } from 'vitest';
import { addedAtEnd, isPrepended } from './messageList';
import { followsNew, ROOM_RULE } from './scrollRule';

// At 599 the thread follows and at 600 it no longer does, as the limit itself is excluded.
test.each([
  { distance: 0, isAtEnd: true, own: false, follows: true },
  { distance: 599, isAtEnd: false, own: false, follows: true },
  { distance: 600, isAtEnd: false, own: false, follows: false },
  { distance: 900, isAtEnd: true, own: false, follows: true }, // what has grown since the reader was there
  { distance: 9000, isAtEnd: false, own: true, follows: true },
])('a room at $distance px, own message: $own', ({ own, follows, ...place }) => {
  expect(followsNew(own, place, ROOM_RULE)).toBe(follows);
});

test('a thread that never follows others still follows its reader', () => {
  const rule = { ...ROOM_RULE, follows: 0 };
  expect(followsNew(false, { distance: 0, isAtEnd: true }, rule)).toBe(false);
  expect(followsNew(true, { distance: 0, isAtEnd: true }, rule)).toBe(true);
});

const list = (ids: string) => [...ids].map((id) => ({ id }));
const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id).join('');

// From "ab1" to "abcd" the 1 is gone, so b is the last known message and "cd" is new. From an
// empty list all are new and none count as older.
test.each([
  ['abc', 'abcde', 'de', false],
  ['abc', 'xyabc', '', true],
  ['abc', 'xabcd', 'd', true],
  ['ab1', 'abcd', 'cd', false], // one that waited has been sent
  ['abc', 'abc', '', false],
  ['', 'ab', 'ab', false],
])('from "%s" to "%s" comes "%s"; older ones: %s', (before, now, added, older) => {
  expect(idsOf(addedAtEnd(list(before), list(now)))).toBe(added);
  expect(isPrepended(list(before), list(now))).toBe(older);
});
