import { checkConnection } from './connection';
import { db } from './db';
import { wakeClient } from './wakeClient';

let restart: Promise<unknown> | undefined;

/** For the document client that answers from memory although the line seems whole. */
export function restartClient() {
  void checkConnection();
  restart ??= wakeClient(db).finally(() => {
    restart = undefined;
  });
  return restart;
}
