import { daysBetween, localDay } from './calendarDays';
import { maskDate } from './dateMask';
import { readTime } from './readTime';

/** Dates of crew records and certificates: texts, mostly "DD.MM.YYYY", that mean local calendar days. */
const DAY = 86_400_000;

export const formatDay = (date: Date) =>
  [date.getDate(), date.getMonth() + 1].map((part) => String(part).padStart(2, '0')).join('.') +
  `.${String(date.getFullYear()).padStart(4, '0')}`;

/** The expiry date of a value that may be a backend timestamp. */
export function parseExpiry(value: unknown): Date | null {
  if (typeof value !== 'string') {
    const time = typeof value === 'number' ? null : readTime(value);
    return time === null ? null : new Date(time);
  }
  const dayFirst = /^(\d{1,2})\.(\d{1,2})\.(\d{4})$/.exec(value);
  if (dayFirst) return localDay(Number(dayFirst[3]), Number(dayFirst[2]), Number(dayFirst[1]));
  const yearFirst = /^(\d{4})-(\d{1,2})-(\d{1,2})/.exec(value);
  return yearFirst ? localDay(Number(yearFirst[1]), Number(yearFirst[2]), Number(yearFirst[3])) : null;
}

export function daysUntil(value: unknown): number | null {
  const date = parseExpiry(value);
  return date && Math.ceil((date.getTime() - Date.now()) / DAY) + 0; // + 0 makes the 0 of today a plain one
}

export function formatExpiry(value: unknown): string | null {
  const date = parseExpiry(value);
  return date && formatDay(date);
}

/** Whether it is a "DD.MM.YYYY" that the calendar has: "31.02.2027" would silently become another day. */
export const isCalendarDay = (value: unknown): value is string =>
  typeof value === 'string' && formatExpiry(value) === value;

/** Year, month and day of "05.03.2024", "5/3/24", "05/13/2024" and "2024-03-05", whether the calendar has it or not. */
function typedDay(text: string): [year: number, month: number, day: number] | null {
  const parts = text.trim().split(/[.\-/]/);
  const [a, b, c] = parts.map((part) => Number.parseInt(part, 10));
  if (parts.length !== 3 || a === undefined || b === undefined || c === undefined) return null;
  if (Number.isNaN(a + b + c)) return null;
  if (parts[0]!.length === 4) return [a, b, c];
  const year = c < 100 ? c + 2000 : c;
  const isMonthFirst = a <= 12 && b > 12;
  return isMonthFirst ? [year, a, b] : [year, b, a];
}

const WITH_TIME = /^\s*\d{4}-\d\d-\d\dT/;

/** The date of a typed or imported text, also of ISO 8601 with a time. Records may hold anything in place of a text. */
export function parseFlexibleDate(text: unknown): Date | null {
  if (typeof text !== 'string') return null;
  if (WITH_TIME.test(text)) {
    const time = readTime(text.trim());
    return time === null ? null : new Date(time);
  }
  const day = typedDay(text);
  return day && localDay(...day);
}

/** A stored or imported date as records and forms hold it, "DD.MM.YYYY". A text that names no day stays as it is. */
export function writtenDay(text: string): string {
  const date = /^\d\d\.\d\d\.\d{4}$/.test(text) ? null : parseFlexibleDate(text);
  // "31.2.2027" would run over into a day that nobody has typed.
  const isTyped = date && (WITH_TIME.test(text) || date.getDate() === typedDay(text)?.[2]);
  return isTyped ? formatDay(date) : text;
}

/** Calendar days from today; an empty or unreadable text has no limit. */
export function getDaysLeft(text: string | undefined): number {
  const date = parseFlexibleDate(text);
  return date ? daysBetween(new Date(), date) : Number.POSITIVE_INFINITY;
}

/** From the day after. */
export const isDateExpired = (text: string | undefined) => getDaysLeft(text) < 0;

/** "DD.MM.YYYY", also while it is being typed. */
export function formatTurkishDate(text: string): string {
  const yearFirst = /^(\d{4})-(\d+)-(\d+)/.exec(text);
  return yearFirst ? yearFirst.slice(1).reverse().join('.') : maskDate(text);
}
