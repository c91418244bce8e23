import { getStorage } from 'firebase-admin/storage';

/** The file of a seafarer's paper. Until somebody has checked it, it carries the note `state: 'new'`. */
export const paperFile = (uid: string, key: string) => getStorage().bucket().file(`documents/${uid}/${key}`);
