import { keepFirstPosts } from '@/services/jobs/JobFeed';
import { FIRST_SETTINGS, rankOf, toQueryFilter } from './feedSettings';

/** The posts that this seafarer's feed begins with, kept ahead of the first visit. */
export const keepFirstFeed = (seafarer: Parameters<typeof rankOf>[0]) =>
  keepFirstPosts(toQueryFilter(FIRST_SETTINGS, rankOf(seafarer), false));
