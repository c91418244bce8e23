/**
 * The first items in order. Sorting thousands of documents only to show twenty would take most of the time of a
 * query.
 */
export function firstSorted<T>(items: Iterable<T>, end: number, compare: (a: T, b: T) => number): T[] {
  let first: T[] = [];
  let last: T | undefined;
  for (const item of items) {
    if (last !== undefined && compare(item, last) >= 0) continue;
    first.push(item);
    if (first.length < 2 * end) continue;
    first = first.sort(compare).slice(0, end);
    last = first.at(-1);
  }
  return first.sort(compare).slice(0, end);
}
