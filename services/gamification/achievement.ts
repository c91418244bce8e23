import { readTime, type StoredTime } from '@/utils/dates/readTime';
import type { AchievementDefinition } from '@/utils/gamification/achievements';

/** `users/{uid}/achievements/{id}`: how far a seafarer has come towards a badge. */
export type Achievement = Omit<AchievementDefinition, 'condition' | 'icon'> & {
  /** Maybe of a badge that is no more. */
  icon: string;
  /** The last value measured. */
  current: number;
  /** Percent of the target. */
  progress: number;
  /** Null until the badge is earned; never changes again. */
  unlockedAt: StoredTime | null;
  /** Earned, and not shown to the seafarer yet. */
  isNew: boolean;
  updatedAt?: StoredTime | null;
  createdAt?: StoredTime | null;
};

const DEFAULTS = {
  title: '',
  description: '',
  icon: 'Award',
  category: 'profile',
  tier: 'bronze',
  unlockedAt: null,
  progress: 0,
  target: 1,
  current: 0,
  isNew: false,
  hidden: false,
} as const;

export const readAchievement = (id: string, stored: Partial<Achievement>): Achievement => ({
  ...DEFAULTS,
  id,
  ...stored,
});

/** Until the server has set it, it counts as the latest. */
export const unlockTimeOf = ({ unlockedAt }: Achievement) => readTime(unlockedAt) ?? Number.POSITIVE_INFINITY;
