import { type FirestoreError, onSnapshot, type Query } from 'firebase/firestore';
import { meterQuery } from '@/services/meters/readMeter';
import type { LiveItems, Publish } from './useLive';

/** The time of what was just written here is not known until the backend has answered. */
export const ESTIMATE = { serverTimestamps: 'estimate' } as const;

/**
 * A list that is held whole, live, for the queries that cannot grow without end. What the device remembers shows at once;
 * "ready" it is with the backend's own answer. An item stays the same object until it changes.
 */
export function watchList<Item extends { id: string }>(
  label: string,
  list: Query,
  publish: Publish<LiveItems<Item>>,
  fail: (error: FirestoreError) => void,
  order?: (one: Item, other: Item) => number,
) {
  const known = new Map<string, Item>();
  let told: 'loading' | 'ready' | undefined;
  return onSnapshot(
    list,
    { includeMetadataChanges: true }, // or nobody would say that the backend knows no more than the device
    (found) => {
      const changes = found.docChanges();
      const status = told === 'ready' || !found.metadata.fromCache ? 'ready' : 'loading';
      if (status === told && changes.length === 0) return;
      told = status;
      meterQuery(label, found.docs, 'listen');
      for (const { type, doc } of changes)
        if (type === 'removed') known.delete(doc.id);
        else known.set(doc.id, { ...doc.data(ESTIMATE), id: doc.id } as Item);
      const items = found.docs.map(({ id }) => known.get(id)!);
      publish({ items: order ? items.sort(order) : items }, status);
    },
    fail,
  );
}
