import type { AccountDocument } from '@/services/account/accountDocument';
import type { Applicant } from '@/services/applications/applicant';
import type { JobPost } from '@/services/jobs/jobPost';

export type ApplicantPanelProps = {
  /** Its application is followed live: another hand's move shows at once. */
  applicant: Applicant;
  /** The seafarer's account, live. None while it loads, is closed to the company or gone. */
  account?: AccountDocument;
  post: JobPost;
  /** Reads the list again and keeps this applicant chosen: after every move. */
  onMoved: () => void;
  /** Closes the whole window, where a press leads elsewhere on the screen. */
  onLeave: () => void;
};

/** All about one applicant, beneath the head with name and rank. */
export const ApplicantPanel = ({ applicant: { application } }: ApplicantPanelProps) => (
  <p className="text-ink-sub">{application.status}</p>
);
