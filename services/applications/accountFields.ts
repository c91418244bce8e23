import type { StoredTime } from '@/utils/dates/readTime';

/** Who accepted an interview applies nowhere else until it is over. */
export type CommitmentLock = { applicationId: string; lockedUntil: StoredTime; companyName: string };

/** What follows from a seafarer's applications. */
export type AccountFields = {
  activeApplicationLock?: CommitmentLock;
  /** On board since `activeFrom`. */
  activeStatus?: 'sea';
  activeVessel?: string;
  activeJobId?: string;
  activeCompanyUid?: string;
  activeFrom?: StoredTime | null;
  /** Ids of the posts that were opened, on whatever device. */
  viewedJobs?: string[];
  /** How often companies have looked at the profile or opened a document. Only they count it. */
  profileViews?: number;
};
