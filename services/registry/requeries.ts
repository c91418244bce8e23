import type { AccountDocument } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { utcDay } from '@/utils/dates/utcDay';

const A_DAY = 3;

type Counted = Pick<AccountDocument, 'gemiadamiRequeryDate' | 'gemiadamiRequeryCount'>;

const usedOn = (day: string, { gemiadamiRequeryDate, gemiadamiRequeryCount }: Counted) =>
  gemiadamiRequeryDate === day ? gemiadamiRequeryCount || 0 : 0;

/** How often a stored record may still be renewed today; days change at midnight UTC. */
export const requeriesLeft = (account: Counted, now = Date.now()) =>
  Math.max(0, A_DAY - usedOn(utcDay(now), account));

export function countRequery(uid: string, account: Counted): Promise<void> {
  const today = utcDay(Date.now());
  return updateAccountNow(uid, {
    gemiadamiRequeryDate: today,
    gemiadamiRequeryCount: usedOn(today, account) + 1,
  });
}
