import { Timestamp } from 'firebase/firestore';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Application } from './application';
import {
  canTransition,
  formatRemainingTTL,
  interviewPlanOf,
  isApplicationLocked,
  parseHandshakeDateString,
} from './interview';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => vi.useRealTimers());
const inMs = (ms: number) => Timestamp.fromMillis(Date.now() + ms);

test.each([
  [72 * 3_600_000 - 1000, '71s 59dk'],
  [3_661_000, '1s 1dk'],
  [61_000, '1dk 1sn'],
  [59_999, '59sn'],
  [0, 'Süre doldu'],
])('%i ms left: %s', (ms, text) => expect(formatRemainingTTL({ ttlExpiry: inMs(ms) })).toBe(text));

test('a request without a deadline has lapsed, a lock without an end holds nobody', () => {
  expect(formatRemainingTTL({})).toBe('Süre doldu');
  expect(isApplicationLocked({ applicationLocked: true })).toBe(false);
  expect(isApplicationLocked({ applicationLocked: true, lockUntil: inMs(1) })).toBe(true);
  expect(isApplicationLocked({ applicationLocked: false, lockUntil: inMs(1) })).toBe(false);
});

test.each([
  ['15.06.2026 14:00', new Date(2026, 5, 15, 14)],
  [' 15.06.2026 ', new Date(2026, 5, 15)],
  ['32.01.2026 09:30', new Date(2026, 1, 1, 9, 30)],
  ['abc', null],
  ['15.06', null],
  ['15.06.2026 akşam', null],
  ['', null],
])('the slot "%s"', (text, date) => expect(parseHandshakeDateString(text)).toEqual(date));

test.each([
  [undefined, undefined],
  [null, undefined],
  [{}, []],
  [{ dates: null }, []],
  [{ dates: '15.06.2026 14:00' }, ['15.06.2026 14:00']],
  [{ dates: ['a', '', null, 7] }, ['a', '']],
])('the times in the stored plan %j', (handshakeDetails, dates) =>
  expect(interviewPlanOf({ handshakeDetails } as Application)?.dates).toEqual(dates),
);

test.each([
  ['pending', 'interview_requested', true],
  ['reschedule_requested', 'interview_confirmed', true],
  ['pending', 'rejected', false],
  ['rejected', undefined as never, false],
])('from %s to %s: %s', (from, to, may) => expect(canTransition(from, to)).toBe(may));
