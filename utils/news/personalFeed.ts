/*
 * Picks at most 20 items for one reader. Finished items, and on request those of other outlets,
 * are dropped; the rest is scored against the reader and the tags of visited items, sorted, and
 * mixed so that local outlets get most of the room. Somebody without any visits has a short feed
 * filled up with further items.
 */
import { isLocalNews } from './localSources';
import { interleaveNews } from './mixNews';
import { type NewsReader, type ScoredFields, scoreNews } from './scoreNews';

type Visit = { id: string; completed?: boolean };
type Reader = NewsReader & { showLocalSourcesOnly: boolean };

const LONGEST = 20;
/** Who has read nothing yet gets at least so many. */
const FIRST = 10;
const FIRST_SCORE = 0.3;

/** The recent news in the order of what they mean to a reader, without what was read to its end. */
export function personalFeed<Item extends ScoredFields & { source?: string }>(
  items: readonly Item[],
  visits: readonly Visit[],
  reader: Reader,
  now = Date.now(),
): (Item & { _score: number })[] {
  // Only completed visits remove an item; any visit adds its tags to the history.
  const finished = new Set(visits.filter(({ completed }) => completed).map(({ id }) => id));
  const history = countTags(items, visits);
  // Stays at 1 when the list is empty or nothing has been viewed.
  const mostViews = Math.max(1, ...items.map(({ viewCount = 0 }) => viewCount));
  const scored = items
    .filter((item) => !finished.has(item.id) && (!reader.showLocalSourcesOnly || isLocalNews(item)))
    .map((item) => ({ ...item, _score: scoreNews(item, reader, history, mostViews, now) }))
    .sort((a, b) => b._score - a._score);
  // Each group keeps its order by score, but across groups a lower score can stand before a higher
  // one.
  const mixed = reader.showLocalSourcesOnly
    ? scored
    : interleaveNews(
        scored.filter(isLocalNews),
        scored.filter((item) => !isLocalNews(item)),
      );
  const feed = mixed.slice(0, LONGEST);
  if (visits.length > 0 || feed.length >= FIRST) return feed;
  const chosen = new Set(feed.map(({ id }) => id));
  // These ignore the wish for local outlets only. Nothing finished can return here, since there
  // are no visits at this point.
  const others = items.filter(({ id }) => !chosen.has(id)).slice(0, FIRST - feed.length);
  return [...feed, ...others.map((item) => ({ ...item, _score: FIRST_SCORE }))];
}

/**
 * Counts a tag once for each visited item that carries it. Repeated visits to an item count once,
 * and visits to items outside the list add nothing.
 */
function countTags(items: readonly ScoredFields[], visits: readonly Visit[]) {
  const visited = new Set(visits.map(({ id }) => id));
  const counts = new Map<string, number>();
  for (const { id, tags = [] } of items)
    if (visited.has(id)) for (const tag of tags) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  return counts;
}
