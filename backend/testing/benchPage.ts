import { initializeApp } from 'firebase/app';
import {
  collection,
  connectFirestoreEmulator,
  doc,
  type Firestore,
  initializeFirestore,
  onSnapshot,
  orderBy,
  persistentLocalCache,
  persistentMultipleTabManager,
  query,
  setDoc,
} from 'firebase/firestore';
import { PROJECT } from './project.js';

/** What the bench calls in a page. Times are milliseconds since 1970 and comparable between browsers. */
export interface BenchPage {
  connect(port: number): void;
  write(message: number): Promise<number>;
  listen(): Promise<void>;
  /** When the listener has shown the message. */
  heard(message: number): Promise<number>;
}

/** Each keeps only the latest message, so the listener's result stays small. */
const SENDERS = 20;

const now = () => performance.timeOrigin + performance.now();
let db: Firestore;
const shown = new Map<number, number>();
let waiting: (() => void) | undefined;

const page: BenchPage = {
  connect(port) {
    const app = initializeApp({ projectId: PROJECT, apiKey: 'local' });
    // The interface keeps its data too, and most of the time goes there.
    const localCache = persistentLocalCache({ tabManager: persistentMultipleTabManager() });
    db = initializeFirestore(app, { localCache }, 'default');
    connectFirestoreEmulator(db, '127.0.0.1', port);
  },
  async write(message) {
    const sent = now();
    await setDoc(doc(db, `messages/m${message % SENDERS}`), { message, text: 'Merhaba', sent });
    return sent;
  },
  listen: () =>
    new Promise((resolve) => {
      onSnapshot(query(collection(db, 'messages'), orderBy('sent', 'desc')), (found) => {
        for (const change of found.docChanges()) shown.set(change.doc.data().message, now());
        resolve();
        waiting?.();
      });
    }),
  async heard(message) {
    while (!shown.has(message)) {
      await new Promise<void>((resolve) => {
        waiting = resolve;
      });
    }
    return shown.get(message)!;
  },
};
Object.assign(globalThis, { benchPage: page });
