/** Georgian has no capitals that fonts could show. */
const lettersOf = (words: readonly string[]) =>
  words
    .map((word) => [...word][0])
    .join('')
    .replace(/[^\u10D0-\u10FF]+/g, (letters) => letters.toLocaleUpperCase('tr'));

const wordsOf = (name: string | null | undefined) => (name?.trim() || '?').split(/\s+/);

// Each gives "?" without a name.
export const initialOf = (name: string | null | undefined) => lettersOf(wordsOf(name).slice(0, 1));

/** Of the first two words. */
export const firstInitialsOf = (name: string | null | undefined) => lettersOf(wordsOf(name).slice(0, 2));

/** Of the first and the last word. */
export function initialsOf(name: string | null | undefined): string {
  const [first = '?', ...others] = wordsOf(name);
  return lettersOf([first, ...others.slice(-1)]);
}
