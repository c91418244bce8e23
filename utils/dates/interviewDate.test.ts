/*
 * Checks which written interview dates are accepted, and how a list of them is judged against a
 * given moment. Every date is local time, in the parser and in the expected values alike.
 */
import { expect, test } from 'vitest';
import { doubtfulDates, parseInterviewDate } from './interviewDate';

test('every accepted form gives the same local time', () => {
  const two = new Date(2026, 5, 15, 14);
  for (const text of ['15.06.2026 14:00', ' 15/6/2026 14:00', '2026-06-15 14:00', '2026-06-15T14:00:00'])
    expect(parseInterviewDate(text)).toEqual(two);
  // The pattern has no end anchor and its time is optional, so "15.06.2026 1" still matches as a
  // day alone, at midnight.
  for (const text of ['15.06.2026', '15.06.2026 1']) expect(parseInterviewDate(text)?.getHours()).toBe(0);
});

test('no day or time that the calendar does not have', () => {
  // 15.06.2023 is a real day, but lies before the first accepted year, 2024.
  const wrong = [
    '31.06.2026 10:00',
    '32.01.2026',
    '15.13.2026',
    '15.06.2023 10:00',
    '29.02.2027',
    'yarın',
    '',
  ];
  for (const text of [...wrong, '15.06.2026 24:00', '15.06.2026 10:60'])
    expect(parseInterviewDate(text), text).toBeNull();
});

test('unreadable dates are told before past ones; empty ones do not count', () => {
  const now = new Date(2026, 5, 15, 14).getTime();
  const past = '15.06.2026 14:00';
  // Places are indexes into the list as given, so the empty first entry still counts as place 0.
  expect(doubtfulDates(['', past, '31.06.2026'], now)).toEqual({ reason: 'unreadable', places: [2] });
  // A date equal to `now` is already past.
  expect(doubtfulDates(['  ', past], now)).toEqual({ reason: 'past', places: [1] });
  expect(doubtfulDates(['15.06.2026 14:01', '', '16.06.2026'], now)).toBeUndefined();
  // The last one passes, because its trailing blank is trimmed before the comparison.
  const halfTyped = ['15.06.2027 14:3', '15.08.2027 14', '15.08.2027 '];
  expect(doubtfulDates(halfTyped, now)).toEqual({ reason: 'unreadable', places: [0, 1] });
});
