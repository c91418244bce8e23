import type { Application } from '@/services/applications/application';
import type { Seafarer } from '@/services/applications/seafarerMoves';
import type { JobPost } from '@/services/jobs/jobPost';

/** What the card needs of the application's post. */
export type AppliedJob = Pick<JobPost, 'status' | 'companyUid'>;

/** What each step of an application is given. */
export type StepProps = {
  item: Application;
  /** The signed-in seafarer's account document. */
  user: Seafarer;
  job?: AppliedJob | null;
  /** Asks for another interview time. */
  onSuggestNewTime: (application: Application) => void;
};
