import { doc, getDoc } from 'firebase/firestore';
import { db } from './db';

/** By the document client: from the backend, or without a connection from what this device remembers. */
export async function readDocument(path: string) {
  const found = await getDoc(doc(db, path));
  return found.exists() ? { ...found.data(), id: found.id } : null;
}
