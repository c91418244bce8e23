import type { ApplicationStatus } from '@/utils/applications/applicationStatus';

/** Interviews that are under way. */
export const HANDSHAKE_STATUSES = [
  'interview_requested',
  'candidate_accepted',
  'interview_confirmed',
  'reschedule_requested',
  'async_interview',
  'interview_submitted',
] as const satisfies ApplicationStatus[];
