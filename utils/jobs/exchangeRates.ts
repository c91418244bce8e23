import type { ParaBirimi } from '@/utils/text/formatSalary';

/** Units of a currency for one US dollar, by its code. */
export type Rates = Readonly<Record<string, unknown>>;

/** Wherever today's rates are out of reach. */
export const DEFAULT_RATES = { TRY: 35.2, EUR: 0.92, USD: 1 } satisfies Rates;

export function rateOf(rates: Rates, currency: ParaBirimi): number {
  const rate = rates[currency];
  return typeof rate === 'number' && rate > 0 ? rate : DEFAULT_RATES[currency];
}
