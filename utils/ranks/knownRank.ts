import { RUTBE } from '@/i18n/tables/rutbe';
import { SAFE_MANNING_MINIMUMS } from '@/utils/crew/safeManning';
import { foldSearch } from '@/utils/text/normalizeSearch';
import { isRank, RANKS, type Rank } from './ranks';
import { shortRank } from './shortRank';

const keyOf = (text: string) => foldSearch(text).trim().replace(/\s+/g, ' ');

/** The first that has a name gets it: "Chief Engineer" is also what the brackets of a lesser rank say. */
function namesOfRanks() {
  const names = new Map<string, Rank>();
  const add = (name: string, rank: Rank) => names.has(keyOf(name)) || names.set(keyOf(name), rank);
  for (const rank of RANKS) add(rank, rank);
  for (const rank of RANKS) add(shortRank(rank), rank);
  for (const [rank, ...translations] of RUTBE)
    if (isRank(rank)) for (const name of translations) add(String(name), rank);
  for (const { rank } of SAFE_MANNING_MINIMUMS) {
    const meant = names.get(keyOf(shortRank(rank)));
    if (meant) add(rank, meant);
  }
  return names;
}
let names: Map<string, Rank> | undefined;

/** The rank that somebody means who writes it in other letters, without its bracket or in another language. */
export function knownRank(text: string): Rank | undefined {
  names ??= namesOfRanks();
  return names.get(keyOf(text));
}
