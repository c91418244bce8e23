import { createHash } from 'node:crypto';
import { Timestamp } from 'firebase-admin/firestore';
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

/** Counts one use by `who` (an account id or an address), or so many, or refuses. */
export async function countUse(
  { action, times, per, message }: Limit,
  who: string,
  amount = 1,
): Promise<void> {
  // Hashed: an address typed by a stranger is nobody's to keep.
  const key = createHash('sha256').update(who).digest('hex').slice(0, 32);
  const record = db.doc(`rateLimits/${action}_${key}`);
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
