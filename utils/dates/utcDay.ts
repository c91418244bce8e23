const DAY = 86_400_000;

/** The calendar day in UTC as "YYYY-MM-DD": the same everywhere, and never shifted by a change of the clocks. */
export const utcDay = (time: number) => new Date(time).toISOString().slice(0, 10);
export const utcDayBefore = (time: number) => utcDay(time - DAY);
