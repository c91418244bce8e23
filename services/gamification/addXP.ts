import { collection, doc, runTransaction, serverTimestamp, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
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

/** The record of points as a transaction sees it, and a way to add to it there. */
export async function openPoints(transaction: Transaction, uid: string) {
  const record = doc(db, 'users', uid, 'xp', 'main');
  const stored = (await transaction.get(record)).data() as Partial<XPRecord> | undefined;
  return {
    totalXP: stored?.totalXP ?? 0,
    add(action: XPActionName, metadata?: GrantMetadata, { day = utcDay(Date.now()), id }: GrantOptions = {}) {
      const { grant, record: changed } = grantXP(stored, action, metadata, day);
      if (!changed) return grant;
      const history = collection(db, 'users', uid, 'xpHistory');
      // Named field by field, so that the totals of an earlier day go.
      transaction.set(
        record,
        { ...changed, updatedAt: serverTimestamp() },
        { mergeFields: [...Object.keys(changed), 'updatedAt'] },
      );
      transaction.set(id ? doc(history, id) : doc(history), {
        ...historyEntryOf(action, grant.xpGained, metadata),
        timestamp: serverTimestamp(),
      });
      return grant;
    },
  };
}

export async function addXP(
  uid: string,
  action: XPActionName,
  metadata?: GrantMetadata,
  options?: GrantOptions,
): Promise<Grant> {
  let totalXP: number | undefined;
  const attempt = async (transaction: Transaction) => {
    const points = await openPoints(transaction, uid);
    totalXP = points.totalXP;
    return points.add(action, metadata, options);
  };
  try {
    return await runTransaction(db, attempt);
  } catch (error) {
    // An entry of the history can only be created: there is one of this name, perhaps by an attempt whose answer was lost.
    if (totalXP === undefined || (error as { code?: string }).code !== 'permission-denied') throw error;
    const newXPData = xpDataOf(totalXP);
    return { leveledUp: false, xpGained: 0, newXPData, oldLevel: newXPData.level };
  }
}
