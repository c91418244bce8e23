/** The document store accepts this many values in one "in" filter. */
export const FIRESTORE_IN_LIMIT = 30;

export function chunkArray<Item>(items: readonly Item[], size = FIRESTORE_IN_LIMIT): Item[][] {
  if (!(size >= 1)) throw new Error('chunkArray: size >= 1 olmalı');
  return Array.from({ length: Math.ceil(items.length / size) }, (_, at) =>
    items.slice(at * size, (at + 1) * size),
  );
}
