import { cleanText } from './cleanText';

const UNITS = { m: /(m|mt|metre)$/i, mm: /mm$/i, Knots: /(kn|knots?)$/i };

/** Companies type a figure with or without its unit, and papers print it. */
export function withUnit(value: unknown, unit: keyof typeof UNITS): string {
  const text = cleanText(value);
  if (!text) return '-';
  return UNITS[unit].test(text) ? text : `${text} ${unit}`;
}
