import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { checkConnection } from './connection';
import { db } from './db';

let restart: Promise<void> | undefined;

/**
 * For the document client that answers from memory although the line seems whole. After some failures it rests for up to
 * a minute; begun anew, it asks at once.
 */
export function restartClient() {
  void checkConnection();
  restart ??= disableNetwork(db)
    .then(() => enableNetwork(db))
    .finally(() => {
      restart = undefined;
    });
  return restart;
}
