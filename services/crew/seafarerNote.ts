import type { StoredTime } from '@/utils/dates/readTime';

/** `seafarerNotes/{seafarerUid}_{companyUid}`: what a company tells all others of a seafarer, who never sees it. */
export type SeafarerNote = {
  id: string;
  seafarerUid: string;
  /** The company's own id, also when its staff writes. */
  companyUid: string;
  companyName?: string;
  note?: string;
  createdAt?: StoredTime | null;
  updatedAt?: StoredTime | null;
};
