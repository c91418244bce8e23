import { daysBetween, localDay } from './calendarDays';

/** Local midnight of a "DD.MM.YYYY" text; null for "süresiz" and for what can't be read. */
export function parseTRDate(text: string | null | undefined): Date | null {
  const parts = (text ?? '').split('.').map((part) => Number.parseInt(part, 10));
  const [day, month, year] = parts;
  if (parts.length !== 3 || parts.some(Number.isNaN)) return null;
  return localDay(year!, month!, day!);
}

/** Calendar days from today; negative for a day that has passed. */
export function getDaysRemaining(text: string | null | undefined): number | null {
  const date = parseTRDate(text);
  return date && daysBetween(new Date(), date);
}
