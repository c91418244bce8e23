import { onSnapshot } from 'firebase/firestore';
import type { Watch } from '@/services/backend/useLive';
import { meterQuery } from '@/services/meters/readMeter';
import { quietly } from '@/utils/quietly';
import { DEFAULT_NEWS_PREFERENCES, type NewsPreferences } from './newsPreferences';
import type { NewsPreferencesFeed } from './newsPreferencesFeed';
import { createNewsPreferences, preferencesOf } from './storeNewsPreferences';

/** What is not stored has its default; an empty place counts as "all categories". */
function withDefaults(stored: Partial<NewsPreferences>): NewsPreferences {
  const { enabledCategories } = DEFAULT_NEWS_PREFERENCES;
  return {
    ...DEFAULT_NEWS_PREFERENCES,
    ...stored,
    enabledCategories: stored.enabledCategories ?? enabledCategories,
  };
}

export const watchNewsPreferences: Watch<NewsPreferencesFeed> = (uid, publish, fail) => {
  const config = preferencesOf(uid);
  let known: string | undefined;
  return onSnapshot(
    config,
    // Without it nobody would say that the server, too, has none.
    { includeMetadataChanges: true },
    (record) => {
      meterQuery('News · preferences', [record], 'listen');
      const stored = record.data();
      const isAnswer = !record.metadata.fromCache;
      if (!stored && !isAnswer) return;
      if (!stored) createNewsPreferences(config).catch(quietly);
      const told = JSON.stringify(stored ?? {});
      publish(
        told === known ? {} : { preferences: withDefaults(stored ?? {}) },
        isAnswer ? 'ready' : undefined,
      );
      known = told;
    },
    fail,
  );
};
