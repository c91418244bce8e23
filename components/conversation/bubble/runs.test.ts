import { expect, test } from 'vitest';
import { dayLabel } from './dayLabel';
import { runOf, type Said } from './runs';

const said = (senderId: string, ...moment: [number, number, number, number, number] | []): Said => ({
  senderId,
  createdAt: moment.length ? new Date(...moment).getTime() : undefined,
});
const LATE = said('ada', 2026, 11, 30, 23, 59);
const EARLY = said('ada', 2026, 11, 31, 0, 1);
const NEXT = said('ada', 2026, 11, 31, 0, 2);
const OTHER = said('poyraz', 2026, 11, 31, 0, 3);

test.each([
  ['the only one', undefined, EARLY, undefined, { startsDay: true, continues: false, goesOn: false }],
  ['across midnight', LATE, EARLY, NEXT, { startsDay: true, continues: false, goesOn: true }],
  [
    'within a run',
    EARLY,
    NEXT,
    said('ada', 2026, 11, 31, 0, 3),
    { startsDay: false, continues: true, goesOn: true },
  ],
  ['before another person', EARLY, NEXT, OTHER, { startsDay: false, continues: true, goesOn: false }],
])('%s', (_, before, message, after, run) => {
  expect(runOf(message, before, after)).toEqual(run);
});

test.each([
  [new Date(2026, 11, 31, 0, 1), 'Bugün'],
  [new Date(2026, 11, 30, 0, 1), 'Dün'],
  [new Date(2026, 11, 29, 23, 59), '29 Aralık'],
  [new Date(2025, 11, 31), '31 Aralık 2025'],
])('the day line of %s', (date, label) => {
  expect(dayLabel(date.getTime(), true, new Date(2026, 11, 31, 23, 0))).toBe(label);
});
