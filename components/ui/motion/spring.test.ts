/*
 * Compares the curve that `spring` writes into `linear()` with the spring of `motion`, with and
 * without a given mass.
 */
import { spring as reference } from 'motion';
import { expect, test } from 'vitest';
import { spring } from './spring';

test.each([
  { damping: 22, stiffness: 300, mass: 0.7 },
  { damping: 10, stiffness: 300 },
])('swings as a spring of these values does: %o', (values) => {
  const { duration, easing } = spring(values);
  const points = easing.slice('linear('.length, -1).split(',').map(Number);
  const expected = reference({ keyframes: [0, 1], restDelta: 1e-6, restSpeed: 1e-6, ...values });
  for (const [at, point] of points.entries()) {
    // Points are evenly spaced: of 5 over 800 ms, the second belongs to 200 ms.
    const time = (at / (points.length - 1)) * duration;
    expect(Math.abs(point - expected.next(time).value)).toBeLessThan(0.01);
  }
});
