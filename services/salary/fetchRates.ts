import { addresses } from '@/services/settings';
import type { Rates } from '@/utils/jobs/exchangeRates';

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
