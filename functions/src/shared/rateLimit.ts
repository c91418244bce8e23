import { createHash } from 'node:crypto';
import { FieldValue, Timestamp } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import { db } from './backend';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

export interface Limit {
  action: string;
  times: number;
  /** Milliseconds from the first use on. */
  per: number;
  /** What the user reads when the allowance is used up. */
  message: string;
}

/** Hashed: an address typed by a stranger is nobody's to keep. */
const recordOf = ({ action }: Limit, who: string) =>
  db.doc(`rateLimits/${action}_${createHash('sha256').update(who).digest('hex').slice(0, 32)}`);

/** Counts one use by `who` (an account id or an address), or so many, or refuses. */
export async function countUse(limit: Limit, who: string, amount = 1): Promise<void> {
  const { times, per, message } = limit;
  const record = recordOf(limit, who);
  await db.runTransaction(async (transaction) => {
    const stored = (await transaction.get(record)).data();
    const running = stored && stored.expiresAt.toMillis() > Date.now() ? stored : undefined;
    if (running && running.uses >= times) throw new HttpsError('resource-exhausted', message);
    transaction.set(record, {
      uses: (running?.uses ?? 0) + amount,
      expiresAt: running?.expiresAt ?? Timestamp.fromMillis(Date.now() + per),
    });
  });
}

/** Counts one use by `who`, but not of a deed that fails. */
export async function countDone<Result>(
  limit: Limit,
  who: string,
  deed: () => Promise<Result>,
): Promise<Result> {
  await countUse(limit, who);
  try {
    return await deed();
  } catch (error) {
    await recordOf(limit, who).update({ uses: FieldValue.increment(-1) });
    throw error;
  }
}
