import { isLocalNews } from './localSources';
import { displayTimeOf } from './newsTime';

type Mixable = { id: string; source?: string; fetchedAt?: unknown; publishedAt?: unknown };

const DAY = 86_400_000;
const LOCAL_TURN = 6;
const OTHER_TURN = 4;

/** By turns six local items and four others; when one group has run out, the other one fills its turns. */
export function interleaveNews<Item>(local: readonly Item[], other: readonly Item[]): Item[] {
  const locals = [...local];
  const others = [...other];
  const mixed: Item[] = [];
  const take = (count: number, group: Item[], instead: Item[]) => {
    const own = group.splice(0, count);
    mixed.push(...own, ...instead.splice(0, count - own.length));
  };
  while (locals.length || others.length) {
    take(LOCAL_TURN, locals, others);
    take(OTHER_TURN, others, locals);
  }
  return mixed;
}

/** In the order of the list: what is new first, then most of the room for local outlets. */
export function mixNewsBySource<Item extends Mixable>(
  items: readonly Item[],
  localOnly: boolean,
  now = Date.now(),
): Item[] {
  const timed = items.map((item) => ({ item, time: displayTimeOf(item) })).sort((a, b) => b.time - a.time);
  const sorted = timed.map(({ item }) => item);
  if (localOnly) return sorted.filter(isLocalNews);
  const recent = timed.filter(({ time }) => time >= now - DAY).length;
  const older = sorted.slice(recent);
  return [
    ...sorted.slice(0, recent),
    ...interleaveNews(
      older.filter(isLocalNews),
      older.filter((item) => !isLocalNews(item)),
    ),
  ];
}

export type NewsMix<Item> = { items: readonly Item[]; localOnly: boolean; mixed: readonly Item[] };

/** A list that has only grown keeps its order, and what is new in it follows, mixed by itself. */
export function mixFurther<Item extends Mixable>(
  last: NewsMix<Item> | null,
  items: readonly Item[],
  localOnly: boolean,
): NewsMix<Item> {
  if (last?.items === items && last.localOnly === localOnly) return last;
  const hasGrown =
    last?.localOnly === localOnly &&
    items.length > last.items.length &&
    last.items.every(({ id }, at) => items[at]!.id === id);
  const mixed = hasGrown
    ? [...last.mixed, ...mixNewsBySource(items.slice(last.items.length), localOnly)]
    : mixNewsBySource(items, localOnly);
  return { items, localOnly, mixed };
}
