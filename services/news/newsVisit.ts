import type { StoredTime } from '@/utils/dates/readTime';

/** `users/{uid}/news_history/{newsId}`: an article that the user has opened. Written by the backend alone. */
export type NewsVisit = {
  id: string;
  /** Of the last visit. */
  readAt: StoredTime;
  /** Once read to its end, it stays so. */
  completed?: boolean;
  readProgress?: number;
};
