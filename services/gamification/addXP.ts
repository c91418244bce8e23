import { collection, doc, serverTimestamp, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import { utcDay } from '@/utils/dates/utcDay';
import {
  type Grant,
  type GrantMetadata,
  grantXP,
  historyEntryOf,
  type XPRecord,
} from '@/utils/gamification/grantXP';
import { xpDataOf } from '@/utils/gamification/levels';
import type { XPActionName } from '@/utils/gamification/xpActions';

export type GrantOptions = {
  /** The UTC day whose allowance counts. */
  day?: string;
  /** Names the grant: one of that name is given only once. */
  id?: string;
};

function historyEntry(uid: string, id?: string) {
  const history = collection(db, 'users', uid, 'xpHistory');
  return id ? doc(history, id) : doc(history);
}

/** The record of points as a transaction sees it, and a way to add to it there. */
export async function openPoints(transaction: Transaction, uid: string) {
  const record = doc(db, 'users', uid, 'xp', 'main');
  const stored = (await transaction.get(record)).data() as Partial<XPRecord> | undefined;
  return {
    totalXP: stored?.totalXP ?? 0,
    add(action: XPActionName, metadata?: GrantMetadata, { day = utcDay(Date.now()), id }: GrantOptions = {}) {
      const { grant, record: changed } = grantXP(stored, action, metadata, day);
      if (!changed) return grant;
      // Named field by field, so that the totals of an earlier day go.
      transaction.set(
        record,
        { ...changed, updatedAt: serverTimestamp() },
        { mergeFields: [...Object.keys(changed), 'updatedAt'] },
      );
      transaction.set(historyEntry(uid, id), {
        ...historyEntryOf(action, grant.xpGained, metadata),
        timestamp: serverTimestamp(),
      });
      return grant;
    },
  };
}

export const addXP = (
  uid: string,
  action: XPActionName,
  metadata?: GrantMetadata,
  options: GrantOptions = {},
): Promise<Grant> =>
  transact(async (transaction) => {
    const points = await openPoints(transaction, uid);
    const isGiven = options.id && (await transaction.get(historyEntry(uid, options.id))).exists();
    if (!isGiven) return points.add(action, metadata, options);
    const newXPData = xpDataOf(points.totalXP);
    return { leveledUp: false, xpGained: 0, newXPData, oldLevel: newXPData.level };
  });
