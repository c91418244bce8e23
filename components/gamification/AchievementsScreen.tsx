/*
 * Lays out the achievements page from the shared gamification state: summary and streak on one
 * side, the badge collection on the other. `LoadState` chooses between skeleton, failure text and
 * content. Showing the page also has an effect on the backend, since new badges on display are
 * marked as seen for the signed-in account.
 */
import { useEffect } from 'react';
import { useAuthUser } from '@/components/core/useAuth';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { PullToRefresh } from '@/components/ui/PullToRefresh';
import { SkyWash } from '@/components/ui/SkyWash';
import { usePulledSpinner } from '@/components/ui/usePulledSpinner';
import { useHead } from '@/router';
import type { Achievement } from '@/services/gamification/achievement';
import { quietly } from '@/utils/quietly';
import { AchievementsSkeleton } from './AchievementsSkeleton';
import { BadgeCollection } from './BadgeCollection';
import { StreakWidget } from './StreakWidget';
import { SummaryCard } from './SummaryCard';
import { ENTERING, entrance } from './screenEntrance';
import { useGamification } from './useGamification';

/** The seafarer's badges, level and days in a row. */
export function AchievementsScreen() {
  useHead({ title: 'Rozet Koleksiyonu - Keldo' });
  const { xp, streak, achievements, status, reload } = useGamification();
  useSeenMarks(achievements);
  const pull = usePulledSpinner(800);

  // Serves both as the loaded and as the empty view, so somebody without badges still gets the
  // summary with zeros and a collection that says it has none. A streak of 0 days leaves its
  // widget out.
  const content = (
    <div className="xl:grid xl:grid-cols-[380px_minmax(0,1fr)] xl:items-start xl:gap-6" style={ENTERING}>
      <div className="grid grid-cols-[minmax(0,1fr)] gap-4 lg:max-xl:grid-cols-2 lg:max-xl:items-start xl:sticky xl:top-8">
        <SummaryCard achievements={achievements} xp={xp} />
        {streak && streak.currentStreak > 0 && (
          <div style={entrance(150)}>
            <StreakWidget currentStreak={streak.currentStreak} longestStreak={streak.longestStreak} />
          </div>
        )}
      </div>
      <BadgeCollection achievements={achievements} />
    </div>
  );
  // The side margin comes from an inherited `--bleed`. It is set back to 0px further in, so nested
  // elements that read it do not apply it a second time.
  return (
    <div className="relative isolate mx-(--bleed,0px) h-full">
      {/* Beside the page, in the room of the scroll bar. */}
      <SkyWash />
      <PullToRefresh {...pull} className="h-full [--bleed:0px]">
        <Page wash title="Rozet Koleksiyonu" back="/profile">
          <LoadState
            list={{ items: achievements, status, reload }}
            failure="Rozetler yüklenemedi."
            skeleton={<AchievementsSkeleton />}
            empty={content}
          >
            {content}
          </LoadState>
        </Page>
      </PullToRefresh>
    </div>
  );
}

/** A badge that stands here as new is not new any more. */
function useSeenMarks(achievements: readonly Achievement[]) {
  const uid = useAuthUser()?.uid;
  useEffect(() => {
    // A badge needs both the flag and an unlock time; one that is flagged but not yet won keeps
    // its mark for later.
    const shown = achievements.filter(({ isNew, unlockedAt }) => isNew && unlockedAt);
    // Leaves before the import, so the marking code is not loaded for a visit with nothing to
    // mark.
    if (!uid || !shown.length) return;
    // The marks are written side by side. If one fails, the others have already been started and
    // are not called back.
    import('@/services/gamification/markAchievementSeen')
      .then(({ markAchievementSeen }) => Promise.all(shown.map(({ id }) => markAchievementSeen(uid, id))))
      .catch(quietly); // the next visit marks them
  }, [uid, achievements]);
}
