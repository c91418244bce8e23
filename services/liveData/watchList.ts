import { onSnapshot, type Query } from 'firebase/firestore';
import { meterQuery } from '@/services/meters/readMeter';
import type { LiveItems, Publish } from './useLive';

/**
 * A list that is held whole, live, for the queries that cannot grow without end. What the device remembers shows at once;
 * "ready" it is with the backend's own answer.
 */
export function watchList<Item extends { id: string }>(
  label: string,
  list: Query,
  publish: Publish<LiveItems<Item>>,
  fail: () => void,
  order?: (one: Item, other: Item) => number,
) {
  let isKnown = false;
  let isReady = false;
  return onSnapshot(
    list,
    { includeMetadataChanges: true }, // or nobody would say that the backend knows no more than the device
    (found) => {
      const hasAnswered = isReady || !found.metadata.fromCache;
      const hasNews = !isKnown || found.docChanges().length > 0;
      if (hasNews) {
        meterQuery(label, found.docs, 'listen');
        const items = found.docs.map((document) => ({ ...document.data(), id: document.id }) as Item);
        publish({ items: order ? items.sort(order) : items }, hasAnswered ? 'ready' : 'loading');
      } else if (hasAnswered && !isReady) publish({}, 'ready');
      isKnown = true;
      isReady = hasAnswered;
    },
    fail,
  );
}
