import { readTime } from '@/utils/dates/readTime';
import { getPositionMatchScore } from './positionKeywords';

export type ScoredFields = {
  id: string;
  category?: string;
  tags?: readonly string[];
  publishedAt?: unknown;
  viewCount?: number;
};
export type NewsReader = {
  /** The name of the rank; empty when there is none. */
  position: string;
  enabledCategories: readonly string[];
};
/** How often each tag stands on what was read. */
export type TagCounts = ReadonlyMap<string, number>;

const DAY = 86_400_000;
const UNKNOWN = 0.5;

/** How much an item should matter to a reader, about 0 to 1. */
export function scoreNews(
  { category = '', tags = [], publishedAt, viewCount = 0 }: ScoredFields,
  { position, enabledCategories }: NewsReader,
  history: TagCounts,
  mostViews: number,
  now = Date.now(),
): number {
  const isWanted = enabledCategories.includes('Hepsi') || enabledCategories.includes(category);
  const fit = position ? getPositionMatchScore(tags, position) : UNKNOWN;
  const popularity = mostViews > 0 ? Math.log(viewCount + 1) / Math.log(mostViews + 1) : UNKNOWN;
  return (
    0.3 * Number(isWanted) +
    0.25 * fit +
    0.25 * freshness(readTime(publishedAt), now) +
    0.1 * popularity +
    0.1 * likeness(tags, history)
  );
}

/** A clock that goes ahead does not make an item newer than new. */
const freshness = (time: number | null, now: number) =>
  time === null ? UNKNOWN : Math.max(0.1, 1 / (Math.max(0, now - time) / DAY + 1));

/** The cosine between an item's tags and those of what was read. */
function likeness(tags: readonly string[], history: TagCounts) {
  const own = new Set(tags.map((tag) => tag.toLowerCase()));
  let common = 0;
  let squares = 0;
  for (const [tag, count] of history) {
    if (own.has(tag.toLowerCase())) common += count;
    squares += count ** 2;
  }
  const norm = Math.sqrt(own.size) * Math.sqrt(squares);
  return norm && common / norm;
}
