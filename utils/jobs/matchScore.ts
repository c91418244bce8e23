/*
 * Rates how well a seafarer suits a post in two independent ways. One adds up to 50 points for the
 * rank and up to 50 for stored documents; the other grades the rank alone in fixed steps. Both
 * compare only what stands before the first bracket, but they normalise it differently, so their
 * results for one pair need not agree.
 */
import { type DocumentEntries, type DocumentKey, hasStoredFile } from '@/utils/documents/documentEntry';
import { foldRank } from '@/utils/ranks/rankLadder';

type Seafarer = { position?: string; goal?: string; documents?: DocumentEntries };
type Post = { position?: string };

const DOCUMENTS = [
  'seaman_book',
  'passport',
  'health_report',
  'stcw_cert',
  'criminal_record',
  'vaccine_card',
] as const satisfies DocumentKey[];

const beforeBracket = (text: string) => text.split('(', 1)[0]!;
const containEachOther = (a: string, b: string) => a.includes(b) || b.includes(a);

/** Older accounts keep their documents as a list. */
type Uploaded = { type?: string; uploaded?: boolean } | null;

const hasDocument = (documents: unknown, type: DocumentKey) =>
  Array.isArray(documents)
    ? documents.some((entry: Uploaded) => entry?.type === type && entry.uploaded)
    : hasStoredFile((documents as DocumentEntries | null | undefined)?.[type]);

/** 0 to 100: half from the rank, half from six documents. */
export function calculateMatchScore(job: Post | null | undefined, seafarer: Seafarer | null | undefined) {
  if (!job || !seafarer) return 0;
  // An empty position falls back to the goal as well, not just a missing one.
  const [wanted, own] = [job.position, seafarer.position || seafarer.goal].map((rank) =>
    beforeBracket(String(rank ?? ''))
      .toLowerCase()
      .trim(),
  ) as [string, string];
  // The check for empty ranks must come first, because an empty text lies within every other and
  // would earn 40.
  const rankPoints = !wanted || !own ? 0 : wanted === own ? 50 : containEachOther(wanted, own) ? 40 : 0;
  const found = DOCUMENTS.filter((type) => hasDocument(seafarer.documents, type)).length;
  // Rounded once, after multiplying, so six documents make exactly 50; five give 41.67 and so 42.
  return rankPoints + Math.round((found * 50) / DOCUMENTS.length);
}

/**
 * One and the same pattern must fit both ranks; their order does not matter.
 */
const FAMILIES = [
  /kaptan|master/,
  /muhendis|engineer|mühendis/,
  /zabiti|officer/,
  /stajyer|cadet/,
  /usta|able|seaman/,
  /gemici|seaman/,
];

/** How well the rank alone fits: 0, 40, 70, 85 or 100. The job page shows this one. */
export function rankMatchScore(seafarer: Seafarer | null | undefined, job: Post | null | undefined): number {
  // The goal does not stand in here, unlike above. Once both positions are given, even ranks with
  // nothing in common get 40.
  if (!seafarer?.position || !job?.position) return 0;
  const own = foldRank(beforeBracket(seafarer.position));
  const wanted = foldRank(beforeBracket(job.position));
  if (own === wanted) return 100;
  if (containEachOther(own, wanted)) return 85;
  return FAMILIES.some((family) => family.test(own) && family.test(wanted)) ? 70 : 40;
}
