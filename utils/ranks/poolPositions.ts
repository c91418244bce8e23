import { tx } from '@/i18n/tx';
import { foldSearch, matchesSearch } from '@/utils/text/normalizeSearch';
import { storedAndShown } from '@/utils/text/storedAndShown';
import { RANKS, type Rank } from './ranks';

/** Further spellings of ranks in stored accounts. */
const POSITION_ALIASES: { readonly [rank in Rank]?: readonly string[] } = {
  'Makine Stajyeri (Engine Cadet)': ['Makine stajyeri', 'Makine Stajyeri'],
  'Güverte Stajyeri (Deck Cadet)': ['Güverte stajyeri', 'Güverte Stajyeri'],
  '2. Kaptan (Chief Officer)': ['2.Kaptan (Chief Officer)', '2. Kaptan (Chief Officer)'],
  'Aşçı (Cook)': ['Aşçı(Cook)', 'Aşçı (Cook)'],
};

const MOST_PARTIAL = 25;
const MOST = 30;

/** Ranks that a text names, in the page's language too: the one that it is, else all that have its words. */
function ranksNamed(text: string): readonly Rank[] {
  const asked = foldSearch(text);
  const exact = RANKS.find((rank) => [rank, tx(rank)].some((name) => foldSearch(name) === asked));
  if (exact) return [exact];
  return RANKS.filter((rank) => matchesSearch(storedAndShown(rank), text)).slice(0, MOST_PARTIAL);
}

/** What accounts may hold as their position when a company searches for this; a text that names no rank stands for itself. */
export function poolPositions(typed: string): string[] {
  const text = typed.trim();
  if (!text) return [];
  const ranks = ranksNamed(text);
  const spellings = new Set<string>([...ranks, ...ranks.flatMap((rank) => POSITION_ALIASES[rank] ?? [])]);
  return spellings.size > 0 ? [...spellings].slice(0, MOST) : [text];
}
