/** Throws that look like chance and fall the same way at every run: the demo market is alike for everybody. */
export function dice(name: string) {
  let state = 2_166_136_261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16_777_619);
  const roll = () => {
    state = Math.imul(state ^ (state >>> 15), 2_246_822_519) + 0x9e3779b9;
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
  roll();
  return {
    /** 0 up to, but not including, `end`. */
    upTo: (end: number) => roll() * end,
    oneOf: <Item>(items: readonly Item[]): Item => items[Math.floor(roll() * items.length)]!,
    happens: (share: number) => roll() < share,
  };
}
