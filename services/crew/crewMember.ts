import type { CrewFields } from '@/utils/crew/crewRecord';
import type { StoredTime } from '@/utils/dates/readTime';

/** `crew/{id}`. A missing text reads as an empty one. */
export type CrewMember = Partial<Omit<CrewFields, 'contractMonths'>> & {
  id: string;
  /** Whole months. */
  contractMonths?: string | number;
  /** The company's own id, also when its staff writes. */
  companyUid?: string;
  /** The seafarer's own account. */
  userUid?: string | null;
  /** Came with an account that was there before. */
  source?: 'keldo';
  /** Of the linked account. */
  photoURL?: string;
  /** Kept by the linked seafarer's uploads. */
  uploadedDocCount?: number;
  verifiedDocCount?: number;
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
};
