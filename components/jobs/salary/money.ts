import type { ParaBirimi } from '@/utils/text/formatSalary';

export const CURRENCY_SIGNS: Record<ParaBirimi, string> = { USD: '$', EUR: '€', TRY: '₺' };

/** As the device writes numbers. */
export const money = (amount: number, currency: ParaBirimi = 'USD') =>
  CURRENCY_SIGNS[currency] + amount.toLocaleString(undefined, { maximumFractionDigits: 2 });
