import { getApps, initializeApp } from 'firebase-admin/app';
import { getAuth } from 'firebase-admin/auth';
import { getDatabase } from 'firebase-admin/database';
import { getFirestore } from 'firebase-admin/firestore';

const app = getApps()[0] ?? initializeApp();

export const REGION = 'europe-west1';
export const DATABASE = 'default';

export const auth = getAuth(app);
export const db = getFirestore(app, DATABASE);
db.settings({ ignoreUndefinedProperties: true }); // as in the interface
/** The realtime tree. Connected on first use: most functions never need it. */
export const tree = () => getDatabase(app);
