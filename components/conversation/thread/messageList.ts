type Listed = { readonly id: string };

/** What has come after the last message that was there; those that waited to be sent may be gone. */
export function addedAtEnd<Item extends Listed>(before: readonly Item[], now: readonly Item[]) {
  if (now.length <= before.length) return [];
  const last = before.findLast(({ id }) => now.findLast((item) => item.id === id));
  return now.slice(now.findLastIndex(({ id }) => id === last?.id) + 1);
}

/** Whether older messages have come before the first one that was there. */
export const isPrepended = (before: readonly Listed[], now: readonly Listed[]) =>
  before.length > 0 && now.length > before.length && now[0]!.id !== before[0]!.id;
