import type { Condition } from '@/services/backend/plainRequests';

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
