/** A trembling finger turns nothing round. */
const TURN = 12;

/** A function that tells, at each scroll event of a list, which way somebody went with the last steps. */
export function scrollWays() {
  const places = new WeakMap<Element, { top: number; height: number }>();
  return (list: Element): 'up' | 'down' | undefined => {
    const height = list.scrollHeight;
    const top = Math.min(list.scrollTop, height - list.clientHeight); // a list springs back from its end
    const last = places.get(list);
    if (last && Math.abs(top - last.top) < TURN) return undefined;
    places.set(list, { top, height });
    // The first place is often the page's own: a chat begins at its newest message.
    if (!last) return undefined;
    if (top > last.top) return 'down';
    // A long list also moves up by itself, as far as its cards turn out lower than they were taken for.
    const shrunkBy = Math.max(0, last.height - height);
    return last.top - top - shrunkBy >= TURN ? 'up' : undefined;
  };
}
