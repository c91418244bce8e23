import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AlertProvider } from '@/components/core/alerts/AlertProvider';
import type { MarketSnapshot } from '@/services/career/marketSnapshot';
import type { JobPost } from '@/services/jobs/jobPost';
import { useJobSheet } from './useJobSheet';

const post = (id: string): JobPost => ({ id, status: 'active', title: id });
const readJob = vi.hoisted(() => vi.fn());
vi.mock('@/services/jobs/readJobPage', () => ({ readJob }));

test('a post that comes late does not take the place of the one that was pressed after it', async () => {
  let come = (_: JobPost) => {};
  readJob.mockReturnValue(new Promise((resolve) => (come = resolve)));
  const snapshot = { jobs: [post('near')] } as unknown as MarketSnapshot;
  const { result } = renderHook(() => useJobSheet({ account: null, snapshot, onCompleteProfile: () => {} }), {
    wrapper: AlertProvider,
  });
  const shown = () => result.current[0]?.props.job.id;
  const [, open] = result.current;
  const far = open({ jobId: 'far', position: 'Aşçı' });
  await act(() => open({ jobId: 'near', position: 'Aşçı' }));
  expect(shown()).toBe('near');
  await vi.waitUntil(() => readJob.mock.calls.length > 0);
  await act(async () => {
    come(post('far'));
    await far;
  });
  expect(shown()).toBe('near');
});
