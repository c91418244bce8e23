/*
 * Checks how a stored result and an attempt combine into the standing of a listed exam, including
 * the older percentage field and a missing position.
 */
import { expect, test, vi } from 'vitest';
import { withStanding } from './loadExams';

// Importing loadExams pulls in the database module; the stub keeps a real one from being set up.
vi.mock('@/services/backend/db', () => ({ db: {} }));

test.each([
  [{ status: 'completed', score: 62.5 }, { status: 'ongoing', lastIndex: 3 }, 'completed', 62.5, 0],
  [{ status: 'completed', percentage: 70 }, null, 'completed', 70, 0],
  [undefined, { status: 'ongoing', lastIndex: 3 }, 'ongoing', null, 3],
  [undefined, { status: 'ongoing' }, 'ongoing', null, 0],
  [undefined, { status: 'completed' }, 'pending', null, 0],
] as const)('result %j and attempt %j: %s', (result, attempt, status, score, lastIndex) => {
  expect(withStanding({ id: 'e1' }, result, attempt)).toEqual({ id: 'e1', status, score, lastIndex });
});
