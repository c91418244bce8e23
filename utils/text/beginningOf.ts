/** The text cut to a length, never through the middle of an emoji: no store takes half a character. */
export const beginningOf = (text: string, length: number) =>
  text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
