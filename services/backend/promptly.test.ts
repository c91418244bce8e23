import { expect, test, vi } from 'vitest';
import { promptly } from './promptly';

vi.mock('./restartClient', () => ({ restartClient: () => {} }));

const refused = Object.assign(new Error('refused'), { code: 'permission-denied' });
const lost = Object.assign(new Error('lost'), { code: 'unavailable' });

test.each([
  ['was refused when it was sent again', refused, true, 'stored'],
  ['was refused', refused, false, 'failed'],
  ['failed otherwise', lost, true, 'failed'],
])('a write that %s', async (_case, error, isThere, outcome) => {
  const write = promptly(Promise.reject(error), async () => isThere);
  expect(
    await write.then(
      () => 'stored',
      () => 'failed',
    ),
  ).toBe(outcome);
});
