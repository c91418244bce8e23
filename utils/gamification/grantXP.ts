import { getLevelFromXP, type XPData, xpDataOf } from './levels';
import {
  getAchievementXPTier,
  getExamXP,
  getStreakXP,
  XP_ACTIONS,
  type XPAction,
  type XPActionName,
} from './xpActions';

/** `users/{uid}/xp/main`, without the time of its last change. */
export type XPRecord = XPData & {
  /** Points of each action on that one UTC day. */
  dailyTotals: { [action in XPActionName]?: number };
  dailyTotalsDate: string;
};

/** What is told with a grant. It is stored in the history as it is. */
export type GrantMetadata = {
  description?: string;
  examScore?: number;
  streakDays?: number;
  tier?: string;
  [fact: string]: string | number | boolean | undefined;
};

export type Grant = { leveledUp: boolean; xpGained: number; newXPData: XPData; oldLevel: number };

/** An event that another version of the program has noted may have a name that this one lacks: it is worth nothing. */
const actionOf = (name: XPActionName): XPAction => XP_ACTIONS[name] ?? { xp: 0, label: name };

function amountOf(action: XPActionName, { examScore, streakDays, tier }: GrantMetadata = {}): number {
  if (action === 'exam_complete' && examScore !== undefined) return getExamXP(examScore);
  if (action === 'streak_bonus' && streakDays) return getStreakXP(streakDays);
  if (action.startsWith('achievement_') && tier) return getAchievementXPTier(tier);
  return actionOf(action).xp;
}

/** The grant, and the record after it: null when the day's allowance is used up. */
export function grantXP(
  stored: Partial<XPRecord> | undefined,
  action: XPActionName,
  metadata: GrantMetadata | undefined,
  day: string,
): { grant: Grant; record: XPRecord | null } {
  const totalXP = stored?.totalXP ?? 0;
  const oldLevel = getLevelFromXP(totalXP).level;
  const dailyTotals = (stored?.dailyTotalsDate === day && stored.dailyTotals) || {};
  // A reward that comes a day late must not give today's allowances anew.
  const isLate = (stored?.dailyTotalsDate ?? '') > day;
  const used = dailyTotals[action] ?? 0;
  const { dailyMax = Number.POSITIVE_INFINITY } = actionOf(action);
  if (used >= dailyMax)
    return { grant: { leveledUp: false, xpGained: 0, newXPData: xpDataOf(totalXP), oldLevel }, record: null };

  const xpGained = Math.min(amountOf(action, metadata), dailyMax - used);
  const newXPData = xpDataOf(totalXP + xpGained);
  return {
    grant: { leveledUp: newXPData.level > oldLevel, xpGained, newXPData, oldLevel },
    record: {
      ...newXPData,
      ...(isLate
        ? { dailyTotals: stored?.dailyTotals ?? {}, dailyTotalsDate: stored!.dailyTotalsDate! }
        : { dailyTotals: { ...dailyTotals, [action]: used + xpGained }, dailyTotalsDate: day }),
    },
  };
}

/** `users/{uid}/xpHistory/{id}`, without its time. */
export const historyEntryOf = (action: XPActionName, xpAmount: number, metadata?: GrantMetadata) => ({
  type: action,
  xpAmount,
  description: metadata?.description || actionOf(action).label,
  metadata: metadata ?? null,
});
