import { aktifDil } from './aktifDil';
import { yerelKod } from './yerelKod';

const MONTHS = [
  'იანვარი',
  'თებერვალი',
  'მარტი',
  'აპრილი',
  'მაისი',
  'ივნისი',
  'ივლისი',
  'აგვისტო',
  'სექტემბერი',
  'ოქტომბერი',
  'ნოემბერი',
  'დეკემბერი',
];
const SHORT_MONTHS = [
  'იან.',
  'თებ.',
  'მარ.',
  'აპრ.',
  'მაი.',
  'ივნ.',
  'ივლ.',
  'აგვ.',
  'სექ.',
  'ოქტ.',
  'ნოე.',
  'დეკ.',
];
const WEEKDAYS = ['კვი', 'ორშ', 'სამ', 'ოთხ', 'ხუთ', 'პარ', 'შაბ'];

const twoDigits = (value: number) => String(value).padStart(2, '0');

// Few platforms know Georgian month names, so they are written here.
function georgianDate(date: Date, { weekday, day, month, year, hour }: Intl.DateTimeFormatOptions) {
  const dayText = day === '2-digit' ? twoDigits(date.getDate()) : day && date.getDate();
  const monthNames = month === 'long' ? MONTHS : month === 'short' ? SHORT_MONTHS : [];
  const dateText = [dayText, monthNames[date.getMonth()], year && date.getFullYear()]
    .filter(Boolean)
    .join(' ');
  const time = hour && `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
  return [weekday && WEEKDAYS[date.getDay()], dateText, time].filter(Boolean).join(', ');
}

const formats = new Map<string, Intl.DateTimeFormat>();

/** Making a format takes a hundred times as long as using it. */
function formatFor(options: Intl.DateTimeFormatOptions) {
  const key = yerelKod() + JSON.stringify(options);
  const format = formats.get(key) ?? new Intl.DateTimeFormat(yerelKod(), options);
  formats.set(key, format);
  return format;
}

/** A date in figures: "05.03.2025". `tarihMetni` is for those that name the month or the day. */
export const dateInFigures = (date: Date, options: Intl.DateTimeFormatOptions = {}): string =>
  Number.isNaN(date.getTime()) ? String(date) : formatFor(options).format(date);

export const tarihMetni = (date: Date, options: Intl.DateTimeFormatOptions): string =>
  aktifDil() === 'ka' ? georgianDate(date, options) : dateInFigures(date, options);
