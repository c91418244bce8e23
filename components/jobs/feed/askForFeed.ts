import { readCachedProfile } from '@/services/account/cachedProfile';
import { askForFirstJobs } from '@/services/jobs/readFirstJobs';
import { FIRST_SETTINGS, rankOf, toQueryFilter } from './feedSettings';

/** The question that the feed will begin with, for whoever was here last. */
export const askForFeed = () =>
  askForFirstJobs(toQueryFilter(FIRST_SETTINGS, rankOf(readCachedProfile()), false));
