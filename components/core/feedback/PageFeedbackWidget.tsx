import { memo } from 'react';
import { later } from '@/components/ui/onDemand';
import type { OwnFeedbackProps } from './OwnFeedback';

const OwnFeedback = later<OwnFeedbackProps>(() => import('./OwnFeedback'));

export type PageFeedbackWidgetProps = {
  /** The signed-in user, on a seafarer's screen. */
  uid?: string;
  /** The company that the screen works for, on a company's. */
  companyUid?: string;
  /** A key of `FEEDBACK_PAGES`. */
  page: string;
};

/** Lets people suggest something about the screen they are on, and read the answers. Its screen's last child. */
export const PageFeedbackWidget = memo(({ uid, companyUid, page }: PageFeedbackWidgetProps) => {
  const owner = uid || companyUid;
  // Nobody could answer a guest. Another owner starts afresh.
  return owner ? <OwnFeedback key={owner} owner={owner} page={page} /> : null;
});
