import { expect, it } from 'vitest';
import { readSchedule } from './schedule.js';

/** Istanbul is three hours ahead of UTC; 2026-12-31 is a Thursday. */
it.each([
  ['every 5 minutes', '2026-12-31T00:10Z', '2026-12-31T00:11Z'],
  ['every 2 hours', '2026-12-31T02:00Z', '2026-12-31T03:00Z'],
  ['every day 03:00', '2026-12-31T00:00Z', '2026-12-31T03:00Z'],
  ['every thursday 23:30', '2026-12-31T20:30Z', '2026-12-30T20:30Z'],
  ['every mon,thu 09:05', '2026-12-31T06:05Z', '2026-12-29T06:05Z'],
  ['0 3 1 jan *', '2027-01-01T00:00Z', '2026-12-31T00:00Z'],
  ['*/20 8-10 * * 1-5', '2026-12-31T06:40Z', '2026-12-31T08:00Z'],
  ['0 0 13 * 7', '2026-12-26T21:00Z', '2026-12-30T21:00Z'],
  ['0 0 13 * 7', '2026-12-12T21:00Z', '2026-12-13T21:00Z'],
])('%s runs at %s and not at %s', (schedule, due, notDue) => {
  const isDue = readSchedule(schedule, 'Europe/Istanbul');
  expect([isDue(new Date(due)), isDue(new Date(notDue))]).toEqual([true, false]);
});

it.each(['', 'sometimes', '61 * * * *', '* * * *', '5-1 * * * *', '*/0 * * * *', 'a * * * *'])(
  'does not guess what %j means',
  (schedule) => {
    expect(() => readSchedule(schedule, 'UTC')).toThrow('not understood');
  },
);
