import { type EventResult, type GamificationEvent, noResult } from '@/utils/gamification/events';
import type { AccountFacts } from '@/utils/gamification/measurements';
import { isCompanyRole } from '@/utils/isCompanyRole';
import { quietly } from '@/utils/quietly';
import { unrewardedEvents } from './unrewardedEvents';

/**
 * Rewards a seafarer for an event. Never fails; without a connection the reward follows later. Screens do not wait for
 * it: all but a note of the event is fetched and done in the background.
 */
export async function trackEvent(
  uid: string,
  event: GamificationEvent,
  account?: AccountFacts | null,
): Promise<EventResult> {
  if (isCompanyRole(account?.role)) return noResult();
  const id = unrewardedEvents.add(uid, event);
  try {
    const { rewardEvents } = await import('./rewardEvents');
    return (await rewardEvents(uid, account, id)) ?? noResult();
  } catch (error) {
    quietly(error);
    return noResult();
  }
}
