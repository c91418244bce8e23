import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { Application } from '@/services/applications/application';
import type { DocumentChange } from '@/services/storedDocument';
import { db, REGION } from '../shared/backend';
import { updateAll } from '../shared/updateAll';

/** An interview request that nobody answered in time is over. */
export const lapseInterviewRequests = onSchedule({ schedule: 'every 5 minutes', region: REGION }, () =>
  updateAll(
    db
      .collection('applications')
      .where('status', '==', 'interview_requested')
      .where('ttlExpiry', '<=', Timestamp.now()),
    { status: 'timed_out' } satisfies DocumentChange<Application>,
  ),
);
