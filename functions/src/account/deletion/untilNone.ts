import type { Query, QueryDocumentSnapshot } from 'firebase-admin/firestore';
import { db } from '../../shared/backend';

type Found = QueryDocumentSnapshot[];

/** A client that has lost the answer to its write sends it again, and the document is back. */
const MOST_TRIES = 5;

async function* pagesOf(query: Query, size: number): AsyncGenerator<Found> {
  for (let page = query.limit(size); ; ) {
    const { docs } = await page.get();
    if (docs.length) yield docs;
    if (docs.length < size) return;
    // Not from the beginning: there the platform would walk over everything that has just been deleted.
    page = query.limit(size).startAfter(docs.at(-1));
  }
}

async function untilNoPage(query: Query, size: number, forget: (page: Found) => Promise<unknown>) {
  for (let last = '', tries = 0; ; ) {
    let first = '';
    for await (const page of pagesOf(query, size)) {
      first ||= page[0]!.ref.path;
      await forget(page);
    }
    if (!first) return;
    tries = first === last ? tries + 1 : 1;
    if (tries > MOST_TRIES) throw new Error(`${first} cannot be forgotten`);
    last = first;
  }
}

/** Works on what a query finds until it finds nothing more: `forget` takes each document out of it. */
export const untilNone = (query: Query, forget: (found: QueryDocumentSnapshot) => Promise<unknown>) =>
  untilNoPage(query, 200, (page) => Promise.all(page.map(forget)));

/** Deletes what a query finds, as fast as the platform wants to be written to. */
export async function remove(query: Query): Promise<void> {
  const writer = db.bulkWriter();
  await untilNoPage(query, 1000, (page) =>
    Promise.all([...page.map(({ ref }) => writer.delete(ref)), writer.flush()]),
  );
  await writer.close();
}
