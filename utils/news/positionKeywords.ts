/** What each rank reads about, in the words of the items' tags. */
const POSITION_KEYWORDS: Record<string, readonly string[]> = {
  'Kaptan (Master)': ['navigation', 'bridge', 'imo', 'port', 'regulation', 'stcw', 'safety', 'route'],
  '2.Kaptan (Chief Officer)': ['navigation', 'cargo', 'port', 'regulation', 'watch', 'stability'],
  '3. Kaptan (2nd Officer)': ['navigation', 'watch', 'charts', 'route', 'training'],
  '4. Kaptan (3rd Officer)': ['navigation', 'watch', 'training', 'safety drill'],
  'Baş Mühendis (Chief Engineer)': ['engine', 'propulsion', 'emissions', 'fuel', 'eedi', 'maintenance'],
  '2. Mühendis (2nd Engineer)': ['engine', 'fuel', 'maintenance', 'repair'],
  '3. Mühendis (3rd Engineer)': ['engine', 'maintenance', 'auxiliary'],
  '4. Mühendis (4th Engineer)': ['engine', 'training', 'auxiliary'],
  'Elektrik Zabiti (ETO)': ['electrical', 'automation', 'ecr', 'electronics', 'power'],
  'Güverte Lostromosu (Bosun)': ['deck', 'maintenance', 'painting', 'rope'],
  'Usta Gemici (Able Seaman)': ['deck', 'watch', 'mooring', 'safety'],
  'Gemici (Ordinary Seaman)': ['deck', 'training', 'watch'],
  'Makine Lostromosu (Donkeyman)': ['engine', 'maintenance', 'repair'],
  'Yağcı (Oiler)': ['engine', 'lubrication', 'maintenance'],
  'Silici (Wiper)': ['engine', 'cleaning', 'maintenance'],
  'Aşçı(Cook)': ['catering', 'provisions', 'food', 'galley'],
  'Kamarot (Steward)': ['catering', 'housekeeping', 'service'],
  'Makine stajyeri': ['engine', 'training', 'education'],
  'Güverte stajyeri': ['navigation', 'training', 'education'],
  Fitter: ['engine', 'repair', 'welding'],
};

/** As today's list of ranks spells those that stand above in their older form. */
const NEWER_SPELLINGS: Record<string, string> = {
  '2. Kaptan (Chief Officer)': '2.Kaptan (Chief Officer)',
  'Aşçı (Cook)': 'Aşçı(Cook)',
  'Makine Stajyeri (Engine Cadet)': 'Makine stajyeri',
  'Güverte Stajyeri (Deck Cadet)': 'Güverte stajyeri',
};

/** How many of an item's tags concern a rank, for each of its keywords; more than 1 is possible. */
export function getPositionMatchScore(tags: readonly string[], rank: string): number {
  const keywords = POSITION_KEYWORDS[NEWER_SPELLINGS[rank] ?? rank] ?? [];
  if (keywords.length === 0) return 0;
  const fits = (tag: string) => keywords.some((keyword) => tag.includes(keyword) || keyword.includes(tag));
  return tags.filter((tag) => fits(tag.toLowerCase())).length / keywords.length;
}
