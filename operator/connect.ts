import { deleteApp, initializeApp } from 'firebase-admin/app';
import { type Auth, getAuth } from 'firebase-admin/auth';
import { type Database, getDatabase } from 'firebase-admin/database';
import { type Firestore, getFirestore } from 'firebase-admin/firestore';

export interface AdminServices {
  auth: Auth;
  db: Firestore;
  rtdb: Database;
  /** Address of the local backend; none on the hosted one. */
  local?: string;
  close(): Promise<void>;
}

export const LOCAL_PROJECT = 'demo-keldo';
const DATABASE = 'default';

/** Full access to the local backend at `port`, or to the hosted project that the environment names. */
export function connectAdmin({ port }: { port?: number }): AdminServices {
  const local = port === undefined ? undefined : `127.0.0.1:${port}`;
  if (local) {
    process.env.FIREBASE_AUTH_EMULATOR_HOST = local;
    process.env.FIRESTORE_EMULATOR_HOST = local;
    process.env.FIREBASE_DATABASE_EMULATOR_HOST = local;
    process.env.METADATA_SERVER_DETECTION = 'none'; // or the library looks for a cloud machine around it
  }
  const app = initializeApp(
    local ? { projectId: LOCAL_PROJECT, databaseURL: `http://${local}?ns=${LOCAL_PROJECT}` } : undefined,
    `operator-${port ?? 'hosted'}`,
  );
  const db = getFirestore(app, DATABASE);
  return {
    auth: getAuth(app),
    db,
    rtdb: getDatabase(app),
    ...(local && { local }),
    close: async () => {
      await db.terminate();
      await deleteApp(app);
    },
  };
}
