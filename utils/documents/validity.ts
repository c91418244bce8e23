import { getDaysRemaining } from '@/utils/dates/trDate';

/** How long a paper is still good for: most urgent first, each with the last day that still counts. */
const PERIODS = [
  ['expired', -1],
  ['expiring_3m', 90],
  ['expiring_6m', 180],
  ['expiring_9m', 270],
  ['valid', Number.POSITIVE_INFINITY],
] as const;
/** "no_date": nothing limits it, or nobody knows until when. */
export type Validity = (typeof PERIODS)[number][0] | 'no_date';

/** By the days that remain; null when there is no date. */
export const validityOf = (days: number | null): Validity =>
  days === null ? 'no_date' : (PERIODS.find(([, lastDay]) => days <= lastDay)?.[0] ?? 'valid');

/** By a date text of a document entry. */
export function walletStatus(date: string | null | undefined): { status: Validity; days: number | null } {
  const days = getDaysRemaining(date);
  return { status: validityOf(days), days };
}
