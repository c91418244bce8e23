import type { BulkWriter, DocumentData, QueryDocumentSnapshot } from 'firebase-admin/firestore';
import { db } from './backend';

const NOT_FOUND = 5;

/** Writes at the pace that the platform takes, and fails when one write does: the writer itself would keep quiet about it. */
export async function writeAll<Item>(
  items: readonly Item[],
  write: (writer: BulkWriter, item: Item) => unknown,
): Promise<void> {
  const writer = db.bulkWriter();
  await Promise.all([...items.map((item) => write(writer, item)), writer.close()]);
}

/** Changes what was found, but for what has been deleted meanwhile. */
export const updateAll = (found: readonly QueryDocumentSnapshot[], fields: DocumentData) =>
  writeAll(found, (writer, { ref }) =>
    writer.update(ref, fields).catch((error) => {
      if (error.code !== NOT_FOUND) throw error;
    }),
  );
