import { foldSearch } from '@/utils/text/normalizeSearch';

/** Words of a phrase may have so many others between them. */
const NEAR = 7;

/** Folded words. "Don't", "cannot" and "never" all become "not": in dangerous cases the keywords ask for it. */
export const wordsOf = (text: string): string[] =>
  foldSearch(text)
    .replace(/n['’]t\b|\bnever\b|\bcannot\b/g, ' not')
    .match(/[a-z0-9]+/g) ?? [];

/** Phrases are written with commas between them. */
export const phrasesIn = (list: string) => list.split(', ');

/** Before a vowel a final k, p or t softens: "derinlik", "derinliği". */
const SOFT = { k: 'g', p: 'b', t: 'd' };
const softened = (beginning: string) => beginning.replace(/[kpt]$/, (end) => SOFT[end as keyof typeof SOFT]);

/** Turkish endings follow a word's beginning; after a very short one they would make another word of it. */
function longestEnding(beginning: string, isAlone: boolean) {
  if (beginning.length < 3) return 0;
  return beginning.length === 3 && isAlone ? 2 : Number.POSITIVE_INFINITY;
}

/** Whether words that stand close together begin like those of the phrase. */
export function holdsPhrase(words: readonly string[], phrase: string): boolean {
  const beginnings = wordsOf(phrase);
  const isMeant = (word: string, beginning: string) =>
    word.length <= beginning.length + longestEnding(beginning, beginnings.length === 1) &&
    (word.startsWith(beginning) || word.startsWith(softened(beginning)));
  return words.some((_, at) =>
    beginnings.every((beginning) => words.slice(at, at + NEAR).some((word) => isMeant(word, beginning))),
  );
}
