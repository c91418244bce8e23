const DAY = 86_400_000;

/** Local midnight. A day or month outside its range carries over, as in calendar arithmetic. */
export function localDay(year: number, month: number, day: number): Date {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date;
}

/** Whole calendar days from one day to another, also across a change of the clocks. */
export function daysBetween(from: Date, to: Date): number {
  const [start, end] = [from, to].map((date) =>
    Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()),
  );
  return Math.round((end! - start!) / DAY);
}
