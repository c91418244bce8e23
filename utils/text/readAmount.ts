const THOUSANDS = /(?:[.,]|(?<=\b\d{1,3})\s)(?=\d{3}(?!\d))/g;
const SIGN_BEFORE = /^\s*[$€₺]/;

/**
 * The number that a typed text begins with, else 0. People write "5.000", "5,000", "$5 000" and "1.250,50": what stands
 * before exactly three digits groups thousands, any other comma or point begins the decimals.
 */
export function readAmount(text: string): number {
  const amount = Number.parseFloat(text.replace(SIGN_BEFORE, '').replace(THOUSANDS, '').replace(',', '.'));
  return Number.isFinite(amount) ? amount : 0;
}

/** The first number of a text that may begin with anything else: "$ 3.000 - 3.500" holds 3000. */
export const firstFigure = (text: string | number | null | undefined) =>
  readAmount(String(text ?? '').replace(/^\D+/, ''));
