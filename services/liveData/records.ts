import type { Timestamp } from 'firebase/firestore';

/** A stored document under its id. Each subsystem knows the type of its own fields. */
export type StoredRecord = { id: string; [field: string]: unknown };

export type Application = StoredRecord & {
  candidateUid?: string;
  companyUid?: string;
  /** None until the server has confirmed a new application. */
  appliedAt?: Timestamp | null;
  status?: string;
  unreadCandidate?: boolean;
  unreadCompany?: boolean;
};
export type Job = StoredRecord & { companyUid?: string; createdAt?: Timestamp | null };
export type Ship = StoredRecord & { companyUid?: string; name?: string };
export type CrewMember = StoredRecord & { companyUid?: string; name?: string; vessel?: string };
