import type { Condition } from '@/services/backend/plainRequests';
import { readTime } from '@/utils/dates/readTime';
import type { JobPost } from './jobPost';

export type JobsQueryFilter = {
  /** A rank's query key; counts only without `compatiblePositions`. */
  position?: string;
  /** Rank query keys. */
  compatiblePositions?: readonly string[];
  /** A category key. */
  vesselType?: string;
  /** "uzakyol", "yakinyol" or "kabotaj". */
  voyageRegion?: string;
  isEmergency?: boolean;
  companyUid?: string;
  /** US dollars a month. */
  minSalary?: number;
  dateThreshold?: Date | null;
  /** Shorter than four months, or at least that long. */
  durationFilter?: 'all' | 'short' | 'long';
  sortBy?: 'salary' | 'date';
};

/** What a published post has to fulfil. */
export function conditionsOf(filter: JobsQueryFilter): Condition[] {
  const { position, compatiblePositions, minSalary, dateThreshold, durationFilter } = filter;
  const conditions: Condition[] = [['status', '==', 'active']];
  if (compatiblePositions?.length) conditions.push(['positionNormalized', 'in', compatiblePositions]);
  else if (position) conditions.push(['positionNormalized', '==', position]);
  if (filter.vesselType) conditions.push(['vesselTypeCategory', '==', filter.vesselType]);
  if (filter.voyageRegion) conditions.push(['voyageRegion', '==', filter.voyageRegion]);
  if (filter.isEmergency) conditions.push(['isEmergency', '==', true]);
  if (filter.companyUid) conditions.push(['companyUid', '==', filter.companyUid]);
  if (minSalary && minSalary > 0) conditions.push(['salaryNum', '>=', minSalary]);
  if (dateThreshold) conditions.push(['createdAt', '>=', dateThreshold]);
  if (durationFilter === 'short') conditions.push(['durationMonths', '<', 4]);
  if (durationFilter === 'long') conditions.push(['durationMonths', '>=', 4]);
  return conditions;
}

/** The greatest value comes first. */
export const orderOf = ({ sortBy }: JobsQueryFilter) => (sortBy === 'salary' ? 'salaryNum' : 'createdAt');

function fulfils(value: unknown, operator: Condition[1], wanted: unknown): boolean {
  if (operator === '==') return value === wanted;
  if (operator === 'in') return (wanted as readonly unknown[]).includes(value);
  return operator === '<' ? Number(value) < Number(wanted) : Number(value) >= Number(wanted);
}

/** Chooses and orders found posts as the backend would: its search knows no filters. */
export function filterFound(jobs: readonly JobPost[], filter: JobsQueryFilter): readonly JobPost[] {
  const conditions = conditionsOf(filter);
  const fits = (job: JobPost) =>
    conditions.every(([field, operator, wanted]) => {
      const value = field === 'createdAt' ? readTime(job.createdAt) : job[field as keyof JobPost];
      return value != null && fulfils(value, operator, wanted);
    });
  const found = jobs.filter(fits);
  return filter.sortBy === 'salary' ? found.sort((a, b) => (b.salaryNum ?? 0) - (a.salaryNum ?? 0)) : found;
}
