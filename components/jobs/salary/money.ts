import type { ParaBirimi } from '@/utils/text/formatSalary';

export const CURRENCY_SIGNS: Record<ParaBirimi, string> = { USD: '$', EUR: '€', TRY: '₺' };

/** As the device writes numbers; cents only where there are some, or always. */
export const money = (amount: number, currency: ParaBirimi = 'USD', hasCents = false) =>
  CURRENCY_SIGNS[currency] +
  amount.toLocaleString(undefined, {
    minimumFractionDigits: hasCents || Math.round(amount * 100) % 100 ? 2 : 0,
    maximumFractionDigits: 2,
  });
