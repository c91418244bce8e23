import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import { readTime } from '@/utils/dates/readTime';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { asName } from '@/utils/text/asName';
import { companyNotice } from '../notifications/companyNotice';
import { db, REGION } from '../shared/backend';
import { moveRequests } from './moveRequests';

/** An interview request that nobody answered in time is over, and its company hears of it. */
export const lapseInterviewRequests = onSchedule({ schedule: 'every 5 minutes', region: REGION }, () =>
  moveRequests(
    db
      .collection('applications')
      .where('status', '==', 'interview_requested')
      .where('ttlExpiry', '<=', Timestamp.now()),
    {
      isDue: ({ ttlExpiry }) => (readTime(ttlExpiry) ?? Infinity) <= Date.now(),
      change: { status: 'timed_out' },
      noticeOf: ({ id, jobId, companyUid = '', candidateName }) =>
        companyNotice(companyUid, {
          type: 'application_updated',
          title: NOTIFICATION_TITLES.requestTimedOut,
          body: fillWording(NOTIFICATION_BODIES.requestTimedOut, { kisi: asName(candidateName) || 'Aday' }),
          applicationId: id,
          jobId,
        }),
    },
  ),
);
