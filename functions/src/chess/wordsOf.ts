import { foldSearch } from '@/utils/text/normalizeSearch';

export const SHORTEST_WORD = 2;
const LONGEST_WORD = 20;

/** The words of a name as they are kept and looked for; a single letter finds nobody. */
export const wordsOf = (text: string | undefined) =>
  foldSearch(text)
    .split(/\s+/)
    .filter((word) => word.length >= SHORTEST_WORD)
    .map((word) => word.slice(0, LONGEST_WORD));
