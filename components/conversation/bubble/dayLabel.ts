import { tarihMetni } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import { daysBetween } from '@/utils/dates/calendarDays';

/** The line above a day's first message; `withYear`: of another year it names that too. */
export function dayLabel(createdAt: number | null | undefined, withYear = true, now = new Date()): string {
  if (!createdAt) return '';
  const date = new Date(createdAt);
  const age = daysBetween(date, now);
  if (age === 0) return tx('Bugün');
  if (age === 1) return tx('Dün');
  const year = withYear && date.getFullYear() !== now.getFullYear() ? 'numeric' : undefined;
  return tarihMetni(date, { day: 'numeric', month: 'long', year });
}

/** "09:05", as it stands beside a message. */
export const timeLabel = (createdAt: number) =>
  tarihMetni(new Date(createdAt), { hour: '2-digit', minute: '2-digit' });
