import { txk } from '@/i18n/tx';
import { RANKS, type Rank } from './ranks';

const UNLIMITED =
  /^(?!Yakınyol|Sınırlı|Yat).*\((Master|Chief Officer|2nd Officer|3rd Officer|Chief Engineer|2nd Engineer|3rd Engineer|4th Engineer)\)$/;

/** A rank stands in the first group whose rule it meets. */
const RULES: readonly [title: string, rule: RegExp][] = [
  [txk('Uzak Yol'), UNLIMITED],
  [txk('Yakın Yol'), /^Yakınyol/],
  [txk('Sınırlı / Kabotaj'), /^(Sınırlı|Yat)/],
  [txk('Zabitan'), /ETO|Electrician|Radio Officer/],
  [txk('Güverte Tayfa'), /Bosun|Able Seaman|Ordinary Seaman/],
  [txk('Makine Tayfa'), /Donkeyman|Oiler|Wiper|Fitter/],
  [txk('Hizmet & Kamara'), /Cook|Steward/],
  [txk('Stajyerler'), /Cadet/],
  [txk('Diğer'), /^/],
];

export type RankGroup = { title: string; ranks: readonly Rank[] };

const titleOf = (rank: Rank) => RULES.find(([, rule]) => rule.test(rank))![0];

/** All ranks in the groups of the talent pool, each in the order of `RANKS`. */
export const RANK_GROUPS: readonly RankGroup[] = RULES.map(([title]) => ({
  title,
  ranks: RANKS.filter((rank) => titleOf(rank) === title),
}));
