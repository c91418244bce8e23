import { limit, type Query, query } from 'firebase/firestore';
import type { LoadStatus } from '@/utils/loading';
import type { LiveItems, Publish } from './useLive';
import { watchList } from './watchList';

const FIRST = 100;

export const firstPageOf = (list: Query) => query(list, limit(FIRST));

/**
 * A list that can grow without end, live as far as it was read. `more` reads as much again: the longer list is watched in
 * place of the shorter one, so that every change shows on all pages and takes none away.
 */
export function watchPages<Item extends { id: string }>(
  label: string,
  list: Query,
  publish: Publish<LiveItems<Item>>,
  fail: Parameters<typeof watchList>[3],
) {
  let items: readonly Item[] = [];
  let size = FIRST;
  let further: LoadStatus = 'ready';

  const tell = (status?: LoadStatus) =>
    publish({ items, more: items.length < size ? undefined : { status: further, load: extend } }, status);
  const follow: Publish<LiveItems<Item>> = (change, status) => {
    if (change.items) items = change.items;
    tell(status);
  };
  let close = watchList(label, firstPageOf(list), follow, fail);

  function extend() {
    if (further === 'loading') return;
    further = 'loading';
    tell();
    const closeShorter = close;
    const longer = 2 * size;
    const closeLonger = watchList<Item>(
      label,
      query(list, limit(longer)),
      (change, status) => {
        if (size < longer) {
          // The device's memory would pass for the end of the list.
          if (status !== 'ready') return;
          closeShorter();
          size = longer;
          further = 'ready';
        }
        follow(change, status);
      },
      (error) => {
        if (size === longer) return fail(error);
        further = 'failed';
        tell();
      },
    );
    close = () => {
      closeShorter();
      closeLonger();
    };
  }

  return () => close();
}
