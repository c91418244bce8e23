import { serverTimestamp, Timestamp } from 'firebase/firestore';
import type { DocumentChange } from '@/services/storedDocument';
import { dateInNotice } from '@/utils/notificationWordings';
import type { Application } from './application';
import { at } from './companyMoves';
import { isToBeSettled } from './interview';
import type { InterviewPlan } from './interviewPlan';
import type { Move } from './moveApplication';
import { filled, SEAFARER_NOTICES } from './seafarerNotices';

const TIME_TO_ANSWER = 72 * 3_600_000;

type Request = {
  /** By the server's clock: the seafarer's time to answer begins with it. */
  now: number;
  plan: InterviewPlan;
  /** The earliest of the plan's dates. */
  earliest: Date;
  /** Left out, earlier ones stay. */
  customQuestions?: string[];
};

const requestOf = ({ now, plan, earliest, customQuestions }: Request) =>
  ({
    initiatedBy: 'company',
    contactUnlocked: false,
    requestedAt: serverTimestamp(),
    updatedAt: serverTimestamp(),
    ttlExpiry: Timestamp.fromMillis(now + TIME_TO_ANSWER),
    reminderSent: false,
    lockUntil: Timestamp.fromDate(earliest),
    applicationLocked: false,
    handshakeDetails: plan,
    ...(customQuestions && { customQuestions }),
  }) satisfies DocumentChange<Application>;

export const requestInterview = (request: Request): Move => ({
  from: at('pending'),
  change: { ...requestOf(request), status: 'interview_requested' },
  notice: SEAFARER_NOTICES.requested,
});

/** Opens the contact details to both sides. */
export function settleInterview(request: Request): Move {
  const [firstDate = ''] = request.plan.dates;
  return {
    from: isToBeSettled,
    change: {
      ...requestOf(request),
      status: 'interview_confirmed',
      companyConfirmedAt: serverTimestamp(),
      agreedDate: firstDate,
      acceptedDate: firstDate,
    },
    notice: filled(SEAFARER_NOTICES.settled, { agreedDate: dateInNotice(firstDate) }),
  };
}

/** The seafarer's time to answer does not begin anew. */
export const updateRequest = (plan: InterviewPlan): Move => ({
  from: at('interview_requested'),
  change: { handshakeDetails: plan, updatedAt: serverTimestamp() },
  notice: SEAFARER_NOTICES.updated,
});
