import { listApplications } from '@/components/jobs/applications/listApplications';
import type { Application } from '@/services/applications/application';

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

/** Within one urgency the newest first. */
export const sortByUrgency = (applications: readonly Application[]) =>
  listApplications(applications).sort((a, b) => urgencyOf(a) - urgencyOf(b));
