/*
 * Gives the reader's news preferences together with the functions that change them. Values come in
 * live for the current uid, and defaults stand in while there are none. A change goes out through
 * updatePreferences and is not kept here, so the screen follows only what the live source
 * delivers.
 */
import { useMemo } from 'react';
import { useOwner } from '@/components/core/useAuth';
import { useLive } from '@/services/backend/useLive';
import { DEFAULT_NEWS_PREFERENCES, type NewsPreferences } from '@/services/news/newsPreferences';
import { newsPreferencesSource } from '@/services/news/newsPreferencesFeed';
import type { NewsCategory } from '@/utils/news/newsCategories';
import { toggleCategory } from '@/utils/news/toggleCategory';
import { quietly } from '@/utils/quietly';

type Push = 'pushDailyDigest' | 'pushBreakingNews' | 'pushWeeklyDigest';

/** The signed-in reader's wishes, live; the defaults until they are known, and for guests. */
export function useNewsPreferences() {
  const uid = useOwner();
  const { preferences: known, status, reload } = useLive(newsPreferencesSource, uid);
  return useMemo(() => {
    const preferences = known ?? DEFAULT_NEWS_PREFERENCES;
    /** What cannot be stored leaves everything as it was: the screen shows what the backend has. */
    const updatePreferences = async (change: Partial<NewsPreferences>) => {
      // Without a uid there is nowhere to store a change, so for guests each toggle ends here.
      if (!uid) return;
      // A failed import becomes null, and the optional call below then skips the storing instead
      // of throwing.
      const store = await import('@/services/news/storeNewsPreferences').catch(() => null);
      await store?.updateNewsPreferences(uid, change).catch(quietly);
    };
    return {
      preferences,
      isKnown: known !== undefined,
      status,
      reload,
      updatePreferences,
      toggleCategory: (pressed: NewsCategory) =>
        updatePreferences({ enabledCategories: toggleCategory(preferences.enabledCategories, pressed) }),
      togglePush: (field: Push) => updatePreferences({ [field]: !preferences[field] }),
      toggleLocalSources: () =>
        updatePreferences({ showLocalSourcesOnly: !preferences.showLocalSourcesOnly }),
    };
  }, [uid, known, status, reload]);
}
