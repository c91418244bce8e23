import type { StoredTime } from '@/utils/dates/readTime';

/** `users/{uid}/favorites/{jobId}`: a post that a seafarer has put aside. */
export type SavedJob = { savedAt?: StoredTime | null };
