import type { Application } from '@/services/applications/application';

/** An invitation from the talent pool opens nothing to the company until the seafarer has taken it up. */
export const isTakenUp = ({ source, acceptedAt, suggestedAt }: Partial<Application>) =>
  source !== 'pool_invite' || Boolean(acceptedAt || suggestedAt);
