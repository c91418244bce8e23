import type { LiveSource } from '@/services/backend/useLive';
import { DEFAULT_NEWS_PREFERENCES, type NewsPreferences } from './newsPreferences';

export type NewsPreferencesFeed = {
  /** Undefined until they are known. */
  preferences?: NewsPreferences;
};

export const newsPreferencesSource: LiveSource<NewsPreferencesFeed> = {
  start: (uid) => ({ preferences: uid ? undefined : DEFAULT_NEWS_PREFERENCES }),
  load: async () => (await import('./watchNewsPreferences')).watchNewsPreferences,
};
