import { getApps, initializeApp } from 'firebase-admin/app';
import { getAuth } from 'firebase-admin/auth';
import { getDatabase } from 'firebase-admin/database';
import { getFirestore } from 'firebase-admin/firestore';
import { setGlobalOptions } from 'firebase-functions';

const app = getApps()[0] ?? initializeApp();

// A new project's quota has no room for the usual 100 instances of each function.
setGlobalOptions({ maxInstances: 10 });

export const REGION = 'europe-west1';
export const DATABASE = 'default';

/** For a function that does what must follow from a change of such documents: it is called again until it has not failed. */
export const following = <Document extends string>(document: Document, timeoutSeconds?: number) => ({
  ...{ document, database: DATABASE, region: REGION, retry: true },
  ...(timeoutSeconds && { timeoutSeconds }),
});

export const auth = getAuth(app);
export const db = getFirestore(app, DATABASE);
db.settings({ ignoreUndefinedProperties: true }); // as in the interface
/** The realtime tree. Connected on first use: most functions never need it. */
export const tree = () => getDatabase(app);
