/*
 * Drives the pool search hook inside a router, with the backend call and the alerts replaced by
 * mocks. `start` wraps the hook's calls in `act` and flattens its state into label, row ids,
 * `hasMore` and `searching`, so that one `toEqual` checks all four. The tests cover kept answers,
 * paging, overlapping searches and failures.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Router, RouterContext } from '@/router';
import { usePoolSearch } from './usePoolSearch';

/**
 * Hoisted because Vitest moves the `vi.mock` calls above the imports, where an ordinary constant
 * would not exist yet.
 */
const mocks = vi.hoisted(() => ({ showAlert: vi.fn(), ask: vi.fn() }));
vi.mock('@/components/core/alerts/AlertProvider', () => ({ useAlert: () => mocks }));
vi.mock('@/services/talentPool/talentPool', () => ({ searchTalentPool: mocks.ask }));
beforeEach(() => void vi.resetAllMocks());

/**
 * One letter is one candidate: `page('ab', 'b')` has the rows a and b and the cursor b.
 */
const page = (ids: string, nextCursor?: string) => ({ rows: [...ids].map((id) => ({ id })), nextCursor });
const told = () => mocks.showAlert.mock.calls.map(([{ title, message }]) => `${title}: ${message}`);

const router = new Router('/talent-pool', false);
const wrapper = ({ children }: { children: ReactNode }) => (
  <RouterContext value={router}>{children}</RouterContext>
);

function start() {
  const { result } = renderHook(() => usePoolSearch(), { wrapper });
  return {
    search: (text: string) => act(() => result.current.searchPool(text, true)),
    // Drops the promise, unlike `search`: waiting here for an answer that the test gives only
    // later would never end.
    begin: (text: string) => act(async () => void result.current.searchPool(text, true)),
    more: (byItself?: boolean) => act(async () => result.current.loadMorePool(byItself)),
    shown: () => {
      const { label, rows, hasMore, searching } = result.current;
      return [label, rows.map(({ id }) => id).join(''), hasMore, searching];
    },
  };
}

test('a search is asked once, and goes on where its last page ended', async () => {
  const { search, more, shown } = start();
  mocks.ask.mockResolvedValueOnce(page('ab', 'b')).mockResolvedValueOnce(page('bc'));
  await search(' Fitter ');
  expect(shown()).toEqual(['Fitter', 'ab', true, false]);
  await more();
  expect(mocks.ask).toHaveBeenLastCalledWith({ positions: ['Fitter'], onlyAvailable: true, cursor: 'b' });
  // The second page brought no cursor, so this asks nothing. `fitter` then folds to the same key
  // as `Fitter` and is served from the kept answers, which leaves the count at two.
  await more();
  await search('fitter');
  expect(shown()).toEqual(['fitter', 'abc', false, false]);
  expect(mocks.ask).toHaveBeenCalledTimes(2);
});

test('of two searches at once the later one is shown, whichever answers first', async () => {
  const { begin, shown } = start();
  const answers: ((found: object) => void)[] = [];
  mocks.ask.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  await begin('Fitter');
  await begin('Silici');
  await act(async () => answers[1]!(page('s')));
  await act(async () => answers[0]!(page('f')));
  expect(shown()).toEqual(['Silici', 's', false, false]);
});

test('a failed search leaves nobody under the earlier name; a failed page waits for a press', async () => {
  const { search, more, shown } = start();
  await search('  ');
  mocks.ask.mockResolvedValueOnce(page('a', 'a'));
  await search('Fitter');
  mocks.ask.mockRejectedValue(Object.assign(new Error('Olmadı.'), { code: 'functions/permission-denied' }));
  await more(true);
  // Stops at the guard, since cursor a has already failed once; hence a single paging alert in the
  // list below.
  await more(true);
  expect(shown()).toEqual(['Fitter', 'a', true, false]);
  await search('Silici');
  expect(shown()).toEqual(['Fitter', '', false, false]);
  expect(told()).toEqual([
    'Pozisyon seçin: Aramak için bir rütbe seçin veya pozisyon adı yazın.',
    'Daha fazla aday yüklenemedi: Olmadı.',
    'Arama başarısız: Aday havuzuna erişim yetkiniz yok.',
  ]);
});
