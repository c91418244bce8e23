import {
  type DocumentData,
  type FirestoreError,
  getDocsFromServer,
  limit,
  onSnapshot,
  type Query,
  type QueryDocumentSnapshot,
  query,
  startAfter,
} from 'firebase/firestore';
import { meterQuery } from '@/services/meters/readMeter';

export const PAGE_SIZE = 100;

type Pages<Item> = { records: Item[]; hasMore: boolean; isLoadingMore: boolean };
type Answers<Item> = {
  show: (pages: Pages<Item>) => void;
  onFirstPage?: (size: number) => void;
  onFailure?: (error: FirestoreError) => void;
};
type Document = QueryDocumentSnapshot<DocumentData>;

const firstPageOf = (list: Query) => query(list, limit(PAGE_SIZE));

/** Kept once the first page is the server's: before that it may be what the device remembers. Free while it is watched. */
export const firstPageRenewed = (list: Query) =>
  new Promise<void>((resolve) => {
    const close = onSnapshot(
      firstPageOf(list),
      { includeMetadataChanges: true },
      ({ metadata }) => {
        if (metadata.fromCache) return;
        close();
        resolve();
      },
      () => resolve(),
    );
  });

/** A list whose first page is live. Further pages are read once and go when the first one changes. */
export function watchPages<Item extends { id: string }>(
  label: string,
  list: Query,
  { show, onFirstPage = () => {}, onFailure = () => {} }: Answers<Item>,
) {
  let pages: Pages<Item> = { records: [], hasMore: false, isLoadingMore: false };
  let last: Document | undefined;

  const update = (change: Partial<Pages<Item>>) => {
    pages = { ...pages, ...change };
    show(pages);
  };
  const take = (before: Item[], documents: Document[]) => {
    last = documents.at(-1);
    const read = documents.map((document) => ({ ...document.data(), id: document.id }) as Item);
    update({ records: [...before, ...read], hasMore: documents.length === PAGE_SIZE });
  };

  const close = onSnapshot(
    firstPageOf(list),
    ({ docs }) => {
      meterQuery(label, docs, 'listen');
      take([], docs);
      onFirstPage(docs.length);
    },
    onFailure,
  );

  async function loadMore() {
    if (!last || pages.isLoadingMore) return;
    const after = last;
    update({ isLoadingMore: true });
    try {
      // From the server alone: without a connection the cache would pass for the end of the list.
      const { docs } = await getDocsFromServer(query(list, startAfter(after), limit(PAGE_SIZE)));
      meterQuery(`${label} (loadMore)`, docs);
      const isSameFirstPage = last === after; // every snapshot brings new objects
      if (isSameFirstPage && docs.length) take(pages.records, docs);
      else if (isSameFirstPage) update({ hasMore: false });
    } catch {
      // What is shown stays.
    }
    update({ isLoadingMore: false });
  }

  return { loadMore, close };
}
