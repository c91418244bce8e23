import {
  addDoc,
  collection,
  deleteDoc,
  doc,
  type Firestore,
  getCountFromServer,
  getDocFromServer,
  getDocsFromServer,
  type QueryConstraint,
  query,
  setDoc,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import type { Person } from '../support/people';

/** Something that a client tries with the documents. */
export type Deed = (db: Firestore) => Promise<unknown>;
export type Fields = Record<string, unknown>;

type Visitor = Person | 'guest';
/** Who may do what, and who may not. */
export type Cases = Partial<Record<`${Visitor} may` | `${Visitor} may not`, Record<string, Deed>>> & {
  /** The documents that these cases need besides those of all, by path; null for one that must not be there. */
  given?: Record<string, Fields | null>;
};

export const read =
  (path: string): Deed =>
  (db) =>
    getDocFromServer(doc(db, path));

export const list =
  (path: string, ...filters: QueryConstraint[]): Deed =>
  (db) =>
    getDocsFromServer(query(collection(db, path), ...filters));

export const count =
  (path: string, ...filters: QueryConstraint[]): Deed =>
  (db) =>
    getCountFromServer(query(collection(db, path), ...filters));

export const write =
  (path: string, data: Fields): Deed =>
  (db) =>
    setDoc(doc(db, path), data);

export const update =
  (path: string, data: Fields): Deed =>
  (db) =>
    updateDoc(doc(db, path), data);

export const add =
  (path: string, data: Fields): Deed =>
  (db) =>
    addDoc(collection(db, path), data);

export const remove =
  (path: string): Deed =>
  (db) =>
    deleteDoc(doc(db, path));

/** Several documents by path, all or none; what is there keeps its other fields, or goes for null. */
export const together =
  (changes: Record<string, Fields | null>): Deed =>
  (db) => {
    const batch = writeBatch(db);
    for (const [path, fields] of Object.entries(changes)) {
      if (fields) batch.set(doc(db, path), fields, { merge: true });
      else batch.delete(doc(db, path));
    }
    return batch.commit();
  };

/** A case for each of the names that the product has: one that the access rules forget fails by it. */
export const eachOf = (names: readonly string[], what: string, deed: (name: string) => Deed) =>
  Object.fromEntries(names.map((name) => [`${what} ${name}`, deed(name)]));
