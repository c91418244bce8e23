import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import { db, REGION } from '../shared/backend';
import { DAY } from '../shared/rateLimit';
import { writeAll } from '../shared/writeAll';

/** Takes away the counts of allowances that ended a day ago: a deed under way may still give its use back. */
export const forgetUses = onSchedule(
  { schedule: 'every day 04:40', timeZone: 'Europe/Istanbul', region: REGION },
  async () => {
    const ended = Timestamp.fromMillis(Date.now() - DAY);
    const { docs } = await db.collection('rateLimits').where('expiresAt', '<', ended).select().get();
    await writeAll(docs, (writer, { ref }) => writer.delete(ref));
  },
);
