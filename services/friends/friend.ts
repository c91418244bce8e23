import type { StoredTime } from '@/utils/dates/readTime';

/** `users/{uid}/friends/{friend}`: written by the backend, on both sides at once. */
export type Friend = {
  uid: string;
  name: string;
  photoURL: string | null;
  rank: string;
  vessel: string;
  companyUid?: string;
  addedAt: StoredTime | null;
};
