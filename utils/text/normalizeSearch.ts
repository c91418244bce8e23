/** Lower case without accents. The dotless ı is a letter of its own and stays. */
export function normalizeSearch(text: string | null | undefined): string {
  return (text ?? '')
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');
}

/** For search fields: whoever types "istanbul", "İSTANBUL" or "ıstanbul" means the same. */
export const foldSearch = (text: string | null | undefined) => normalizeSearch(text).replaceAll('ı', 'i');

/** Whether the text holds every word of the query, in any order. */
export function matchesSearch(text: string, query: string): boolean {
  const folded = foldSearch(text);
  return foldSearch(query)
    .split(/\s+/)
    .every((word) => folded.includes(word));
}
