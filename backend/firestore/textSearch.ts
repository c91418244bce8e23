import type { Doc, Value } from './types.js';

/** Longer runs of letters and digits are ids and parts of addresses, which nobody searches for. */
const LONGEST_WORD = 19;
/** Whoever searches for a whole page finds it by its beginning. */
const MOST_WORDS = 50;
const ADDRESS = /^[a-z]+:\/\//i;

/** The documents that hold every word of the text, or a word that begins with it; best matches first. */
export function searchText(docs: Iterable<Doc>, text: string, names?: readonly string[]): Doc[] {
  const wanted = [...new Set(words(text))].slice(0, MOST_WORDS);
  if (wanted.length === 0) return [];
  const found: { doc: Doc; score: number }[] = [];
  for (const doc of docs) {
    const fields = wordsOf(doc, names);
    let score = 0;
    const hasAll = wanted.every((word) => {
      const best = Math.max(0, ...fields.map((field) => relevance(field, word)));
      score += best;
      return best > 0;
    });
    if (hasAll) found.push({ doc, score });
  }
  return found.sort((a, b) => b.score - a.score || (a.doc.name < b.doc.name ? -1 : 1)).map(({ doc }) => doc);
}

/** A hit in a short field such as a title says more than one in a long description. */
function relevance(field: string[], word: string): number {
  const quality = field.includes(word) ? 1 : field.some((other) => other.startsWith(word)) ? 0.6 : 0;
  return quality / (1 + Math.log(field.length));
}

/** Documents never change in place, so the words of each are worked out once. */
const known = new WeakMap<Doc, string[][]>();

function wordsOf(doc: Doc, names: readonly string[] = Object.keys(doc.fields)): string[][] {
  let fields = known.get(doc);
  if (!fields) {
    fields = names.map((name) => texts(doc.fields[name] ?? {}).flatMap(words));
    fields = fields.filter((field) => field.length > 0);
    known.set(doc, fields);
  }
  return fields;
}

function texts(value: Value): string[] {
  if (value.arrayValue) return (value.arrayValue.values ?? []).flatMap(texts);
  return value.stringValue && !ADDRESS.test(value.stringValue) ? [value.stringValue] : [];
}

/** Letters of any script, as plain ranges: classes like \p{L} take three times as long on thousands of posts. */
const BETWEEN_WORDS = /[^a-z0-9\u00c0-\u1fff\u3040-\ud7ff]+/;

const words = (text: string) =>
  fold(text)
    .split(BETWEEN_WORDS)
    .filter((word) => word !== '' && word.length <= LONGEST_WORD);

/** "İSKELE", "ıskele" and "iskele" are the same word to somebody who searches, with or without a Turkish keyboard. */
const fold = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('ı', 'i');
