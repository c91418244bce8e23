import type { Application } from '@/services/jobs/application';

/** What waits for the seafarer comes first. */
const URGENCY: Record<string, number> = {
  interview_request: 0,
  interview_requested: 0,
  offer_sent: 1,
  async_interview: 2,
  interview_submitted: 3,
  IN_PROCESS: 4,
  approved: 5,
};
const LAST = 10;

const urgencyOf = ({ status }: Application) => URGENCY[status ?? ''] ?? LAST;
const secondsOf = ({ appliedAt, requestedAt }: Application) =>
  appliedAt?.seconds || requestedAt?.seconds || 0;

/** Within one urgency the newest first. */
export const sortByUrgency = (applications: readonly Application[]) =>
  applications.toSorted((a, b) => urgencyOf(a) - urgencyOf(b) || secondsOf(b) - secondsOf(a));
