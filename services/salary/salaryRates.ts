import { addresses } from '@/services/settings';
import type { ParaBirimi } from '@/utils/text/formatSalary';

/** Units of a currency for one US dollar, by its code. */
export type Rates = Readonly<Record<string, unknown>>;

export const DEFAULT_RATES = { TRY: 35.2, EUR: 0.92, USD: 1 } satisfies Rates;

export function rateOf(rates: Rates, currency: ParaBirimi): number {
  const rate = rates[currency];
  return typeof rate === 'number' && rate > 0 ? rate : DEFAULT_RATES[currency];
}

/** Today's rates; null when the service is not set up, out of reach or answers something else. */
export async function fetchRates(): Promise<Rates | null> {
  if (!addresses.exchangeRates) return null;
  try {
    const answer = await fetch(`${addresses.exchangeRates}/v6/latest/USD`);
    const { rates } = await answer.json();
    return typeof rates === 'object' ? rates : null;
  } catch {
    return null;
  }
}
