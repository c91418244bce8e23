/*
 * Checks which post `useJobSheet` ends up showing when answers come late or a post has closed. The
 * server read is replaced by `readJob`, and the connection is reported as present. For the late
 * answers, `start` presses the card "far" and leaves its read hanging; the test then does
 * something else and calls `answer` to let the read finish. The sheet is not rendered: the tests
 * read the job from the props of the element that the hook returns.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import { Router, RouterContext } from '@/router';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';
import type { JobPost } from '@/services/jobs/jobPost';
import type { CareerTab } from './head/CareerTabSwitcher';
import { useJobSheet } from './useJobSheet';

const post = (id: string): JobPost => ({ id, status: 'active', title: id });
/**
 * Hoisted because `vi.mock` is moved above the imports, and its factory needs this function by
 * then.
 */
const readJob = vi.hoisted(() => vi.fn());
vi.mock('@/services/jobs/readJobPage', () => ({ readJob }));
vi.mock('@/services/backend/connection', () => ({
  isConnected: () => true,
  subscribeConnection: () => () => {},
}));

const router = new Router('/career', false);
const wrapper = ({ children }: { children: ReactNode }) => (
  <RouterContext value={router}>
    <AlertProvider>{children}</AlertProvider>
  </RouterContext>
);

async function start() {
  // Does nothing until "far" is read; then the mock puts the resolver of that pending read here.
  let come = (_: JobPost) => {};
  readJob
    .mockReset()
    .mockImplementation((id: string) =>
      id === 'far' ? new Promise((resolve) => (come = resolve)) : Promise.resolve(post(id)),
    );
  const snapshot = { jobs: [post('near')] } as unknown as MarketSnapshot;
  const { result, rerender } = renderHook(
    (tab: CareerTab) => useJobSheet({ tab, account: null, snapshot, onCompleteProfile: () => {} }),
    { wrapper, initialProps: 'ai_mentor' },
  );
  const [, open] = result.current;
  // Deliberately not awaited: it cannot settle before `answer` calls `come`.
  const opened = open({ jobId: 'far', position: 'Aşçı' });
  const answer = async () => {
    // The hook imports `findJob` on demand, so the read starts a little after the press. Calling
    // `come` earlier would resolve nothing, and `opened` would hang.
    await vi.waitUntil(() => readJob.mock.calls.length > 0);
    await act(async () => {
      come(post('far'));
      await opened;
    });
  };
  // The tab is the hook's whole initial prop, so `rerender` with another tab is the same as
  // turning to it.
  return { open, answer, openTab: rerender, shown: () => result.current[0]?.props.job.id };
}

test('a post that comes late does not take the place of the one that was pressed after it', async () => {
  const { open, answer, shown } = await start();
  await act(() => open({ jobId: 'near', position: 'Aşçı' }));
  expect(shown()).toBe('near');
  await answer();
  expect(shown()).toBe('near');
});

test('a post that comes late does not cover the profile to which one has turned', async () => {
  const { answer, openTab, shown } = await start();
  openTab('edit');
  await answer();
  expect(shown()).toBeUndefined();
});

test.each([
  ['an open post opens', 'active', [post('one')], 'one'],
  ['one that has closed since the market was read does not', 'closed', [post('one')], undefined],
  ['nor without a market', 'closed', undefined, undefined],
] as const)('%s', async (_, status, jobs, id) => {
  // Replaces the implementation that `start` left on the shared mock. In the closed case the
  // snapshot still lists the post, yet the status read here decides.
  readJob.mockResolvedValue({ ...post('one'), status });
  const snapshot = jobs ? ({ jobs } as unknown as MarketSnapshot) : null;
  const { result } = renderHook(
    () => useJobSheet({ tab: 'ai_mentor', account: null, snapshot, onCompleteProfile: () => {} }),
    { wrapper },
  );
  await act(() => result.current[1]({ jobId: 'one', position: 'Aşçı' }));
  expect(result.current[0]?.props.job.id).toBe(id);
});
