/*
 * Opens the Firebase services for either the local emulators or a hosted project, behind one
 * interface, so that commands need not know which they have. The kind of argument decides, and
 * `local` is set only for the emulators. Whoever connects has to call `close` at the end.
 */
import { applicationDefault, deleteApp, initializeApp } from 'firebase-admin/app';
import { type Auth, getAuth } from 'firebase-admin/auth';
import { type Database, getDatabase } from 'firebase-admin/database';
import { type Firestore, getFirestore } from 'firebase-admin/firestore';
import { getStorage } from 'firebase-admin/storage';
import { UsageError } from './command';

export interface AdminServices {
  auth: Auth;
  db: Firestore;
  rtdb: Database;
  /** The storage of files. */
  files(): Promise<Bucket>;
  /** Host and port of the local backend; none on the hosted one. */
  local?: string;
  close(): Promise<void>;
}

/**
 * The Firebase emulators treat an id that begins with `demo-` as a project without live resources.
 */
export const LOCAL_PROJECT = 'demo-keldo';
const LOCAL_BUCKET = `${LOCAL_PROJECT}.appspot.com`;
/**
 * Written without the brackets of Firestore's usual `(default)`, so it has to be named when
 * connecting.
 */
const DATABASE = 'default';

export type Bucket = ReturnType<ReturnType<typeof getStorage>['bucket']>;

/** Full access to the local backend at a port, or to a hosted project. */
export function connectAdmin(where: { port: number } | { hosted: string }): AdminServices {
  const local = 'port' in where ? `127.0.0.1:${where.port}` : undefined;
  // Comes before the services are fetched, because `localProject` sets the variables that lead
  // them to the emulators. The second argument is the app's name.
  const app = initializeApp(
    local ? localProject(local) : hostedProject((where as { hosted: string }).hosted),
    local,
  );
  const db = getFirestore(app, DATABASE);
  // Firestore accepts settings only before its first use.
  db.settings({ ignoreUndefinedProperties: true }); // as in the interface
  return {
    auth: getAuth(app),
    db,
    rtdb: getDatabase(app),
    // The bucket's name is looked up on demand, so commands without files run without that
    // setting.
    files: async () => getStorage(app).bucket(local ? LOCAL_BUCKET : await hostedBucket()),
    ...(local && { local }),
    close: async () => {
      await db.terminate();
      await deleteApp(app);
    },
  };
}

/**
 * These variables hold for the whole process: a hosted project opened later in it would be led to
 * the emulators too.
 */
function localProject(local: string) {
  process.env.FIREBASE_AUTH_EMULATOR_HOST = local;
  process.env.FIRESTORE_EMULATOR_HOST = local;
  process.env.FIREBASE_DATABASE_EMULATOR_HOST = local;
  process.env.FIREBASE_STORAGE_EMULATOR_HOST = local;
  process.env.METADATA_SERVER_DETECTION = 'none'; // or the library looks for a cloud machine around it
  return { projectId: LOCAL_PROJECT, databaseURL: `http://${local}?ns=${LOCAL_PROJECT}` };
}

const hostedProject = (projectId: string) => ({
  projectId,
  credential: applicationDefault(),
  databaseURL: `https://${projectId}-default-rtdb.europe-west1.firebasedatabase.app`,
});

/** The one that the interface uses. */
async function hostedBucket(): Promise<string> {
  // Loaded only here, as no other step needs vite. The settings are read from the working
  // directory.
  const { loadEnv } = await import('vite');
  const { VITE_KELDO_STORAGE_BUCKET: bucket } = loadEnv('production', '.', 'VITE_KELDO_');
  if (!bucket) throw new UsageError('Files need VITE_KELDO_STORAGE_BUCKET in .env.production.');
  return bucket;
}

export async function requireLocalBackend(port: number): Promise<void> {
  // Any answer counts, even an error status. A refused connection or three seconds of silence
  // becomes null.
  const answer = await fetch(`http://127.0.0.1:${port}/`, { signal: AbortSignal.timeout(3000) }).catch(
    () => null,
  );
  if (!answer) throw new UsageError(`No local backend answers on port ${port}: start it with npm start.`);
}
