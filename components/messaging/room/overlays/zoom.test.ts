/*
 * Checks the zoom arithmetic: wheel steps with their limits, and touches by one or two fingers.
 */
import { expect, it } from 'vitest';
import { scaleAfterWheel, viewAfterTouch } from './zoom';

const after = (steps: number, deltaY: number) =>
  Array.from({ length: steps }).reduce<number>((scale) => scaleAfterWheel(scale, deltaY), 1);

// 1.08^23 is about 5.87, while 1.08^24 would be 6.34 and stops at 6. Downwards 0.92^8 is about
// 0.513, and 0.92^9 would be 0.472.
it('grows and shrinks by wheel steps up to its limits', () => {
  expect(after(23, -100)).toBeCloseTo(5.87, 2);
  expect(after(24, -100)).toBe(6);
  expect(after(30, -100)).toBe(6);
  expect(after(8, 100)).toBeGreaterThan(0.5);
  expect(after(9, 100)).toBe(0.5);
});

it('keeps what two fingers hold under them', () => {
  const whole = { scale: 1, x: 0, y: 0 };
  const held = [
    { x: 40, y: 0 },
    { x: 60, y: 0 },
  ];
  const apart = [
    { x: 30, y: 10 },
    { x: 70, y: 10 },
  ];
  // The point at 50 lies at 100 in the picture of twice the size.
  expect(viewAfterTouch(whole, held, apart)).toEqual({ scale: 2, x: -50, y: 10 });
  // One finger has no span, so the scale stays and the picture moves by 10 each way.
  expect(viewAfterTouch({ ...whole, scale: 3 }, held.slice(1), apart.slice(1))).toEqual({
    scale: 3,
    x: 10,
    y: 10,
  });
});
