/** "#" stands for a digit. */
const MASKS = { date: '##.##.####', time: '##:##', moment: '##.##.#### ##:##' };
export type Mask = keyof typeof MASKS;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The digits of a text with the mask's own signs between them, as far as they reach. */
function applyMask(text: string, mask: Mask): string {
  const digits = digitsOf(text);
  let masked = '';
  let taken = 0;
  for (const sign of MASKS[mask]) {
    if (taken === digits.length) break;
    masked += sign === '#' ? digits[taken++] : sign;
  }
  return masked;
}

/** Up to eight digits with the dots of "DD.MM.YYYY" between them. */
export const maskDate = (text: string) => applyMask(text, 'date');

const DAY_FIRST = /^\D*(\d{1,2})\D+(\d{1,2})\D+(\d{4})(?!\d)/;
const YEAR_FIRST = /^\D*(\d{4})\D+(\d{1,2})\D+(\d{1,2})(?!\d)/;
const TIME = /(?:^|\D)(\d{1,2}):(\d\d)/;

const joinPadded = (parts: string[], sign: string) => parts.map((part) => part.padStart(2, '0')).join(sign);

function readDate(text: string): string | null {
  const dayFirst = DAY_FIRST.exec(text)?.slice(1);
  const parts = dayFirst ?? YEAR_FIRST.exec(text)?.slice(1).reverse();
  if (parts) return joinPadded(parts, '.');
  return /^\s*\d{8}\s*$/.test(text) ? maskDate(text) : null;
}

function readClock(text: string): string | null {
  const parts = TIME.exec(text)?.slice(1);
  return parts ? joinPadded(parts, ':') : null;
}

/** What a field takes whole out of pasted text ("5.8.2026", "2026-08-05T10:00"); null for what is typed on into it. */
export function readPasted(text: string, mask: Mask): string | null {
  if (mask === 'time') return readClock(text);
  const date = readDate(text);
  const clock = mask === 'moment' && date && readClock(text);
  return clock ? `${date} ${clock}` : date;
}

type Edit = {
  /** What the field held before. */
  before: string;
  /** What the browser made of the key press, and where it left the caret. */
  text: string;
  caret: number;
  inputType?: string;
};

/** "5." means the fifth: whoever types the sign himself gets the zero before it. */
function padPair(text: string, caret: number): string {
  const ownSign = /^\d[\s./:-]$/.test(text.slice(caret - 2, caret));
  const incomplete = digitsOf(text.slice(0, caret)).length % 2 === 1;
  return ownSign && incomplete ? `${text.slice(0, caret - 2)}0${text.slice(caret - 2)}` : text;
}

/** The masked text after an edit, with the caret behind the same digit as before. */
export function editMasked(
  { before, text, caret, inputType }: Edit,
  mask: Mask,
): { text: string; caret: number } {
  const typed = inputType === 'insertText';
  const isFull = before.length === MASKS[mask].length;
  // A digit too many would push the last one out at the end; a full field takes none.
  if (typed && isFull && digitsOf(text).length > digitsOf(before).length)
    return { text: before, caret: caret - 1 };

  const padded = typed ? padPair(text, caret) : text;
  const digitsBefore = digitsOf(padded.slice(0, caret + padded.length - text.length)).length;
  const masked = applyMask(padded, mask);
  const isSign = (at: number) => /\D/.test(masked[at] ?? '');
  let at = 0;
  for (let seen = 0; seen < digitsBefore && at < masked.length; at++) if (!isSign(at)) seen++;
  // Forward deletion steps over a sign, or the next press would meet the same one again.
  if (inputType === 'deleteContentForward' && isSign(at)) at++;
  return { text: masked, caret: at };
}
