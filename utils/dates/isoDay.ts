import { localDay } from './calendarDays';

/** The local calendar day as "YYYY-MM-DD". */
export const toIsoDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part, index) => String(part).padStart(index ? 2 : 4, '0'))
    .join('-');

/** Local midnight of a whole "YYYY-MM-DD"; null for a part of one and for a day that no month has. */
export function parseIsoDay(text: string): Date | null {
  const found = /^(\d{4})-(\d\d)-(\d\d)$/.exec(text.trim());
  const date = found && localDay(Number(found[1]), Number(found[2]), Number(found[3]));
  return date && toIsoDay(date) === text.trim() ? date : null;
}
