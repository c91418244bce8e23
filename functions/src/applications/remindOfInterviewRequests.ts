import { FieldValue, Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import { asName } from '@/utils/text/asName';
import { db, REGION } from '../shared/backend';
import { moveRequests } from './moveRequests';

const DAY = 86_400_000;

/** Reminds a seafarer once, when a day is left to answer an interview request. */
export const remindOfInterviewRequests = onSchedule({ schedule: 'every 5 minutes', region: REGION }, () =>
  moveRequests(
    db
      .collection('applications')
      .where('status', '==', 'interview_requested')
      .where('reminderSent', '==', false)
      .where('ttlExpiry', '>', Timestamp.now())
      .where('ttlExpiry', '<=', Timestamp.fromMillis(Date.now() + DAY)),
    {
      isDue: ({ reminderSent }) => reminderSent === false,
      change: { reminderSent: true },
      noticeOf: ({ id, candidateUid = '', companyName }) => ({
        userId: candidateUid,
        type: 'interview_requested',
        title: 'Görüşme Talebi: Son 24 Saat ⏳',
        body: `${asName(companyName) || 'Şirket'} görüşme talebine yanıtınızı bekliyor. 24 saat içinde yanıtlamazsanız talep otomatik kapanır.`,
        applicationId: id,
        createdAt: FieldValue.serverTimestamp(),
        read: false,
      }),
    },
  ),
);
