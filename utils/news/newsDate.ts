import { readTime } from '@/utils/dates/readTime';

const DAY = new Intl.DateTimeFormat('tr-TR', { day: 'numeric', month: 'long', year: 'numeric' });

/** "31 Aralık 2026"; empty for a time that is not there yet or cannot be read. */
export function formatNewsDate(value: unknown): string {
  const time = readTime(value);
  return time === null ? '' : DAY.format(time);
}
