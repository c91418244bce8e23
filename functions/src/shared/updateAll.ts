import type { DocumentData, Query } from 'firebase-admin/firestore';

const AT_ONCE = 300;
const FAILED_PRECONDITION = 9;
const NOT_FOUND = 5;

/** Changes what a query finds. A document that somebody else changes at the same moment stays as that person left it. */
export async function updateAll(query: Query, change: DocumentData): Promise<void> {
  for (;;) {
    const { docs } = await query.limit(AT_ONCE).get();
    const changed = await Promise.all(
      docs.map(({ ref, updateTime }) =>
        ref.update(change, { lastUpdateTime: updateTime }).then(
          () => true,
          (error) => {
            if (error.code !== FAILED_PRECONDITION && error.code !== NOT_FOUND) throw error;
            return false;
          },
        ),
      ),
    );
    if (docs.length < AT_ONCE || !changed.includes(true)) return;
  }
}
