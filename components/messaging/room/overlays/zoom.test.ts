import { expect, it } from 'vitest';
import { scaleAfterWheel } from './zoom';

const after = (steps: number, deltaY: number) =>
  Array.from({ length: steps }).reduce<number>((scale) => scaleAfterWheel(scale, deltaY), 1);

it('grows and shrinks by wheel steps up to its limits', () => {
  expect(after(23, -100)).toBeCloseTo(5.87, 2);
  expect(after(24, -100)).toBe(6);
  expect(after(30, -100)).toBe(6);
  expect(after(8, 100)).toBeGreaterThan(0.5);
  expect(after(9, 100)).toBe(0.5);
});
