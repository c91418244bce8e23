import type { Query, QueryDocumentSnapshot } from 'firebase-admin/firestore';

const AT_ONCE = 200;

/** Works on what a query finds until it finds nothing more: `forget` takes each document out of it. */
export async function untilNone(query: Query, forget: (found: QueryDocumentSnapshot) => Promise<unknown>) {
  for (let last = ''; ; ) {
    const { docs } = await query.limit(AT_ONCE).get();
    const first = docs[0]?.ref.path;
    if (!first) return;
    if (first === last) throw new Error(`${first} cannot be forgotten`);
    last = first;
    await Promise.all(docs.map(forget));
  }
}
