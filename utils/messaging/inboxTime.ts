/*
 * Words the time of a message for an inbox row, shorter on detail the older it is, and empty when
 * no time can be read.
 */
import { dateInFigures, tarihMetni } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import { readTime } from '@/utils/dates/readTime';

const DAY = 86_400_000;

/** The clock for 24 hours, then the day in fewer and fewer words. */
export function inboxTime(stored: unknown, now = Date.now()): string {
  const time = readTime(stored);
  if (!time) return '';
  const date = new Date(time);
  // Full spans of 24 hours, not calendar days: a message from 30 hours ago gives 1.
  const days = Math.floor((now - time) / DAY);
  if (days === 0) return tarihMetni(date, { hour: '2-digit', minute: '2-digit' });
  if (days === 1) return tx('Dün');
  if (days < 7) return tarihMetni(date, { weekday: 'short' });
  return dateInFigures(date, { day: '2-digit', month: '2-digit' });
}
