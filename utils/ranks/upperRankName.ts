/** Capitals for a rank such as "Usta Gemici (Able Seaman)": Turkish up to the bracket, English from there on. */
export function upperRankName(rank: string | null | undefined): string {
  const [turkish = ''] = (rank ?? '').split('(', 1);
  const english = (rank ?? '').slice(turkish.length);
  return turkish.toLocaleUpperCase('tr-TR') + english.toLocaleUpperCase('en-US');
}
