import { lowerCaseKey } from '@/utils/text/foldTurkish';
import { RANKS, type Rank } from './ranks';

interface Step {
  dept: 'guverte' | 'makine';
  /** Level that the certificate reaches; 0 is the highest. */
  yetki: number;
  /** Level of the post when a job offers this rank. */
  kadro: number;
  /** Trading area: 0 unlimited, 1 near coastal, 2 limited. */
  kademe: number;
}
const step =
  (dept: Step['dept']) =>
  (yetki: number, kadro: number, kademe: number): Step => ({ dept, yetki, kadro, kademe });
const guverte = step('guverte');
const makine = step('makine');

/** Officers: who holds a rank may take every post at or below the own level, in the own trading area or a smaller one. */
const MERDIVEN: Partial<Record<Rank, Step>> = {
  'Kaptan (Master)': guverte(0, 0, 0),
  'Birinci Zabit (Chief Mate)': guverte(1, 1, 0),
  'Vardiya Zabiti (Watchkeeping Officer)': guverte(2, 3, 0),
  'Başmakinist (Chief Engineer)': makine(0, 0, 0),
  'İkinci Makinist (Second Engineer)': makine(1, 1, 0),
  'Makine Zabiti (Watchkeeping Engineer)': makine(2, 3, 0),
  '2. Kaptan (Chief Officer)': guverte(1, 1, 0),
  '3. Kaptan (2nd Officer)': guverte(2, 2, 0),
  '4. Kaptan (3rd Officer)': guverte(3, 3, 0),
  'Yakınyol Kaptanı (Near Coastal Master)': guverte(0, 0, 1),
  'Yakınyol 1. Zabiti (Near Coastal Chief Officer)': guverte(1, 1, 1),
  'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)': guverte(2, 3, 1),
  'Sınırlı Kaptan (Limited Master)': guverte(0, 0, 2),
  'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)': guverte(2, 3, 2),
  'Yat Kaptanı (Yacht Master)': guverte(0, 0, 2),
  'Baş Mühendis (Chief Engineer)': makine(0, 0, 0),
  '2. Mühendis (2nd Engineer)': makine(1, 1, 0),
  '3. Mühendis (3rd Engineer)': makine(2, 2, 0),
  '4. Mühendis (4th Engineer)': makine(3, 3, 0),
  'Yakınyol Başmühendisi (Near Coastal Chief Engineer)': makine(0, 0, 1),
  'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)': makine(1, 1, 1),
  'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)': makine(2, 3, 1),
  'Sınırlı Başmakinist (Limited Chief Engineer)': makine(0, 0, 2),
  'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)': makine(2, 3, 2),
};

/** The other ranks: the first of a group may take the posts of all. Who is first nowhere takes the own posts only. */
const DENK_GRUPLAR: readonly (readonly [Rank, ...Rank[]])[] = [
  ['Elektrik Zabiti (ETO)', 'Elektrikçi (Electrician)'],
  ['Usta Gemici (Able Seaman)', 'Gemici (Ordinary Seaman)'],
  ['Usta Makine Tayfası (Able Seafarer Engine)', 'Yağcı (Oiler)'],
];

/** For texts that differ in case, spaces and dots. A capital I counts as the Turkish one. */
export const foldRank = (text: string) =>
  text
    .replaceAll('İ', 'i')
    .replaceAll('I', 'ı')
    .toLowerCase()
    .replace(/[\u0307\s.]/g, '');

const RANK_OF_FOLDED = new Map(RANKS.map((rank) => [foldRank(rank), rank]));

/** The rank that a text names in full, bracket included. */
export const kanonikRutbe = (text: string | null | undefined): Rank | null =>
  RANK_OF_FOLDED.get(foldRank(text ?? '')) ?? null;

/** A rank as `positionNormalized` of a job post has it. */
export const rutbeSorguAnahtari = (rank: string) => lowerCaseKey(rank);

function compatibleRanks(rank: Rank): readonly Rank[] {
  const own = MERDIVEN[rank];
  if (!own) return DENK_GRUPLAR.find(([first]) => first === rank) ?? [rank];
  return RANKS.filter((other) => {
    const post = MERDIVEN[other];
    return post && post.dept === own.dept && own.yetki <= post.kadro && own.kademe <= post.kademe;
  });
}

/** Query keys of the posts that a seafarer of this rank may apply for; at most 12, none for an unknown rank. */
export function uyumluPozisyonlar(text: string | null | undefined): string[] {
  const rank = kanonikRutbe(text);
  return rank ? compatibleRanks(rank).map(rutbeSorguAnahtari) : [];
}
