import type { StoredTime } from '@/utils/dates/readTime';

export type AccountFields = {
  /** Agreed that files of chats are stored, and deleted after three months. */
  chatUploadConsentAt?: StoredTime | null;
  /** The ship, of older accounts. */
  vessel?: string;
};
