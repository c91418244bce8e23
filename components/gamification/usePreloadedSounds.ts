import { useEffect } from 'react';

/** Once the page has what it needs itself. */
export function usePreloadedSounds(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return;
    import('@/services/gamification/SoundManager')
      .then(({ preloadSound }) =>
        Promise.all((['badge_unlock', 'level_up', 'streak_fire'] as const).map(preloadSound)),
      )
      .catch(() => {});
  }, [isReady]);
}
