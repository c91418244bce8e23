import { contentOf } from './contentOf';

const contentsOf = (items: readonly unknown[]) => new Set(items.map(contentOf));

/**
 * A list as it is stored by now, with what was added to it and taken from it here. `known` is the list that the change
 * began with: another device may have changed it since.
 */
export function mergeLists<Item>(
  stored: readonly Item[],
  known: readonly Item[],
  wanted: readonly Item[],
): Item[] {
  if (contentOf(stored) === contentOf(known)) return [...wanted];
  const [isStored, isKnown, isWanted] = [stored, known, wanted].map(contentsOf) as [
    Set<string>,
    Set<string>,
    Set<string>,
  ];
  const isNew = (item: Item) => !isKnown.has(contentOf(item));
  return [
    ...stored.filter((item) => isNew(item) || isWanted.has(contentOf(item))),
    ...wanted.filter((item) => isNew(item) && !isStored.has(contentOf(item))),
  ];
}
