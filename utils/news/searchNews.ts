/*
 * Ranks items by where the words of a query occur in them. Query and texts pass through the same
 * folding, each item gets a weighted score, and those at 0 are dropped. Items of equal score keep
 * their given order, as the sort is stable.
 */
import { foldSearch, matchesSearch } from '@/utils/text/normalizeSearch';

type Searched = {
  title?: string;
  summary?: string;
  analysis?: string;
  source?: string;
  category?: string;
};

const SHORTEST_TERM = 2;

/** The items that hold words of a text, the best first. `query` is trimmed and not empty. */
export function searchNews<Item extends Searched>(items: readonly Item[], query: string): Item[] {
  const terms = foldSearch(query)
    .split(/\s+/)
    .filter(({ length }) => length >= SHORTEST_TERM);
  // A query such as "z" leaves no terms, and without them every score would be 0. It is matched as
  // it stands, and the items keep their order.
  if (terms.length === 0) return items.filter(({ title, summary }) => matchesSearch([title, summary], query));
  return items
    .map((item) => ({ item, score: scoreOf(item, terms) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ item }) => item);
}

function scoreOf(item: Searched, terms: readonly string[]) {
  const { title = '', summary = '', analysis = '', source = '', category = '' } = item;
  const weighed: [text: string, weight: number][] = [
    [title, 5],
    [summary, 2],
    [analysis, 1],
    [`${source} ${category}`, 1],
  ];
  // A term counts once in each text, however often it stands there: one in both title and summary
  // gives 5 + 2 = 7.
  return weighed.reduce((score, [text, weight]) => {
    const searched = foldSearch(text);
    return score + weight * terms.filter((term) => searched.includes(term)).length;
  }, 0);
}
