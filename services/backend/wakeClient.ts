import { disableNetwork, enableNetwork, type Firestore } from 'firebase/firestore';

/**
 * After some failures the document client rests for up to a minute; begun anew, it asks at once. Both in one go: what is
 * read in between would come from memory.
 */
export const wakeClient = (db: Firestore) => Promise.all([disableNetwork(db), enableNetwork(db)]);
