type Listed = { readonly id: string };

/** Plain data as the backend delivers it: the same fields in the same order. */
const isUnchanged = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * The newest messages come as a window that slides. What has left it stays in the thread, or everything above would
 * jump by its height; a window that begins after the last known message leaves a gap, so the thread begins anew.
 * Messages that are as they were stay the same objects, so that their rows are not drawn again.
 */
export function joinWindow<Item extends Listed>(known: readonly Item[], window: readonly Item[]) {
  const start = known.findIndex(({ id }) => id === window[0]?.id);
  if (start === -1) return window;
  const before = new Map(known.slice(start).map((item) => [item.id, item]));
  const now = window.map((item) => {
    const was = before.get(item.id);
    return isUnchanged(was, item) ? was! : item;
  });
  return [...known.slice(0, start), ...now];
}

/** What has come after the last message that was there; those that waited to be sent may be gone. */
export function addedAtEnd<Item extends Listed>(before: readonly Item[], now: readonly Item[]) {
  if (now.length <= before.length) return [];
  const last = before.findLast(({ id }) => now.findLast((item) => item.id === id));
  return now.slice(now.findLastIndex(({ id }) => id === last?.id) + 1);
}

/** Whether older messages have come before the first one that was there. */
export const isPrepended = (before: readonly Listed[], now: readonly Listed[]) =>
  before.length > 0 && now.length > before.length && now[0]!.id !== before[0]!.id;
