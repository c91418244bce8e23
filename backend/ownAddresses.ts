import type { Db } from './db.js';
import type { DocStore } from './firestore/store.js';

/** What leads to a stored file or to the page behind a letter, whatever port the backend had then. */
const OWN_ADDRESS = /http:\/\/(127\.0\.0\.1|localhost):\d+(?=\/(v0\/b|emulator\/auth)\/)/g;

/** The backend gives out addresses with its port; after a start on another one they lead nowhere. */
export const withPresentPort = (text: string, address: string) => text.replace(OWN_ADDRESS, address);

/** Corrects the documents. That is a change of them, so that clients replace the copies they keep. */
export function renewOwnAddresses(db: Db, store: DocStore, address: string): void {
  const version = store.nextVersion();
  const suspects = db
    .prepare("SELECT name FROM docs WHERE replace(fields, ?, '') LIKE '%http://%:%/%'")
    .all(`${address}/`) as { name: string }[];
  const changes = suspects.flatMap(({ name }) => {
    const before = store.get(name)!;
    const text = JSON.stringify(before.fields);
    const renewed = withPresentPort(text, address);
    if (renewed === text) return [];
    return [{ name, before, version, after: { ...before, fields: JSON.parse(renewed), updated: version } }];
  });
  if (changes.length) store.commit(changes, version);
}
