import {
  collection,
  documentId,
  type Firestore,
  limit,
  orderBy,
  query,
  startAfter,
  Timestamp,
  where,
} from 'firebase/firestore';
import type { JobPost } from './jobPost';
import { conditionsOf, type JobsQueryFilter, orderOf } from './jobsFilter';

const INEQUALITIES = ['<', '>='];

/** What the client reads is a timestamp already; what came by a plain request, or from the device, is its two numbers. */
const comparable = (value: JobPost[keyof JobPost]) =>
  typeof value === 'object' && value !== null && 'seconds' in value
    ? new Timestamp(value.seconds, value.nanoseconds)
    : value;

/**
 * Begins behind a post, whoever has read it. That takes the whole order, which the backend else completes by itself:
 * the fields of inequalities by name, then the id.
 */
function startBehind(post: JobPost, filter: JobsQueryFilter) {
  const first = orderOf(filter);
  const compared = conditionsOf(filter).flatMap(([field, operator]) =>
    INEQUALITIES.includes(operator) && field !== first ? [field as keyof JobPost] : [],
  );
  const further = compared.sort();
  return [
    ...further.map((field) => orderBy(field, 'desc')),
    orderBy(documentId(), 'desc'),
    startAfter(...[first, ...further].map((field) => comparable(post[field as keyof JobPost])), post.id),
  ];
}

/** One page of published posts; `cursor` is the last post of the page before. */
export const buildJobsQuery = (
  db: Firestore,
  filter: JobsQueryFilter,
  pageSize: number,
  cursor?: JobPost | null,
) =>
  query(
    collection(db, 'jobs'),
    ...conditionsOf(filter).map((condition) => where(...condition)),
    orderBy(orderOf(filter), 'desc'),
    ...(cursor ? startBehind(cursor, filter) : []),
    limit(pageSize),
  );
