import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { Application } from '@/services/applications/application';
import type { JobPost } from '@/services/jobs/jobPost';

/** Whose applicants are shown. Every opening is a new object, also of the same post. */
export type ApplicantsOpening = {
  post: JobPost;
  /** Begins with this one. */
  applicationId?: string;
};

/**
 * What a window over one applicant gets: interview request, written interview, hire. It writes by itself and closes;
 * the list beneath follows the application.
 */
export type ApplicantWindowProps = OverlayProps & { application: Application; post: JobPost };
