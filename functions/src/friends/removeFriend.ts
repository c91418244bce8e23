import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { friendOf, readOther } from './friendship';

/** Ends a friendship for both. */
export const removeFriend = callable(
  (data) => readOther(data, 'targetUid'),
  async (friend, { uid }) => {
    const batch = db.batch();
    batch.delete(friendOf(uid, friend));
    batch.delete(friendOf(friend, uid));
    await batch.commit();
  },
);
