import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import type { JobPost } from '@/services/jobs/jobPost';

/** Whose applicants are shown. Every reading is a new object, also of the same post. */
export type ApplicantsOpening = {
  post: JobPost;
  /** The same while the list is read again: search and scores last as long as it. */
  visit: object;
  /** Begins with this one. */
  applicationId?: string;
  /** Asked for with the press, while the window is still being drawn. */
  applicants: Promise<Applicant[]>;
  /** The same, with the accounts of those further down. */
  filled: Promise<Applicant[]>;
  /** The same, with accounts that take longer. */
  complete: Promise<Applicant[]>;
};

/**
 * What a window over one applicant gets: interview request, written interview, hire. It writes by itself and closes;
 * the list beneath follows the application.
 */
export type ApplicantWindowProps = OverlayProps & {
  applicant: Applicant;
  /** The seafarer's, live, once it is open to the company. */
  account?: AccountDocument;
  post: JobPost;
};
