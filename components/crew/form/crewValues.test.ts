/*
 * Checks when `typedOver` empties the first day of duty and when it leaves it alone.
 */
import { expect, test, vi } from 'vitest';
import { EMPTY_CREW } from '@/utils/crew/crewRecord';
import { typedOver } from './crewValues';

/**
 * No ship and six months from April 2026: over by the day set below, whereas twelve months would
 * still be running.
 */
const onLeave = { ...EMPTY_CREW, joinDate: '01.04.2026', contractMonths: '6' };

test.each([
  ['a ship for somebody whose contract has ended asks for a new day', onLeave, { vessel: 'M/V A' }, ''],
  ['a longer contract still runs', onLeave, { vessel: 'M/V A', contractMonths: '12' }, '01.04.2026'],
  ['a typed day stays', onLeave, { vessel: 'M/V A', joinDate: '05.01.2027' }, '05.01.2027'],
  ['without a ship nothing changes', onLeave, { name: 'Efe' }, '01.04.2026'],
  ['nor on board', { ...onLeave, vessel: 'M/V A' }, { vessel: 'M/V B' }, '01.04.2026'],
])('%s', (_, before, typed, joinDate) => {
  vi.setSystemTime('2026-12-31T12:00:00Z');
  expect(typedOver(before, typed).joinDate).toBe(joinDate);
});
