/*
 * Shares one person's points, streak and badges with the components below it. The account decides
 * whose feed is followed, the daily login runs beside that feed, and dismissals are laid over it
 * in memory.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { useAuthData, useAuthUser } from '@/components/core/useAuth';
import { useLive } from '@/services/backend/useLive';
import { gamificationSource } from '@/services/gamification/gamificationFeed';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { useDailyLogin } from './useDailyLogin';
import { GamificationContext } from './useGamification';

export function GamificationProvider({ children }: { children: ReactNode }) {
  const user = useAuthUser();
  const { userData, loading: isAccountLoading } = useAuthData();
  // Null when signed out, without account data and for a company; the feed then gets null in place
  // of a uid.
  const seafarer = user && userData && !isCompanyRole(userData.role) ? userData : null;
  const { earned, ...feed } = useLive(gamificationSource, seafarer?.uid ?? null);
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  const { xp, streak, achievements, newAchievementCount, initialized, reload } = feed;
  // Until the account is known, the feed's own status for null would mislead.
  const status = isAccountLoading ? 'loading' : feed.status;
  useDailyLogin(seafarer, initialized);

  const value = useMemo(
    () => ({
      ...{ xp, streak, achievements, newAchievementCount, initialized, status, reload },
      pendingAchievements: earned.filter(({ id }) => !dismissed.includes(id)),
      // Hides the badge for as long as this provider stays mounted; nothing is stored.
      dismissAchievement: (id: string) => setDismissed((before) => [...before, id]),
    }),
    [xp, streak, achievements, newAchievementCount, initialized, status, reload, earned, dismissed],
  );
  return <GamificationContext value={value}>{children}</GamificationContext>;
}
