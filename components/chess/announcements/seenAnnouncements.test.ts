// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { deviceStore } from '@/services/deviceStore';
import { seenAnnouncements } from './seenAnnouncements';

test('the last thirty are remembered, for each account on its own', () => {
  // A stored value that is no list must count as an empty one.
  deviceStore.write('@keldo_chess_round_intro_ada', 'no list');
  const seen = seenAnnouncements('ada');
  // These are 31 keys for 30 places: r0 drops out and r1 is the oldest kept.
  for (let round = 0; round <= 30; round++) seen.add(`cup:r${round}`);
  // A second instance shows that the keys live in the store.
  const later = seenAnnouncements('ada');
  expect([later.has('cup:r0'), later.has('cup:r1'), later.has('cup:r30')]).toEqual([false, true, true]);
  expect(seenAnnouncements('bora').has('cup:r30')).toBe(false);
});
