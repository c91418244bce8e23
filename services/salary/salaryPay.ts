import { daysBetween } from '@/utils/dates/calendarDays';
import { parseIsoDay } from '@/utils/dates/isoDay';
import { type Rates, rateOf } from '@/utils/jobs/exchangeRates';
import type { ParaBirimi } from '@/utils/text/formatSalary';
import { readAmount } from '@/utils/text/readAmount';

/** Days of leave that a month of service earns. */
export const LEAVE_DAY_OPTIONS = ['2.5', '5', '6', '7.5'] as const;

/** As typed. */
export type Contract = {
  salary: string;
  joining: string;
  leaving: string;
  leaveDays: (typeof LEAVE_DAY_OPTIONS)[number];
};

const MONTH = 30;
const NOTHING = { days: 0, dailyWage: 0, baseEarned: 0, leaveDays: 0, leaveEarned: 0, totalEarned: 0 };
export type Pay = typeof NOTHING;

/** "01.06.2026" or "2026-06-01". */
function parseDay(text: string): Date | null {
  const [, day, month, year] = /^(\d{1,2})\.(\d{1,2})\.(\d{4})$/.exec(text.trim()) ?? [];
  return parseIsoDay(year ? [year, month!.padStart(2, '0'), day!.padStart(2, '0')].join('-') : text.trim());
}

/** What is wrong with the dates, for the field that has to change. */
export function dateFaultsOf({ joining, leaving }: Contract): { joining?: string; leaving?: string } {
  const [first, last] = [parseDay(joining), parseDay(leaving)];
  const faultOf = (text: string) =>
    /^(\d{1,2}\.\d{1,2}\.\d{4}|\d{4}-\d\d-\d\d)$/.test(text.trim())
      ? 'Takvimde böyle bir gün yok.'
      : 'Tarihi GG.AA.YYYY olarak yazın.';
  return {
    joining: joining && !first ? faultOf(joining) : undefined,
    leaving:
      leaving && !last
        ? faultOf(leaving)
        : first && last && last < first
          ? 'Katılış tarihinden önce olamaz.'
          : undefined,
  };
}

/** Pay for the days served, both ends counted, and for the leave earned meanwhile. */
export function payFor(contract: Contract): Pay {
  const [joining, leaving] = [parseDay(contract.joining), parseDay(contract.leaving)];
  if (!joining || !leaving || leaving < joining) return NOTHING;
  const days = daysBetween(joining, leaving) + 1;
  const dailyWage = Math.max(0, readAmount(contract.salary)) / MONTH;
  const baseEarned = days * dailyWage;
  const leaveDays = (days / MONTH) * Number(contract.leaveDays);
  const leaveEarned = leaveDays * dailyWage;
  return { days, dailyWage, baseEarned, leaveDays, leaveEarned, totalEarned: baseEarned + leaveEarned };
}

export function inAllCurrencies(
  amount: number,
  currency: ParaBirimi,
  rates: Rates,
): Record<ParaBirimi, number> {
  const dollars = currency === 'USD' ? amount : amount / rateOf(rates, currency);
  return { USD: dollars, TRY: dollars * rateOf(rates, 'TRY'), EUR: dollars * rateOf(rates, 'EUR') };
}

/** What one unit of the currency is worth in the two others; of the lira, a hundred. */
export function appliedRates(currency: ParaBirimi, rates: Rates): string {
  const [lira, euro] = [rateOf(rates, 'TRY'), rateOf(rates, 'EUR')];
  const line = (unit: string, first: string, a: number, second: string, b: number) =>
    `${unit} = ${first}${a.toFixed(2)} | ${unit} = ${second}${b.toFixed(2)}`;
  if (currency === 'USD') return line('1 USD', '₺', lira, '€', euro);
  if (currency === 'EUR') return line('1 EUR', '₺', lira / euro, '$', 1 / euro);
  return line('100 TRY', '$', 100 / lira, '€', (100 * euro) / lira);
}
