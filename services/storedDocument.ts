import type { UpdateData, WithFieldValue } from 'firebase/firestore';

/**
 * How interface, server functions and demo data write a document, so that no misspelt field compiles:
 * `{ … } satisfies NewDocument<Ship>` for a whole one, `{ … } satisfies DocumentChange<Ship>` for some fields of it, also
 * "documents.cv". Server times and the like, of either library, may stand everywhere.
 */
export type NewDocument<Document> = WithFieldValue<Omit<Document, 'id'>>;
export type DocumentChange<Document> = UpdateData<Omit<Document, 'id'>>;
