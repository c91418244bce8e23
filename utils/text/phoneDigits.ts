import { digitsOf } from './digitsOf';

const TURKISH_LENGTH = 10;

/** Begins with "+" or "00" and does not go on with Turkey's 90. "+" and "+9" may yet become that. */
const isForeign = (text: string) => /^\s*(\+|00(?=\s*[1-9]))(?!\s*9\s*0)/.test(text);

/** Up to ten digits of a Turkish number, however it was typed or pasted: "0532…", "+90 532…". One of another country stays whole: "+995…". */
export function phoneDigits(text: string): string {
  // Typed key by key, "00" may yet become another country's "00995…".
  const [zeros] = /^0{1,2}$/.exec(digitsOf(text)) ?? [];
  if (zeros) return zeros;
  if (isForeign(text)) return `+${digitsOf(text).replace(/^00/, '')}`;
  let digits = digitsOf(text).replace(/^0+/, '');
  if (digits.length > TURKISH_LENGTH && digits.startsWith('90')) digits = digits.slice(2).replace(/^0+/, '');
  return digits.slice(0, TURKISH_LENGTH);
}

const isAbroad = (digits: string) => digits.startsWith('+');

/** Takes what `phoneDigits` gives, as all below. */
export const isWholePhone = (digits: string) =>
  isAbroad(digits) ? /^\+\d{8,15}$/.test(digits) : digits.length === TURKISH_LENGTH;

/** "532 123 45 67", or as much of it as there is. */
export const groupPhoneDigits = (digits: string) =>
  isAbroad(digits)
    ? digits
    : [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 8), digits.slice(8)].filter(Boolean).join(' ');

export const storedPhone = (digits: string) => (digits && !isAbroad(digits) ? `+90${digits}` : digits);

/** Equal for two whole numbers that ring the same phone; empty for anything else. */
export function phoneKey(text: string | undefined): string {
  const digits = phoneDigits(text ?? '');
  return isWholePhone(digits) ? digits : '';
}
