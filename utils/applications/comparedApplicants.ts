import { isTakenUp } from './isTakenUp';
import { factsOf } from './statusFacts';

type Applicant = Parameters<typeof isTakenUp>[0] & { status?: string };

/** Whom the staff assistant compares for a post: nobody who has left, or never answered an invitation. */
export const isCompared = (application: Applicant) =>
  isTakenUp(application) && factsOf(application.status).endedBy !== 'seafarer';

/**
 * The company has refused, cancelled or hired: only a question about that one post is about them too. Who has left its
 * crew again ("approved") is open to it.
 */
export const isDecided = ({ status }: { status?: string }) =>
  factsOf(status).endedBy === 'company' || status === 'joined';
