type Text = string | null | undefined;

/** One spelling for all: "istanbul", "İSTANBUL" and "ıstanbul" mean the same to whoever types them. */
export const foldSearch = (text: Text) =>
  (text ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ı', 'i');

/**
 * For whatever people type into a search field: whether the texts together hold every word of it, in any order. What the
 * screen translates is searched in both languages, by `storedAndShown`.
 */
export function matchesSearch(texts: Text | readonly Text[], query: string): boolean {
  const folded = foldSearch(typeof texts === 'string' ? texts : texts?.join(' '));
  return foldSearch(query)
    .split(/\s+/)
    .every((word) => folded.includes(word));
}
