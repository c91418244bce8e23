import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { JobPost } from '@/services/jobs/jobPost';
import type { DocumentChange } from '@/services/storedDocument';
import { db, REGION } from '../shared/backend';
import { updateAll } from '../shared/updateAll';

/** Takes posts off the market when their time is over. */
export const closeExpiredJobs = onSchedule({ schedule: 'every 5 minutes', region: REGION }, () =>
  updateAll(db.collection('jobs').where('status', '==', 'active').where('expiresAt', '<=', Timestamp.now()), {
    status: 'closed',
  } satisfies DocumentChange<JobPost>),
);
