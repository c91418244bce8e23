type Invitation = { source?: string; acceptedAt?: unknown; suggestedAt?: unknown };

/** An invitation from the talent pool opens nothing to the company until the seafarer has taken it up. */
export const isTakenUp = ({ source, acceptedAt, suggestedAt }: Invitation) =>
  source !== 'pool_invite' || Boolean(acceptedAt || suggestedAt);
