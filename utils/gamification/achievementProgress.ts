import type { AchievementDefinition } from './achievements';

/** What is stored of a badge that tells how far it is. */
type Stored = { current?: number; target?: number; unlockedAt?: unknown };

export type Progress = {
  wasUnlocked: boolean;
  isUnlocked: boolean;
  /** None when the stored value need not change. */
  change: { current: number; progress?: number } | null;
};

const progressPercent = (value: number, target: number) => Math.min(100, Math.round((value / target) * 100));

/** What a newly measured value makes of a badge. An earned one stays earned, whatever is measured later. */
export function measureProgress(stored: Stored | undefined, target: number, value: number): Progress {
  if (stored?.unlockedAt)
    return {
      wasUnlocked: true,
      isUnlocked: true,
      change: value > (stored.current ?? 0) ? { current: value } : null,
    };
  return {
    wasUnlocked: false,
    isUnlocked: value >= target,
    change: { current: value, progress: progressPercent(value, target) },
  };
}

/** The record of a badge that nobody has come closer to yet, without its times. */
export const lockedAchievement = ({ condition: _, ...definition }: AchievementDefinition) => ({
  ...definition,
  ...{ unlockedAt: null, progress: 0, current: 0, isNew: false },
});
