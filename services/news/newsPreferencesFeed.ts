import type { LiveSource } from '@/services/liveData/useLive';
import { DEFAULT_NEWS_PREFERENCES, type NewsPreferences } from './newsPreferences';

export type NewsPreferencesFeed = { preferences: NewsPreferences; loading: boolean };

export const newsPreferencesSource: LiveSource<NewsPreferencesFeed> = {
  start: (uid) => ({ preferences: DEFAULT_NEWS_PREFERENCES, loading: uid !== null }),
  load: async () => (await import('./watchNewsPreferences')).watchNewsPreferences,
  failed: { loading: false },
};
