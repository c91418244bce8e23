const THOUSANDS = /[.,](?=\d{3}(?!\d))/g;

/**
 * The number that a typed text begins with, else 0. People write "5.000", "5,000" and "1.250,50": what stands before
 * exactly three digits groups thousands, any other comma or point begins the decimals.
 */
export function readAmount(text: string): number {
  const amount = Number.parseFloat(text.replace(THOUSANDS, '').replace(',', '.'));
  return Number.isFinite(amount) ? amount : 0;
}
