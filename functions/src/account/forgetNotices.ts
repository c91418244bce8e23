import { onDocumentDeleted } from 'firebase-functions/firestore';
import { db, following } from '../shared/backend';
import { remove } from './deletion/untilNone';

/**
 * Removes what somebody who has gone has told others. A company's urgent posts may have left hundreds of thousands of
 * notices: where the time ends, the platform starts this again, and it goes on with what is left.
 */
export const forgetNotices = onDocumentDeleted(following('users/{uid}', 540), ({ params: { uid } }) =>
  remove(db.collectionGroup('notifications').where('senderUid', '==', uid)),
);
