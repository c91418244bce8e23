/** The longest time for which a page answered nothing; runs in the page. */
export async function longestStandstill(ms: number) {
  const end = performance.now() + ms;
  let [last, longest] = [performance.now(), 0];
  while (last < end) {
    await new Promise((next) => setTimeout(next));
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}
