import type { LiveSource } from '@/services/backend/useLive';
import type { XPData } from '@/utils/gamification/levels';
import type { Streak } from '@/utils/gamification/streak';
import type { Achievement } from './achievement';

/** A seafarer's points, active days and badges, live. */
export type GamificationFeed = {
  /** Null until there are any. */
  xp: XPData | null;
  /** Null until there is one. */
  streak: Streak | null;
  achievements: Achievement[];
  newAchievementCount: number;
  /** The backend has told whether there are points. */
  initialized: boolean;
  /** Earned and not celebrated on any device yet, oldest first. */
  earned: Achievement[];
};

export const gamificationSource: LiveSource<GamificationFeed> = {
  start: () => ({
    xp: null,
    streak: null,
    achievements: [],
    newAchievementCount: 0,
    initialized: false,
    earned: [],
  }),
  load: async () => (await import('./watchGamification')).watchGamification,
};
