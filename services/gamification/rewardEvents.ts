import { utcDay } from '@/utils/dates/utcDay';
import { codeOf } from '@/utils/errorFields';
import { type EventResult, noResult } from '@/utils/gamification/events';
import type { GrantMetadata } from '@/utils/gamification/grantXP';
import { type AccountFacts, streakMeasurements } from '@/utils/gamification/measurements';
import type { XPActionName } from '@/utils/gamification/xpActions';
import { letOthersGoFirst } from '@/utils/precedence';
import { updateAchievements } from './achievementProgress';
import { addXP } from './addXP';
import { measureEvent } from './measureEvent';
import { recordActivity } from './recordActivity';
import { FeedbackPresets } from './SoundManager';
import { type UnrewardedEvent, unrewardedEvents } from './unrewardedEvents';

/** Answers that another attempt would get again. */
const FINAL = new Set(['permission-denied', 'invalid-argument']);

/** Every step can be repeated: what an earlier attempt has given is not given again. */
async function reward(
  uid: string,
  event: UnrewardedEvent,
  account: AccountFacts | null | undefined,
  isLate: boolean,
  result: EventResult,
): Promise<void> {
  const { id, at, type, metadata } = event;
  const day = utcDay(at);
  await letOthersGoFirst();
  const activity = await recordActivity(uid, type, at, isLate);
  const days = activity.currentStreak;
  result.streakContinued = activity.streakContinued;
  result.streakMilestone = activity.streakMilestone;

  const grant = async (action: XPActionName, name: string, told?: GrantMetadata) => {
    await letOthersGoFirst();
    const { xpGained, leveledUp, oldLevel, newXPData } = await addXP(uid, action, told, { day, id: name });
    result.xpGained += xpGained;
    if (leveledUp) Object.assign(result, { leveledUp, oldLevel, newLevel: newXPData.level });
  };
  // A late event may have opened its day before the connection was lost.
  if (activity.isNewDay || (isLate && days > 0))
    await grant('streak_bonus', `streak_bonus-${day}`, {
      streakDays: days,
      description: `${days} günlük streak bonusu`,
    });
  await grant(type, id, metadata);

  for (const measurements of [streakMeasurements(days), await measureEvent(uid, event, account)]) {
    await letOthersGoFirst();
    const { achievements, xpGained } = await updateAchievements(uid, measurements);
    result.newAchievements.push(...achievements);
    result.xpGained += xpGained;
  }
}

function giveFeedback({ leveledUp, newAchievements, xpGained }: EventResult) {
  if (leveledUp) return FeedbackPresets.levelUp();
  if (newAchievements.length > 0) return FeedbackPresets.badgeUnlock();
  if (xpGained > 0 && xpGained <= 20) return FeedbackPresets.xpGain();
}

async function rewardInOrder(uid: string, account: AccountFacts | null | undefined, freshId?: string) {
  for (const event of unrewardedEvents.read(uid)) {
    const result = noResult();
    try {
      await reward(uid, event, account, event.id !== freshId, result);
    } catch (error) {
      if (!FINAL.has(codeOf(error) ?? '')) return event.id === freshId ? result : undefined;
    }
    unrewardedEvents.remove(uid, event.id);
    if (event.id !== freshId) continue;
    void giveFeedback(result);
    return result;
  }
}

let turn: Promise<unknown> = Promise.resolve();

/**
 * One event after the other, the oldest first, so that each day finds the one before. Ends with the fresh one, and tells
 * what that has brought, or when the connection is lost.
 */
export function rewardEvents(
  uid: string,
  account?: AccountFacts | null,
  freshId?: string,
): Promise<EventResult | undefined> {
  const rewarded = turn.then(() => rewardInOrder(uid, account, freshId));
  turn = rewarded.catch(() => {});
  return rewarded;
}
