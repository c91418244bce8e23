import type { ApplicationStatus } from './applicationStatus';
import { isTakenUp } from './isTakenUp';

type Applicant = Parameters<typeof isTakenUp>[0] & { status?: string };

const GONE: readonly (string | undefined)[] = [
  'rejected_by_candidate',
  'withdrawn_by_candidate',
] satisfies ApplicationStatus[];
const DECIDED: readonly (string | undefined)[] = [
  'rejected',
  'company_cancelled',
  'joined',
] satisfies ApplicationStatus[];

/** Whom the staff assistant compares for a post: nobody who has left, or never answered an invitation. */
export const isCompared = (application: Applicant) =>
  isTakenUp(application) && !GONE.includes(application.status);

/** The company has refused, cancelled or hired: only a question about that one post is about them too. */
export const isDecided = ({ status }: { status?: string }) => DECIDED.includes(status);
