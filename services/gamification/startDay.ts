import { deviceStore } from '@/services/deviceStore';
import { utcDay } from '@/utils/dates/utcDay';
import type { AccountFacts } from '@/utils/gamification/measurements';
import { rewardEvents } from './rewardEvents';
import { trackEvent } from './trackEvent';
import { unrewardedEvents } from './unrewardedEvents';

/** Reports the day's first visit, once a day and device, and what a lost connection has left unrewarded. */
export async function startDay(uid: string, account: AccountFacts): Promise<void> {
  const key = `gamification_last_daily_login_${uid}`;
  const today = utcDay(Date.now());
  if (deviceStore.read(key) !== today) {
    const { streakContinued } = await trackEvent(uid, { type: 'daily_login' }, account);
    if (streakContinued) deviceStore.write(key, today);
  } else if (unrewardedEvents.read(uid).length > 0) await rewardEvents(uid, account);
}
