import {
  collection,
  type Firestore,
  limit,
  orderBy,
  type QueryConstraint,
  type QueryDocumentSnapshot,
  query,
  startAfter,
  Timestamp,
  where,
} from 'firebase/firestore';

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
  /** In the post's own currency. */
  minSalary?: number;
  dateThreshold?: Date | null;
  /** Shorter than four months, or at least that long. */
  durationFilter?: 'all' | 'short' | 'long';
  sortBy?: 'salary' | 'date';
};

function filtersOf(filter: JobsQueryFilter): QueryConstraint[] {
  const { position, compatiblePositions, minSalary, dateThreshold, durationFilter } = filter;
  const filters = [where('status', '==', 'active')];
  if (compatiblePositions?.length) filters.push(where('positionNormalized', 'in', compatiblePositions));
  else if (position) filters.push(where('positionNormalized', '==', position));
  if (filter.vesselType) filters.push(where('vesselTypeCategory', '==', filter.vesselType));
  if (filter.voyageRegion) filters.push(where('voyageRegion', '==', filter.voyageRegion));
  if (filter.isEmergency) filters.push(where('isEmergency', '==', true));
  if (filter.companyUid) filters.push(where('companyUid', '==', filter.companyUid));
  if (minSalary && minSalary > 0) filters.push(where('salaryNum', '>=', minSalary));
  if (dateThreshold) filters.push(where('createdAt', '>=', Timestamp.fromDate(dateThreshold)));
  if (durationFilter === 'short') filters.push(where('durationMonths', '<', 4));
  if (durationFilter === 'long') filters.push(where('durationMonths', '>=', 4));
  return filters;
}

/** One page of published posts; `cursor` is the last document of the page before. */
export const buildJobsQuery = (
  db: Firestore,
  filter: JobsQueryFilter,
  pageSize: number,
  cursor?: QueryDocumentSnapshot | null,
) =>
  query(
    collection(db, 'jobs'),
    ...filtersOf(filter),
    orderBy(filter.sortBy === 'salary' ? 'salaryNum' : 'createdAt', 'desc'),
    ...(cursor ? [startAfter(cursor)] : []),
    limit(pageSize),
  );
