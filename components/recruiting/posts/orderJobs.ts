/*
 * Picks the posts that fit all filters and the search, then sorts them by three keys. `filterFor`
 * turns the settings into one test, and `orderJobs` works out the keys once per remaining post
 * instead of at every comparison.
 */
import type { JobPost } from '@/services/jobs/jobPost';
import { lastApplicationOf, newApplicationsOf, type ViewedTimes } from '@/services/jobs/viewedApplicants';
import { readTime } from '@/utils/dates/readTime';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { isPublished } from '@/utils/jobs/postFacts';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { findStandardShipType } from '@/utils/ships/vesselTypes';
import { matchesSearch } from '@/utils/text/normalizeSearch';
import { storedAndShown } from '@/utils/text/storedAndShown';
import { ALL, type PostFilters, type PostSort } from './postFilters';

type Order = { search: string; filters: PostFilters; sort: PostSort; viewed: ViewedTimes };

/**
 * The higher weight comes first.
 */
const WEIGHTS: Record<PostSort, (post: JobPost) => number> = {
  applications: (post) => post.applicationCount ?? 0,
  salary: payInDollars,
  // Without an application the time of creation counts, divided by 1000 to be in seconds like the
  // other. A post with neither gets 0.
  newest: (post) => lastApplicationOf(post) || (readTime(post.createdAt) ?? 0) / 1000,
};

const searchedIn = ({ title, position, vesselName, vesselType, location }: JobPost) => [
  ...[storedAndShown(title), storedAndShown(position)],
  ...[vesselName, storedAndShown(vesselType), location],
];

/**
 * The chosen position becomes a key once, outside the returned test, and is compared with the key
 * of each post rather than with its raw text.
 */
function filterFor({ search, filters, viewed }: Order) {
  const position = toPositionQueryKey(filters.position);
  const status: Record<PostFilters['status'], (post: JobPost) => boolean> = {
    all: () => true,
    active: isPublished,
    // Whatever is not published, which includes posts without a status.
    closed: (post) => !isPublished(post),
    new_applications: (post) => newApplicationsOf(post, viewed) > 0,
  };
  return (post: JobPost) =>
    status[filters.status](post) &&
    (filters.position === ALL || toPositionQueryKey(post.position ?? '') === position) &&
    (filters.shipType === ALL || findStandardShipType(post.vesselType) === filters.shipType) &&
    (filters.vesselName === ALL || post.vesselName === filters.vesselName) &&
    (!search || matchesSearch(searchedIn(post), search));
}

/** The posts that the list shows: urgent ones first, then those with new applications, then as chosen. */
export function orderJobs(posts: readonly JobPost[], order: Order): JobPost[] {
  const keysOf = (post: JobPost) => [
    Number(post.isEmergency === true),
    Number(newApplicationsOf(post, order.viewed) > 0),
    WEIGHTS[order.sort](post),
  ];
  // `filter` and `map` make new arrays, so sorting in place leaves `posts` untouched. A later key
  // counts only when the earlier ones are equal: [0, 1, 45] comes before [0, 0, 50].
  return posts
    .filter(filterFor(order))
    .map((post) => ({ post, keys: keysOf(post) }))
    .sort((a, b) => b.keys[0]! - a.keys[0]! || b.keys[1]! - a.keys[1]! || b.keys[2]! - a.keys[2]!)
    .map(({ post }) => post);
}
