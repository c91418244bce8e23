import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { type LiveSource, useLive } from './useLive';

type Ships = { names: string[]; loading: boolean };

test('a list whose code did not arrive says so, and comes with the line', async () => {
  const load: LiveSource<Ships>['load'] = async () => (owner, publish) => {
    publish({ names: [owner], loading: false });
    return () => {};
  };
  const source: LiveSource<Ships> = {
    start: () => ({ names: [], loading: true }),
    load: vi.fn(load).mockRejectedValueOnce(new TypeError('Failed to fetch')),
    failed: { loading: false },
  };
  const { result } = renderHook(() => useLive(source, 'pruva'));
  await waitFor(() => expect(result.current).toEqual({ names: [], loading: false }));
  act(() => void dispatchEvent(new Event('online')));
  await waitFor(() => expect(result.current.names).toEqual(['pruva']));
});
