import type { BulkWriter, DocumentReference, WithFieldValue } from 'firebase-admin/firestore';

const ALREADY_EXISTS = 6;

/** Leaves a document that is there already as it is: an event may arrive twice. */
export async function createOnce<Document>(
  document: DocumentReference,
  data: WithFieldValue<Document>,
  writer?: BulkWriter,
): Promise<void> {
  const created = writer ? writer.create(document, data as object) : document.create(data as object);
  await created.catch((error) => {
    if (error.code !== ALREADY_EXISTS) throw error;
  });
}
