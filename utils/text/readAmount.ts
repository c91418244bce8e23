/**
 * The number that a typed text begins with, else 0. A comma counts as the decimal point: the number pad of a Turkish
 * phone has no other.
 */
export function readAmount(text: string): number {
  const amount = Number.parseFloat(text.replace(',', '.'));
  return Number.isFinite(amount) ? amount : 0;
}
