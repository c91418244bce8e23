import { serverTimestamp, Timestamp } from 'firebase/firestore';
import type { DocumentChange } from '@/services/storedDocument';
import { changedFields } from '@/utils/changedFields';
import { mergeLists } from '@/utils/mergeLists';
import { dateInNotice } from '@/utils/notificationWordings';
import type { Application } from './application';
import { at } from './companyMoves';
import { isToBeSettled, mayBeAsked } from './interview';
import { type InterviewPlan, planOf } from './interviewPlan';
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
  from: mayBeAsked,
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

/** What was changed in a form that opened with `before`. The seafarer's time to answer does not begin anew. */
export const updateRequest = (now: InterviewPlan, before: InterviewPlan): Move => ({
  from: at('interview_requested'),
  change: (application) => {
    const stored = planOf(application);
    const dates = mergeLists(stored.dates, before.dates, now.dates);
    const handshakeDetails = {
      ...stored,
      ...changedFields(now, before),
      dates: dates.length > 0 ? dates : now.dates, // each of two colleagues took away the other's
    };
    return { handshakeDetails, updatedAt: serverTimestamp() };
  },
  notice: SEAFARER_NOTICES.updated,
});
