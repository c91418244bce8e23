import type { DocumentData, DocumentSnapshot, Query } from 'firebase-admin/firestore';

/** A stored document with its id, as the types of `services/` have it. */
export const withId = <Document>(stored: DocumentSnapshot<DocumentData>) =>
  ({ ...stored.data(), id: stored.id }) as Document;

export const documentsOf = async <Document>(query: Query): Promise<Document[]> =>
  (await query.get()).docs.map((stored) => withId<Document>(stored));
