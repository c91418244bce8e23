/** Whether a minute of the local clock is one of the planned ones. */
export type IsDue = (minute: Date) => boolean;

const DAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];
const MONTHS = ['', 'jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];
const MINUTE_MS = 60_000;

/** Reads both forms that the hosted scheduler takes: "0 3 * * *" and "every day 03:00". */
export function readSchedule(schedule: string, timeZone: string): IsDue {
  const text = schedule.trim().toLowerCase();
  const [, amount, unit] = /^every (\d+) (minute|min|hour)s?$/.exec(text) ?? [];
  if (amount) {
    const every = Number(amount) * (unit === 'hour' ? 60 : 1);
    return (minute) => Math.floor(minute.getTime() / MINUTE_MS) % every === 0;
  }
  const [, days, hour, minute] = /^every ([a-z, ]+?) (\d{1,2}):(\d\d)$/.exec(text) ?? [];
  const cron = days
    ? `${Number(minute)} ${Number(hour)} * * ${days === 'day' ? '*' : days.replaceAll(' ', '')}`
    : text;
  return readCron(cron, timeZone, schedule);
}

function readCron(cron: string, timeZone: string, original: string): IsDue {
  const fields = cron.split(/\s+/);
  if (fields.length !== 5) throw new Error(`The schedule "${original}" is not understood.`);
  const read = (index: number, least: number, most: number, names?: string[]) =>
    readField(fields[index]!, least, most, names, original);
  const minutes = read(0, 0, 59);
  const hours = read(1, 0, 23);
  const daysOfMonth = read(2, 1, 31);
  const months = read(3, 1, 12, MONTHS);
  const weekdays = read(4, 0, 7, DAYS);
  if (weekdays.has(7)) weekdays.add(0);
  // When both kinds of days are limited, either of them is enough.
  const eitherDay = fields[2] !== '*' && fields[4] !== '*';
  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    ...{ minute: 'numeric', hour: 'numeric', day: 'numeric', month: 'numeric', weekday: 'short' },
  });
  return (time) => {
    const part = Object.fromEntries(clock.formatToParts(time).map(({ type, value }) => [type, value]));
    const monthDay = daysOfMonth.has(Number(part.day));
    const weekday = weekdays.has(DAYS.indexOf(part.weekday!.toLowerCase()));
    return (
      minutes.has(Number(part.minute)) &&
      hours.has(Number(part.hour)) &&
      months.has(Number(part.month)) &&
      (eitherDay ? monthDay || weekday : monthDay && weekday)
    );
  };
}

function readField(
  field: string,
  least: number,
  most: number,
  names: string[] = [],
  original: string,
): Set<number> {
  const values = new Set<number>();
  const numberOf = (text: string) => {
    const named = names.indexOf(text.slice(0, 3));
    return named >= 0 && text ? named : Number(text);
  };
  for (const item of field.split(',')) {
    const [range = '', step = '1'] = item.split('/');
    const [first = '', last = item.includes('/') ? String(most) : first] =
      range === '*' ? [String(least), String(most)] : range.split('-');
    const [from, to, by] = [numberOf(first), numberOf(last), Number(step)];
    if (!(from >= least && to <= most && from <= to && by >= 1))
      throw new Error(`The schedule "${original}" is not understood.`);
    for (let value = from; value <= to; value += by) values.add(value);
  }
  return values;
}
