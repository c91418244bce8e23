/*
 * Rates applicants against a post by fixed points and sorts them by the result. For each one,
 * scoreOf adds the fit of the rank, the number of papers, verification and readiness, then turns
 * the sum into a grade. scoresOf does this for a whole list and keys the results by application
 * id, and bestFirst sorts by that map without rating anybody again. Nothing is stored or changed
 * in the input.
 */
import { type Applicant, isVerified } from '@/services/applications/applicant';
import type { JobPost } from '@/services/jobs/jobPost';
import { foldRank, kanonikRutbe } from '@/utils/ranks/rankLadder';
import type { Rank } from '@/utils/ranks/ranks';
import { foldTurkish } from '@/utils/text/foldTurkish';

export type SmartScore = { score: number; grade: 'A+' | 'A' | 'B' | 'C' };
/** By application. */
export type SmartScores = ReadonlyMap<string, SmartScore>;

/**
 * Levels are comparable only within one department; the first element has to be checked before the
 * second.
 */
type Level = [department: 'bridge' | 'engine', level: 1 | 2 | 3 | 4];

/** Officers, 4 the highest. All other ranks are compared by name. */
const RANK_LEVELS: Partial<Record<Rank, Level>> = {
  'Kaptan (Master)': ['bridge', 4],
  '2. Kaptan (Chief Officer)': ['bridge', 3],
  '3. Kaptan (2nd Officer)': ['bridge', 2],
  '4. Kaptan (3rd Officer)': ['bridge', 1],
  'Baş Mühendis (Chief Engineer)': ['engine', 4],
  '2. Mühendis (2nd Engineer)': ['engine', 3],
  '3. Mühendis (3rd Engineer)': ['engine', 2],
  '4. Mühendis (4th Engineer)': ['engine', 1],
  'Yakınyol Kaptanı (Near Coastal Master)': ['bridge', 4],
  'Yakınyol 1. Zabiti (Near Coastal Chief Officer)': ['bridge', 3],
  'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)': ['bridge', 1],
  'Yakınyol Başmühendisi (Near Coastal Chief Engineer)': ['engine', 4],
  'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)': ['engine', 3],
  'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)': ['engine', 1],
  'Sınırlı Kaptan (Limited Master)': ['bridge', 4],
  'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)': ['bridge', 1],
  'Sınırlı Başmakinist (Limited Chief Engineer)': ['engine', 4],
  'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)': ['engine', 1],
  'Yat Kaptanı (Yacht Master)': ['bridge', 4],
};
/**
 * Undefined both for a text that is no known rank and for a known rank missing from the table;
 * either way the names decide.
 */
const levelOf = (position: string) => {
  const rank = kanonikRutbe(position);
  return rank && RANK_LEVELS[rank];
};

/**
 * Written in folded form, because they are searched for in a folded licence name.
 */
const STRICTLY_LIMITED = ['sinirli', 'yat kaptan'];
/** Licences that do not reach so far, by words in their folded names. */
const TOO_SMALL: Record<string, readonly string[]> = {
  uzakyol: ['yakinyol', ...STRICTLY_LIMITED],
  yakinyol: STRICTLY_LIMITED,
};

/**
 * Keeps what stands before the first bracket, so "Kaptan (Master)" is compared as "Kaptan" alone.
 * split gives at least one part, which makes the assertion hold.
 */
const nameOf = (position: string) => foldRank(position.split('(', 1)[0]!);

/**
 * Gives 60 for a full fit, 55 for a higher officer, 10 for a lower one, 0 for no match and -100
 * for a licence too small for the region.
 */
function positionFit(own: string, { position: wanted, voyageRegion }: JobPost): number {
  if (!own || !wanted) return 0;
  const licence = foldTurkish(own);
  // A post without a region is treated as 'uzakyol', the strictest entry; a region not in the
  // table, such as 'kabotaj', rules nobody out. This has to come before the levels: "Yakınyol
  // Kaptanı" and "Kaptan" are both bridge 4 and would otherwise get 60.
  if (TOO_SMALL[voyageRegion || 'uzakyol']?.some((word) => licence.includes(word))) return -100;

  const [ownLevel, wantedLevel] = [levelOf(own), levelOf(wanted)];
  if (ownLevel && wantedLevel) {
    // Without this a chief engineer would match a master, both being level 4.
    if (ownLevel[0] !== wantedLevel[0]) return 0;
    if (ownLevel[1] === wantedLevel[1]) return 60;
    // A master (4) for a chief officer's post (3) gets 55, the reverse only 10.
    return ownLevel[1] > wantedLevel[1] ? 55 : 10;
  }
  // Either name may contain the other: "Gemici" is part of "Usta Gemici", which gives 60.
  const [ownName, wantedName] = [nameOf(own), nameOf(wanted)];
  return ownName.includes(wantedName) || wantedName.includes(ownName) ? 60 : 0;
}

/**
 * Checked from the top, so each limit belongs to the better grade: 100 is A+, 99 is A, 80 is A, 79
 * is B.
 */
const gradeOf = (score: number) => (score >= 100 ? 'A+' : score >= 80 ? 'A' : score >= 50 ? 'B' : 'C');

export function scoreOf({ account, position }: Applicant, post: JobPost): SmartScore {
  // The number of papers has no upper limit, so ten of them, at 10 points each, make up for the
  // -100 of a licence that is too small.
  const papers =
    Object.keys(account.documents ?? {}).length +
    (account.certificates?.length ?? 0) +
    (account.gemiadamiData?.trainingCertificates?.length ?? 0) +
    (account.gemiadamiData?.competences?.length ?? 0);
  const points =
    positionFit(position, post) +
    10 * papers +
    (isVerified(account) ? 30 : 0) +
    (account.availableForWork === true ? 40 : 0);
  // Raised to 0 before grading, so a score is never negative.
  const score = Math.max(points, 0);
  return { score, grade: gradeOf(score) };
}

/**
 * Keyed by application id; should an id occur twice, the later applicant's score stays.
 */
export const scoresOf = (applicants: readonly Applicant[], post: JobPost): SmartScores =>
  new Map(applicants.map((applicant) => [applicant.application.id, scoreOf(applicant, post)]));

/** Best first; equals stay as they were. */
export const bestFirst = (applicants: readonly Applicant[], scores: SmartScores) => {
  // Hides the exported scoreOf on purpose of lookup only: it reads the finished score, and an
  // applicant without one counts as 0.
  const scoreOf = ({ application }: Applicant) => scores.get(application.id)?.score ?? 0;
  // sort works in place, so it gets a copy; it is stable, which keeps equals in their order.
  return [...applicants].sort((a, b) => scoreOf(b) - scoreOf(a));
};
