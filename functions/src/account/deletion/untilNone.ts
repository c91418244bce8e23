import type { Query, QueryDocumentSnapshot } from 'firebase-admin/firestore';

const AT_ONCE = 200;
/** A client that has lost the answer to its write sends it again, and the document is back. */
const MOST_TRIES = 5;

/** Works on what a query finds until it finds nothing more: `forget` takes each document out of it. */
export async function untilNone(query: Query, forget: (found: QueryDocumentSnapshot) => Promise<unknown>) {
  for (let last = '', tries = 0; ; ) {
    const { docs } = await query.limit(AT_ONCE).get();
    const first = docs[0]?.ref.path;
    if (!first) return;
    tries = first === last ? tries + 1 : 1;
    if (tries > MOST_TRIES) throw new Error(`${first} cannot be forgotten`);
    last = first;
    await Promise.all(docs.map(forget));
  }
}
