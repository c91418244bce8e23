/*
 * Checks how cut-off JSON is closed, and the lenient reading that shortens the text until its
 * repaired form parses.
 */
import { expect, test } from 'vitest';
import { parseLooseJson, repairTruncatedJson } from './looseJson';

test.each([
  ['{"a": [1, 2', '{"a": [1, 2]}'],
  ['{"a": "b', '{"a": "b"}'],
  ['{"a": 1, ', '{"a": 1}'],
  ['{"a": "x \\" {', '{"a": "x \\" {"}'],
  ['[{"a": 1]', '[{"a": 1]}]'], // a closer that does not fit closes nothing
  [' Merhaba, ', 'Merhaba,'],
])('%s is closed as %s', (cut, closed) => {
  expect(repairTruncatedJson(cut)).toBe(closed);
});

// Once the whole text fails to parse, at least one character goes before the first repair: "[1, 2"
// becomes "[1, " and then [1].
test.each<[string | null, unknown]>([
  ['```json\n{"a": 1}\n```', { a: 1 }],
  ['{"verdict": "UYGUN", "strengths": ["Rüt', { verdict: 'UYGUN', strengths: ['Rü'] }],
  ['{"a": 1, "b', { a: 1 }],
  ['{"a": tru', {}],
  ['[1, 2', [1]],
  ['Merhaba {"a": 1}', null],
  [null, null],
])('%s is read as far as it goes', (text, value) => {
  expect(parseLooseJson(text)).toEqual(value);
});
