/** How long before the start of the page something may have happened to be told still. */
const RECENT = 300_000;

export type FeedChange<Item> = {
  /** The documents that came into the list. */
  added: readonly Item[];
  /** Times of the whole list, newest first; null where none can be read. */
  times: readonly (number | null)[];
  /** The server has not been heard yet. */
  fromCache: boolean;
};

/** Tells what is new in a live list that shows the newest `size` documents only. */
export function newsFilter<Item extends { time: number | null }>(size: number) {
  let hasServerAnswered = false;
  let end = Number.NEGATIVE_INFINITY;
  return ({ added, times, fromCache }: FeedChange<Item>, now: number): Item[] => {
    const isNews = hasServerAnswered
      ? // When one of the newest is deleted, the next older one moves up into the list.
        ({ time }: Item) => time === null || time > end
      : ({ time }: Item) => time !== null && time > 0 && now - time < RECENT;
    const news = added.filter(isNews);
    hasServerAnswered ||= !fromCache;
    if (times.length === size) end = times.at(-1) ?? end;
    return news;
  };
}
