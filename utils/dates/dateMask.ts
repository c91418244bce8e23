/** Up to eight digits with the dots of "DD.MM.YYYY" between them. */
export function maskDate(text: string): string {
  const digits = text.replace(/\D/g, '').slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('.');
}

const DAY_FIRST = /^\D*(\d{1,2})\D+(\d{1,2})\D+(\d{4})(?!\d)/;
const YEAR_FIRST = /^\D*(\d{4})\D+(\d{1,2})\D+(\d{1,2})(?!\d)/;

/** A whole date out of pasted text ("5.8.2026", "2026-08-05T10:00"), or null. */
export function readPastedDate(text: string): string | null {
  const dayFirst = DAY_FIRST.exec(text)?.slice(1);
  const parts = dayFirst ?? YEAR_FIRST.exec(text)?.slice(1).reverse();
  if (parts) return parts.map((part) => part.padStart(2, '0')).join('.');
  return /^\s*\d{8}\s*$/.test(text) ? maskDate(text) : null;
}

type Edit = {
  /** What the field held before. */
  before: string;
  /** What the browser made of the key press, and where it left the caret. */
  text: string;
  caret: number;
  inputType?: string;
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** "5." means the fifth: whoever types the dot himself gets the zero before it. */
function padDay(text: string, caret: number): string {
  const ownSeparator = /^\d[\s./-]$/.test(text.slice(caret - 2, caret));
  const incomplete = digitsOf(text.slice(0, caret)).length % 2 === 1;
  return ownSeparator && incomplete ? `${text.slice(0, caret - 2)}0${text.slice(caret - 2)}` : text;
}

/** The masked text after an edit, with the caret behind the same digit as before. */
export function editDate({ before, text, caret, inputType }: Edit): { text: string; caret: number } {
  const typed = inputType === 'insertText';
  // A digit too many would push the year out at the end; a full field takes none.
  if (typed && before.length === 10 && digitsOf(text).length > 8) return { text: before, caret: caret - 1 };

  const padded = typed ? padDay(text, caret) : text;
  const digitsBefore = digitsOf(padded.slice(0, caret + padded.length - text.length)).length;
  const masked = maskDate(padded);
  let at = 0;
  for (let seen = 0; seen < digitsBefore && at < masked.length; at++) if (masked[at] !== '.') seen++;
  // Forward deletion steps over a dot, or the next press would meet the same dot again.
  if (inputType === 'deleteContentForward' && masked[at] === '.') at++;
  return { text: masked, caret: at };
}
