/*
 * Checks how the number of critical crew members turns into a health score and a tone, including
 * both tone limits and the floor at zero.
 */
import { expect, test } from 'vitest';
import type { CrewMember } from '@/services/crew/crewMember';
import { fleetHealth, healthTone } from './fleetHealth';

const member = (fields: object) => ({ id: 'x', ...fields }) as CrewMember;
const expired = member({ passportExp: '01.01.2020' });

// Two critical members give 100 - 20 = 80, which is no longer above 80 and so 'warn'; eleven would
// give -10 and are held at 0.
test.each([
  [0, 100, 'ok'],
  [1, 90, 'ok'],
  [2, 80, 'warn'],
  [3, 70, 'warn'],
  [4, 60, 'danger'],
  [11, 0, 'danger'],
] as const)('%i critical crew members', (count, health, tone) => {
  // The extra member without a vessel or dates must leave the score unchanged.
  const crew = [member({ vessel: '' }), ...Array(count).fill(expired)];
  expect(fleetHealth(crew)).toBe(health);
  expect(healthTone(health)).toBe(tone);
});

test('a record that cannot be judged does not count', () => {
  expect(fleetHealth([member({ passportExp: { seconds: 1 } })])).toBe(100);
});
