import { expect, test } from 'vitest';
import { mergeLists } from './mergeLists';

test.each([
  { stored: 'ab', known: 'ab', wanted: 'abc', result: 'abc' },
  { stored: 'abx', known: 'ab', wanted: 'abc', result: 'abxc' }, // another device has added x
  { stored: 'abx', known: 'ab', wanted: 'b', result: 'bx' },
  { stored: 'a', known: 'ab', wanted: 'abc', result: 'ac' }, // … has removed b
  { stored: 'abc', known: 'ab', wanted: 'abc', result: 'abc' }, // … or this one, whose answer was lost
])('$known became $wanted here and $stored there: $result', ({ stored, known, wanted, result }) => {
  expect(mergeLists([...stored], [...known], [...wanted]).join('')).toBe(result);
});
