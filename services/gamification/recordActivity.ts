import { doc, serverTimestamp } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { EventType } from '@/utils/gamification/events';
import { type Activity, recordAction, type Streak } from '@/utils/gamification/streak';

/** Takes an action into the record of active days. `isLate`: it is reported after its moment. */
export async function recordActivity(
  uid: string,
  action: EventType,
  at = Date.now(),
  isLate = false,
): Promise<Activity> {
  const record = doc(db, 'users', uid, 'streaks', 'main');
  let isNewDay = false;
  const activity = await transact(async (transaction) => {
    const stored = (await transaction.get(record)).data() as Streak | undefined;
    const { activity, change } = recordAction(stored, action, at, isLate);
    const updatedAt = serverTimestamp();
    if (!stored) transaction.set(record, { ...change, updatedAt, createdAt: updatedAt });
    else if (Object.keys(change).length > 0) transaction.update(record, { ...change, updatedAt });
    isNewDay ||= activity.isNewDay;
    return activity;
  });
  // An attempt whose answer was lost may have opened the day.
  return { ...activity, isNewDay };
}
