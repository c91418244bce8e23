import type { Applicant } from '@/services/applications/applicant';

/** Called right after somebody of the company has chosen an applicant. */
export function notifyProfileViewed(_applicant: Applicant) {}
