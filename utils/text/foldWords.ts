import { foldSearch } from './normalizeSearch';

/** Words apart by single blanks: no case, no accents, no punctuation. "İkinci Kaptanın maaşı?" is "ikinci kaptanin maasi". */
export const foldWords = (text: string) =>
  foldSearch(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
