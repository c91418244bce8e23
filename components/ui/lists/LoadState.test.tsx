/*
 * Checks which of four texts `LoadState` shows for a given list, when it asks for further pages
 * and when it repeats a failed load. Lists are rendered through `stateOf` and mostly read back
 * through `shown`, while a stubbed observer reports the list's end as near at once.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LoadedList } from '@/utils/loading';
import { LoadState } from './LoadState';

const stateOf = (list: LoadedList<string>) => (
  <LoadState list={list} skeleton={<i>iskelet</i>} empty={<p>Personel yok</p>}>
    <p>Selin</p>
  </LoadState>
);
/**
 * Gives the texts in the order of this array, not of the page, so expected values must keep to it:
 * 'Selin' comes before the failure although the notice stands above the rows.
 */
const shown = () =>
  ['Personel yok', 'Selin', 'Bilgiler yüklenemedi.', 'iskelet'].filter((text) => screen.queryByText(text));
const items = ['selin'];
const load = vi.fn();

/** Everything is within reach. */
class Observer {
  constructor(report: (entries: object[]) => void) {
    this.observe = () => report([{ isIntersecting: true }]);
  }
  observe: () => void;
  disconnect() {}
}
// `load` is shared by the table and the paging test, so its count has to start from zero each
// time.
beforeEach(() => {
  load.mockClear();
  vi.stubGlobal('IntersectionObserver', Observer);
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(800);
});

test.each<[LoadedList<string>, string[]]>([
  [{ items: [], status: 'loading' }, ['iskelet']],
  [{ items: [], status: 'ready' }, ['Personel yok']],
  [{ items: [], status: 'failed' }, ['Bilgiler yüklenemedi.']],
  // Known before.
  [{ items, status: 'loading' }, ['Selin']],
  [{ items, status: 'failed' }, ['Selin', 'Bilgiler yüklenemedi.']],
  // A search has found nothing so far.
  [{ items: [], status: 'ready', more: { status: 'loading', load } }, ['iskelet']],
  [{ items: [], status: 'ready', more: { status: 'failed', load } }, ['Bilgiler yüklenemedi.']],
])('%j', (list, expected) => {
  render(stateOf(list));
  expect(shown()).toEqual(expected);
});

// `ListEnd` looks again whenever `more.status` changes but loads only on 'ready'. So the count
// goes 1, stays 1 while loading, then 2.
test('a search asks for the next page each time one has brought nothing', () => {
  const searching = (status: 'ready' | 'loading') =>
    stateOf({ items: [], status: 'ready', more: { status, load } });
  const page = render(searching('ready'));
  expect(load).toHaveBeenCalledTimes(1);
  page.rerender(searching('loading'));
  expect(load).toHaveBeenCalledTimes(1);
  page.rerender(searching('ready'));
  expect(load).toHaveBeenCalledTimes(2);
  // Without `more` there is nothing further back to search, and only now may the empty text show.
  page.rerender(stateOf({ items: [], status: 'ready' }));
  expect(shown()).toEqual(['Personel yok']);
});

test('a failed load is tried again by a press, and by itself when the line is back', async () => {
  const reload = vi.fn();
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  const page = render(stateOf({ items: [], status: 'failed', reload }));
  await userEvent.click(screen.getByRole('button', { name: 'Tekrar Dene' }));
  expect(reload).toHaveBeenCalledTimes(1);

  // `LoadFailed` retries only on a change from offline to online, so the connection has to be seen
  // as lost first.
  onLine.mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  await screen.findByText('İnternet bağlantısı yok');
  expect(screen.queryByRole('button')).toBeNull();

  onLine.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(reload).toHaveBeenCalledTimes(2));
  // Once unmounted, a further 'online' must leave the count at 2.
  page.unmount();
  window.dispatchEvent(new Event('online'));
  expect(reload).toHaveBeenCalledTimes(2);
});
