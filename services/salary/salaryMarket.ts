import type { JobPost } from '@/services/jobs/jobPost';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { type SalaryRange, usualSalary } from '@/utils/jobs/salaryTable';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { iso4217 } from '@/utils/text/formatSalary';

type ShipKind = {
  label: string;
  /** Found in the folded ship type of a post. */
  words?: RegExp;
  /** What such ships pay compared with the usual salary. */
  factor: number;
};

/** In the order of their list. */
export const SHIP_KINDS = {
  Tümü: { label: 'Tümü', factor: 1 },
  Tanker: { label: 'Tanker', words: /tanker|chemical|lpg|lng|product/, factor: 1.15 },
  Konteyner: { label: 'Konteyner', words: /container|konteyner/, factor: 1.05 },
  'Kuru Yük': { label: 'Kuru Yük', words: /bulk|cargo|dry|kuru|dokme/, factor: 1 },
  Yat: { label: 'Yat / Özel', words: /yacht|yat|ozel/, factor: 1 },
} satisfies Record<string, ShipKind>;
export type ShipKindName = keyof typeof SHIP_KINDS;

export type Market = SalaryRange & {
  /** Posts with a readable salary. */
  count: number;
  /** From the posts; else from the table of usual salaries. */
  isLive: boolean;
  matchingJobs: JobPost[];
};

/** No post offers more dollars a month: what is above is in lira. */
const MOST_DOLLARS = 30_000;

const mean = (amounts: readonly number[]) =>
  amounts.length && Math.round(amounts.reduce((sum, amount) => sum + amount, 0) / amounts.length);

/** The dollars a month that a post offers, of a range the middle; 0 when it names none. Some store it as a number. */
export function marketPayOf({ salary: stored, currency }: Pick<JobPost, 'salary' | 'currency'>): number {
  const salary = String(stored ?? '');
  const chosen = iso4217(currency, salary);
  const amounts = salary.split(/-| to | veya /i).map((part) => {
    const dollars = payInDollars({ salary: part, currency: chosen });
    return dollars > MOST_DOLLARS ? payInDollars({ salary: part, currency: 'TRY' }) : dollars;
  });
  return mean(amounts.filter((amount) => amount > 0));
}

export function marketOf(jobs: readonly JobPost[], rank: string, shipKind: ShipKindName): Market {
  const { words, factor }: ShipKind = SHIP_KINDS[shipKind];
  const rankKey = toPositionQueryKey(rank);
  const matchingJobs = jobs.filter(
    ({ position, vesselType }) =>
      position &&
      toPositionQueryKey(position) === rankKey &&
      (!words || words.test(foldTurkish(vesselType ?? ''))),
  );
  const salaries = matchingJobs.map(marketPayOf).filter((salary) => salary > 0);
  const isLive = salaries.length >= 2;
  const range = isLive
    ? { min: Math.min(...salaries), avg: mean(salaries), max: Math.max(...salaries) }
    : usualSalary(rank, factor);
  return { ...range, count: salaries.length, isLive, matchingJobs };
}
