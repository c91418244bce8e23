import { tarihMetni } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import { readTime } from '@/utils/dates/readTime';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long ago something happened; after a week its date. */
export function ageText(moment: unknown, now = Date.now()): string {
  const time = readTime(moment);
  if (time === null) return '';
  const age = now - time;
  if (age < MINUTE) return tx('Az önce');
  if (age < HOUR) return tx('{mins} dk önce', { mins: Math.floor(age / MINUTE) });
  if (age < DAY) return tx('{hours} sa önce', { hours: Math.floor(age / HOUR) });
  if (age < 7 * DAY) return tx('{days} gün önce', { days: Math.floor(age / DAY) });
  return tarihMetni(new Date(time), { day: 'numeric', month: 'short' });
}
