import { foldSearch } from '@/utils/text/normalizeSearch';

/** A name's words in plain Latin letters. */
export const isimKelimeleri = (name: string | null | undefined): string[] =>
  foldSearch(name)
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Whether a document carries the profile's name: all of its words, in any order, among others too. */
export function belgeIsmiKarsilastir(
  documentName: string | null | undefined,
  firstName: string | null | undefined,
  lastName: string | null | undefined,
): 'eslesti' | 'eslesmedi' | 'isim-yok' {
  const found = new Set(isimKelimeleri(documentName));
  if (found.size === 0) return 'isim-yok';
  const own = [...isimKelimeleri(firstName), ...isimKelimeleri(lastName)];
  return own.length > 0 && own.every((word) => found.has(word)) ? 'eslesti' : 'eslesmedi';
}
