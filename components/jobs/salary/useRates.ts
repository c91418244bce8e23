import { useEffect, useState } from 'react';
import { fetchRates } from '@/services/salary/fetchRates';
import { DEFAULT_RATES, type Rates } from '@/utils/jobs/exchangeRates';

export type Exchange = { rates: Rates; state: 'loading' | 'live' | 'fixed' };

/** Today's exchange rates; fixed ones until they arrive, and when they don't. */
export function useRates(): Exchange {
  const [exchange, setExchange] = useState<Exchange>({ rates: DEFAULT_RATES, state: 'loading' });
  useEffect(() => {
    fetchRates().then((rates) =>
      setExchange(rates ? { rates, state: 'live' } : { rates: DEFAULT_RATES, state: 'fixed' }),
    );
  }, []);
  return exchange;
}
