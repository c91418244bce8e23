/**
 * The first items in order, or all without an end. Sorting thousands of documents only to show twenty would take most
 * of the time of a query.
 */
export function firstSorted<T>(
  items: Iterable<T>,
  end: number | undefined,
  compare: (a: T, b: T) => number,
): T[] {
  if (end === undefined) return [...items].sort(compare);
  const first: T[] = [];
  if (end === 0) return first;
  for (const item of items) {
    if (first.length === end && compare(item, first[end - 1]!) >= 0) continue;
    first.splice(placeOf(item, first, compare), 0, item);
    if (first.length > end) first.pop();
  }
  return first;
}

function placeOf<T>(item: T, sorted: T[], compare: (a: T, b: T) => number): number {
  let [low, high] = [0, sorted.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (compare(item, sorted[middle]!) < 0) high = middle;
    else low = middle + 1;
  }
  return low;
}
