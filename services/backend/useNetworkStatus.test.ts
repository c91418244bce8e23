import { expect, test } from 'vitest';
import { isSlowLine } from './useNetworkStatus';

test.each([
  ['cellular', '2g', true],
  ['cellular', 'slow-2g', true],
  ['cellular', '3g', false],
  ['wifi', '2g', false],
  [undefined, undefined, false],
])('a line of type %s and speed %s is slow: %s', (type, effectiveType, slow) => {
  expect(isSlowLine({ type, effectiveType })).toBe(slow);
});
