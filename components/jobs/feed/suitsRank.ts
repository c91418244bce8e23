/*
 * Decides on the client whether a loaded post suits a rank. The trading area can rule a post out
 * first; the ladder, and after it a comparison of names, serves just those ranks for which
 * uyumluPozisyonlar gives nothing. suitsRank looks that up once and returns a test to run on many
 * posts.
 */
import type { JobPost } from '@/services/jobs/jobPost';
import { normalizePositionName } from '@/utils/ranks/normalizePositionName';
import { foldRank, uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { foldTurkish } from '@/utils/text/foldTurkish';

type Step = readonly [department: 'bridge' | 'engine', level: number];

/**
 * Keys must match what normalizePositionName returns, or the rank has no step. Limited and near
 * coastal ranks share levels with the full ones, because isBarred deals with the area.
 */
const LADDER: Record<string, Step> = {
  'Kaptan (Master)': ['bridge', 4],
  '2. Kaptan (Chief Officer)': ['bridge', 3],
  '3. Kaptan (2nd Officer)': ['bridge', 2],
  '4. Kaptan (3rd Officer)': ['bridge', 1],
  'Yakınyol Kaptanı (Near Coastal Master)': ['bridge', 4],
  'Yakınyol 1. Zabiti (Near Coastal Chief Officer)': ['bridge', 3],
  'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)': ['bridge', 1],
  'Sınırlı Kaptan (Limited Master)': ['bridge', 4],
  'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)': ['bridge', 1],
  'Yat Kaptanı (Yacht Master)': ['bridge', 4],
  'Baş Mühendis (Chief Engineer)': ['engine', 4],
  '2. Mühendis (2nd Engineer)': ['engine', 3],
  '3. Mühendis (3rd Engineer)': ['engine', 2],
  '4. Mühendis (4th Engineer)': ['engine', 1],
  'Yakınyol Başmühendisi (Near Coastal Chief Engineer)': ['engine', 4],
  'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)': ['engine', 3],
  'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)': ['engine', 1],
  'Sınırlı Başmakinist (Limited Chief Engineer)': ['engine', 4],
  'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)': ['engine', 1],
};

const stepOf = (position: string | undefined) => LADDER[normalizePositionName(position)];
const baseName = (position = '') => foldRank(position.split('(', 1)[0]!);

/** Certificates for a smaller trading area end there. */
function isBarred(rank: string, region: string) {
  const folded = foldTurkish(rank);
  // The pattern is written without Turkish letters because it runs on folded text: "Sınırlı" is
  // found as "sinirli".
  const isLimited = /sinirli|yat kaptan/.test(folded);
  // Limited ranks are kept from both areas, near coastal ones from uzakyol alone; kabotaj is open
  // to both.
  return (
    (region === 'uzakyol' && (isLimited || folded.includes('yakinyol'))) ||
    (region === 'yakinyol' && isLimited)
  );
}

function fitsLadder(rank: string, position: string | undefined) {
  const own = stepOf(rank);
  const post = stepOf(position);
  // A chief officer (bridge 3) fits a 2nd officer's post (bridge 2) but not a master's (4), and no
  // engine post at all.
  if (own && post) return own[0] === post[0] && post[1] <= own[1];
  const [mine, theirs] = [baseName(rank), baseName(position)];
  // Without two steps to compare, one name within the other is enough: "kamarot" fits "Kamarot
  // Yardımcısı".
  return mine.includes(theirs) || theirs.includes(mine);
}

/**
 * Whether a loaded post suits a seafarer of this rank. Where the backend was asked for the fitting ranks, its choice
 * stands and only the trading area is left to check.
 */
export function suitsRank(rank: string): (job: JobPost) => boolean {
  const isAskedFor = uyumluPozisyonlar(rank).length > 0;
  // A post without a region counts as uzakyol, the area that bars the most ranks.
  return ({ position, voyageRegion }) =>
    !isBarred(rank, voyageRegion || 'uzakyol') && (isAskedFor || fitsLadder(rank, position));
}
