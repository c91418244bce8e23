import { groupPhoneDigits } from './phoneDigits';

/** What is left of a phone field that holds no number: "+90" and its remains. */
export const isPhoneEmpty = (text: string) => /^\+?9?0?$/.test(text.trim());

/** "+90 532 123 45 67", also while it is being typed. A number of another country stays as it is. */
export function formatTurkishPhoneNumber(text: string): string {
  const isForeign = /^\s*\+(?!\s*9\s*0)/.test(text);
  if (isForeign) return text; // "+" and "+9" too: the one is on its way to the other
  const digits = text.replace(/\D/g, '').replace(/^(0*90)?0*/, '');
  return `+90 ${groupPhoneDigits(digits.slice(0, 10))}`.trim();
}
