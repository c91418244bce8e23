import { createContext, useContext } from 'react';
import type { Achievement } from '@/services/gamification/achievement';
import { type GamificationFeed, gamificationSource } from '@/services/gamification/gamificationFeed';
import type { LoadedList } from '@/utils/loading';

export type Gamification = Omit<GamificationFeed, 'earned'> &
  Pick<LoadedList<Achievement>, 'status' | 'reload'> & {
    /** Newly earned badges that have not been dismissed yet, oldest first. */
    pendingAchievements: Achievement[];
    dismissAchievement: (id: string) => void;
  };

const { earned: pendingAchievements, ...nothing } = gamificationSource.start(null);
export const GamificationContext = createContext<Gamification>({
  ...nothing,
  status: 'ready',
  pendingAchievements,
  dismissAchievement: () => {},
});

/** The signed-in seafarer's points, active days and badges. */
export const useGamificationContext = () => useContext(GamificationContext);
export const useGamification = useGamificationContext;
