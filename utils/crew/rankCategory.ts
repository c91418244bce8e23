import { txk } from '@/i18n/tx';

/** The categories of a rank chart: what a rank has to contain, the first that fits decides; and the colour of the bar. */
const CATEGORIES = [
  { key: txk('Kaptan'), words: ['kaptan', 'master'], color: '#2563eb' },
  { key: txk('Mühendis'), words: ['mühendis', 'engineer'], color: '#059669' },
  { key: txk('Zabit'), words: ['zabit', 'officer'], color: '#7c3aed' },
  { key: txk('Gemici'), words: ['gemici', 'seaman', 'ab', 'os'], color: '#d97706' },
  { key: txk('Kamarot'), words: ['aşçı', 'cook', 'steward'], color: '#ec4899' },
  { key: txk('Elektrik'), words: ['elektrik', 'eto'], color: '#06b6d4' },
  { key: txk('Diğer'), words: [], color: '#64748b' },
] as const;
export type RankCategory = (typeof CATEGORIES)[number]['key'];

/** Shown as `tx` of the key with the context "‖kategori". */
export const RUTBE_KATEGORI_ANAHTARLARI: readonly RankCategory[] = CATEGORIES.map(({ key }) => key);

export const RANK_CATEGORY_COLORS = Object.fromEntries(
  CATEGORIES.map(({ key, color }) => [key, color]),
) as Record<RankCategory, string>;

export function rankCategory(rank: string | undefined): RankCategory {
  const lower = (rank ?? '').toLowerCase();
  const found = CATEGORIES.find(({ words }) => words.some((word) => lower.includes(word)));
  return found?.key ?? 'Diğer';
}
