import { expect, test } from 'vitest';
import type { Application } from './application';
import { inListOrder } from './inListOrder';

const at = (seconds: number) => ({ seconds, nanoseconds: 0 });

test('newest first, everybody once, and those without a seafarer all', () => {
  const stored = [
    { id: 'old', candidateUid: 'ada', appliedAt: at(100) },
    { id: 'unreadable', candidateUid: 'su', appliedAt: '2026-12-01' },
    { id: 'created', candidateUid: 'can', createdAt: at(200) },
    { id: 'again', candidateUid: 'ada', appliedAt: at(300) },
    { id: 'milliseconds', appliedAt: 250_000 },
    { id: 'undated' },
    { id: 'same second', candidateUid: 'ece', appliedAt: { seconds: 200, nanoseconds: 5e8 } },
  ] as unknown as Application[];
  expect(inListOrder(stored).map(({ id }) => id)).toEqual([
    'undated',
    'again',
    'milliseconds',
    'created',
    'same second',
    'unreadable',
  ]);
});
