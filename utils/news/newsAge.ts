import { displayTimeOf } from './newsTime';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

type Timed = Parameters<typeof displayTimeOf>[0];

/** How old an item is, as a row of the list has room for it: "12 dk". Empty when its time cannot be read. */
export function shortAge(item: Timed, now = Date.now()) {
  const age = now - displayTimeOf(item);
  if (age === now) return '';
  if (age < MINUTE) return 'az önce';
  if (age < HOUR) return `${Math.floor(age / MINUTE)} dk`;
  return age < DAY ? `${Math.floor(age / HOUR)} sa` : `${Math.floor(age / DAY)} gün`;
}

/** The same in words, by whole hours: "5 sa önce". */
export function longAge(item: Timed, now = Date.now()) {
  const age = now - displayTimeOf(item);
  if (age === now) return '';
  return age < HOUR ? 'Az önce' : `${shortAge(item, now)} önce`;
}
