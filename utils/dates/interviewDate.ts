const TIME = '(?:[ T](\\d{1,2}):(\\d\\d)(?::\\d\\d)?)?';
const DAY_FIRST = new RegExp(`^(\\d{1,2})[./](\\d{1,2})[./](\\d{4})${TIME}`);
const YEAR_FIRST = new RegExp(`^(\\d{4})-(\\d{1,2})-(\\d{1,2})${TIME}`);
const FIRST_YEAR = 2024;

/** The local time that a company has entered for an interview; none for a day or time that no calendar has. */
export function parseInterviewDate(text: string): Date | null {
  const written = text.trim();
  const [, year, month, day, hour = '0', minute = '0'] = YEAR_FIRST.exec(written) ?? dayFirst(written) ?? [];
  const moment = new Date(Number(year), Number(month) - 1, Number(day), Number(hour), Number(minute));
  const isReal =
    Number(year) >= FIRST_YEAR &&
    moment.getMonth() === Number(month) - 1 &&
    moment.getDate() === Number(day) &&
    Number(hour) < 24 &&
    Number(minute) < 60;
  return isReal ? moment : null;
}

function dayFirst(written: string) {
  const [, day, month, year, ...time] = DAY_FIRST.exec(written) ?? [];
  return day === undefined ? undefined : ['', year, month, day, ...time];
}

/** A time that is only half typed would be read as midnight. */
const isWhole = (text: string) =>
  [DAY_FIRST, YEAR_FIRST].some((form) => form.exec(text.trim())?.[0] === text.trim());

export type DoubtfulDates = {
  reason: 'unreadable' | 'past';
  /** Their places among the given ones. */
  places: number[];
};

/** Why these dates can not be offered. Empty ones are left out of it. */
export function doubtfulDates(dates: readonly string[], now = Date.now()): DoubtfulDates | undefined {
  const placesWhere = (isWrong: (moment: Date | null, date: string) => boolean) =>
    dates.flatMap((date, at) => (date.trim() && isWrong(parseInterviewDate(date), date) ? [at] : []));
  const unreadable = placesWhere((moment, date) => moment === null || !isWhole(date));
  if (unreadable.length > 0) return { reason: 'unreadable', places: unreadable };
  const past = placesWhere((moment) => moment !== null && moment.getTime() <= now);
  return past.length > 0 ? { reason: 'past', places: past } : undefined;
}
