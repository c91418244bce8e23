import type { Timestamp, UpdateData, WithFieldValue } from 'firebase/firestore';

/** A moment in a stored document: a timestamp of the client's library or of the server's. */
export type StoredTime = Pick<Timestamp, 'seconds' | 'nanoseconds' | 'toDate' | 'toMillis'>;

type Fields<Document> = Omit<Document, 'id'>;

/**
 * What writes a whole document: `{ … } satisfies NewDocument<Ship>`. The same in interface, server functions and demo
 * data; `serverTimestamp()` and its like may stand in every field.
 */
export type NewDocument<Document> = WithFieldValue<Fields<Document>>;

/** What changes some fields of one, also "documents.cv": `{ … } satisfies DocumentChange<AccountDocument>`. */
export type DocumentChange<Document> = UpdateData<Fields<Document>>;
