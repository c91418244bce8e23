// @vitest-environment jsdom
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type LiveSource, useLive, type Watch } from './useLive';
import { useLoaded } from './useLoaded';

const line = vi.hoisted(() => ({ isThere: true, listeners: new Set<(isConnected: boolean) => void>() }));
vi.mock('./connection', () => ({
  checkConnection: async () => line.isThere,
  subscribeConnection: (listener: () => void) => {
    line.listeners.add(listener);
    return () => line.listeners.delete(listener);
  },
}));
beforeEach(() => {
  line.isThere = true;
});

type Ships = { items: string[] };
const sourceOf = (watch: Watch<Ships>): LiveSource<Ships> => ({
  start: () => ({ items: [] }),
  load: async () => watch,
});
const tellOwner: Watch<Ships> = (owner, publish) => {
  publish({ items: [owner] }, 'ready');
  return () => {};
};

test('a list whose code did not arrive says so, and comes with the line', async () => {
  const source = sourceOf(tellOwner);
  source.load = vi.fn(source.load).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const { result } = renderHook(() => useLive(source, 'pruva'));
  await waitFor(() => expect(result.current).toMatchObject({ items: [], status: 'failed' }));
  act(() => void dispatchEvent(new Event('online')));
  await waitFor(() => expect(result.current).toMatchObject({ items: ['pruva'], status: 'ready' }));
});

test('a list is not called empty before it is known who is there', () => {
  const page = renderHook(({ owner }: { owner?: string | null }) => useLive(sourceOf(tellOwner), owner), {
    initialProps: {},
  });
  expect(page.result.current.status).toBe('loading');
  page.rerender({ owner: null });
  expect(page.result.current.status).toBe('ready');
  act(() => page.result.current.reload());
  expect(page.result.current.status).toBe('ready');
});

test('listeners that are refused together get their second try', async () => {
  const watch = vi.fn(tellOwner).mockImplementationOnce((_owner, _publish, fail) => {
    fail();
    fail();
    return () => {};
  });
  const { result } = renderHook(() => useLive(sourceOf(watch), 'pruva'));
  await waitFor(() => expect(result.current).toMatchObject({ items: ['pruva'], status: 'ready' }));
  expect(watch).toHaveBeenCalledTimes(2);
});

test('no rendering shows the owner before, nor a late answer for one', async () => {
  const source = sourceOf(tellOwner);
  const answers = new Map<string, (value: string) => void>();
  const read = (key: string) => new Promise<string>((resolve) => answers.set(key, resolve));
  const drawn: [string, string | undefined, string | undefined][] = [];
  const page = renderHook(
    ({ owner }) => {
      const { items } = useLive(source, owner);
      const { value } = useLoaded(owner, read);
      drawn.push([owner, items[0], value]);
    },
    { initialProps: { owner: 'pruva' } },
  );
  await waitFor(() => expect(drawn.at(-1)).toEqual(['pruva', 'pruva', undefined]));
  page.rerender({ owner: 'rota' });
  await waitFor(() => expect(drawn.at(-1)).toEqual(['rota', 'rota', undefined]));
  await act(async () => answers.get('pruva')!('pruva'));
  await act(async () => answers.get('rota')!('rota'));
  expect(drawn.at(-1)).toEqual(['rota', 'rota', 'rota']);
  page.rerender({ owner: 'pruva' });
  for (const [owner, ...told] of drawn) for (const one of told) expect([owner, undefined]).toContain(one);
});

test('a failure is told after a second try, keeps what is known, and ends with the line or a press', async () => {
  const read = vi.fn(async () => 'Selin');
  const { result } = renderHook(() => useLoaded('pruva', read));
  await waitFor(() => expect(result.current).toMatchObject({ value: 'Selin', status: 'ready' }));

  read.mockRejectedValueOnce(new Error('internal'));
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ value: 'Selin', status: 'loading' });
  await waitFor(() => expect(result.current.status).toBe('ready'));
  expect(read).toHaveBeenCalledTimes(3);

  read.mockRejectedValueOnce(new Error('internal')).mockRejectedValueOnce(new Error('internal'));
  act(() => result.current.reload());
  await waitFor(() => expect(result.current).toMatchObject({ value: 'Selin', status: 'failed' }));
  expect(read).toHaveBeenCalledTimes(5);

  line.isThere = false;
  read.mockRejectedValueOnce(new Error('unavailable'));
  act(() => result.current.reload());
  await waitFor(() => expect(result.current.status).toBe('failed'));
  expect(read).toHaveBeenCalledTimes(6);
  act(() => {
    for (const tell of [...line.listeners]) tell(true);
  });
  await waitFor(() => expect(result.current.status).toBe('ready'));
});
