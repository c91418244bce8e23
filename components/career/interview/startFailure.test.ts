import { expect, test } from 'vitest';
import { startFailure } from './startFailure';

test.each([
  ['Bugünkü mülakat limitin doldu; yarın yeniden deneyebilirsin.', 'en', /high demand/],
  ['RESOURCE_EXHAUSTED on the network', 'tr', /oldukça yoğun/],
  ['network unavailable', 'tr', /internet bağlantınızı/],
  ['internal', 'en', /^Failed to load/],
] as const)('"%s" is told in %s', (message, language, expected) =>
  expect(startFailure(new Error(message), language)).toMatch(expected),
);
