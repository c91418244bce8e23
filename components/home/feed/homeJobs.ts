/*
 * Decides which loaded posts the home shows, in which order, and what its filters offer. It works
 * without React or stored state: the feed first splits the posts by rank, then filters and sorts
 * each part, while useHomeJobs uses newestFirst for the list it loads. Both sort orders put
 * emergencies first.
 */
import type { JobPost } from '@/services/jobs/jobPost';
import { readTime } from '@/utils/dates/readTime';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { firstFigure } from '@/utils/text/readAmount';

const ALL_VESSELS = 'Tümü';

export type HomeFilters = {
  sortOption: 'relevance' | 'salary_desc';
  /** US dollars a month, digits alone. */
  minSalary: string;
  vesselType: string;
  duration: 'all' | 'short' | 'long';
  datePosted: 'all' | keyof typeof POSTED_WITHIN;
};

export const NO_FILTERS: HomeFilters = {
  sortOption: 'relevance',
  minSalary: '',
  vesselType: ALL_VESSELS,
  duration: 'all',
  datePosted: 'all',
};

/** Days. */
const POSTED_WITHIN = { '24h': 1, '3d': 3, '7d': 7 };
const DAY = 86_400_000;
/** Months. */
const LONG_CONTRACT = 4;

/**
 * Taken from NO_FILTERS, so a filter added there is counted without further work.
 */
const FILTERS = Object.keys(NO_FILTERS) as (keyof HomeFilters)[];
export const activeFilterCountOf = (filters: HomeFilters) =>
  FILTERS.filter((name) => filters[name] !== NO_FILTERS[name]).length;

/**
 * A positive result puts b first: an emergency in b against none in a gives 1 - 0 = 1.
 */
const emergencyFirst = (a: JobPost, b: JobPost) =>
  Number(b.isEmergency ?? false) - Number(a.isEmergency ?? false);
/**
 * Posts of the same second count as equal and keep their order; one without a time counts as 0 and
 * comes last.
 */
const secondOf = ({ createdAt }: JobPost) => Math.floor((readTime(createdAt) ?? 0) / 1000);

export const newestFirst = (a: JobPost, b: JobPost) => emergencyFirst(a, b) || secondOf(b) - secondOf(a);
const bestPaidFirst = (a: JobPost, b: JobPost) => emergencyFirst(a, b) || payInDollars(b) - payInDollars(a);

/** "2. Kaptan (Chief Officer)" and "2. kaptan" are one rank. */
const rankKey = (position: string | null | undefined) =>
  (position ?? '').split('(', 1)[0]!.toLocaleLowerCase('tr').trim();

/** What is meant for this rank, with every emergency, and the rest. Without a rank nothing can be recommended. */
export function splitByRank(jobs: readonly JobPost[], position: string | undefined) {
  const own = rankKey(position);
  // The check on `own` stands before the emergency check, so without a rank even emergencies stay
  // in the general part.
  const suits = (job: JobPost) => own !== '' && (job.isEmergency || rankKey(job.position) === own);
  return { matched: jobs.filter(suits), general: jobs.filter((job) => !suits(job)) };
}

const searchedIn = (job: JobPost) => [
  ...[job.title, job.position, companyNameOf(job)],
  ...[job.vesselType, getFriendlyVesselType(job.vesselType)],
];

export function filterJobs(jobs: readonly JobPost[], search: string, filters: HomeFilters, now = Date.now()) {
  const { minSalary, vesselType, duration, datePosted, sortOption } = filters;
  const oldest = datePosted === 'all' ? 0 : now - POSTED_WITHIN[datePosted] * DAY;
  // filter returns a new array, so sort leaves the caller's list untouched, which matters as it is
  // React state.
  return jobs
    .filter((job) => {
      // "4-6 ay" counts as 4 and is long; "3" is short.
      const isLong = firstFigure(job.duration) >= LONG_CONTRACT;
      return (
        payInDollars(job) >= Number(minSalary) &&
        (vesselType === ALL_VESSELS || job.vesselType === vesselType) &&
        (duration === 'all' || isLong === (duration === 'long')) &&
        (readTime(job.createdAt) ?? now) >= oldest &&
        (!search || matchesSearch(searchedIn(job), search))
      );
    })
    .sort(sortOption === 'salary_desc' ? bestPaidFirst : newestFirst);
}

export const vesselTypesOf = (jobs: readonly JobPost[]) => [
  ALL_VESSELS,
  ...new Set(jobs.flatMap(({ vesselType }) => vesselType || [])),
];
