import { getDaysRemaining } from '@/utils/dates/trDate';
import type { DocumentEntries, DocumentEntry } from './documentEntry';
import { DOCUMENT_TYPES } from './documentTypes';
import { getCompetenceName } from './gemiadami';
import { type RegistryRecord, registryExpiryFor } from './registryExpiryFor';
import { type Validity, validityOf } from './validity';

export type TrackedPaper = {
  /** What it shows, or what kind of record it is. */
  about: string;
  title: string;
  /** "registry" is an official record of its own. */
  source: NonNullable<DocumentEntry['source']> | 'registry';
  isOfficial: boolean;
  number?: string | null;
  date: string | null;
  days: number | null;
  status: Validity;
  /** It does not count: Keldo has turned it down or wants it once more. */
  cameBack?: 'rejected' | 'revision';
  /** Where the seafarer's own date and the official one differ. */
  conflict?: string;
};

type Account = { documents?: DocumentEntries | null; gemiadamiData?: RegistryRecord | null };

const URGENCY: readonly Validity[] = [
  'expired',
  'expiring_3m',
  'expiring_6m',
  'expiring_9m',
  'valid',
  'no_date',
];
const ENDLESS = Number.MAX_SAFE_INTEGER;

function lasting(date: string | null | undefined) {
  const days = getDaysRemaining(date);
  return { date: date || null, days, status: validityOf(days) };
}

function ownPaper(
  { id, title, desc }: (typeof DOCUMENT_TYPES)[number],
  { documents, gemiadamiData }: Account,
): TrackedPaper | null {
  const entry = documents?.[id];
  const official = registryExpiryFor(id, gemiadamiData);
  if (!entry && !official) return null;
  const source = entry ? (entry.source ?? 'user') : 'gemiadami';
  const uploaded = entry?.expiryDate;
  const verdict = official ? undefined : entry?.verificationStatus;
  const differs = official && uploaded && uploaded !== official && source !== 'gemiadami';
  return {
    about: desc,
    title,
    source,
    isOfficial: source === 'gemiadami' || official !== null || entry?.verificationStatus === 'verified',
    number: entry?.documentNumber,
    ...lasting(official ?? uploaded),
    cameBack: verdict === 'rejected' || verdict === 'revision' ? verdict : undefined,
    conflict: differs ? `Yüklenen: ${uploaded}  •  Resmi: ${official}` : undefined,
  };
}

function registryPapers({ walletInfo, trainingCertificates, competences }: RegistryRecord): TrackedPaper[] {
  const record = (about: string, title: string, number = '-', date?: string): TrackedPaper => ({
    ...{ about, title, number, source: 'registry', isOfficial: true },
    ...lasting(date),
  });
  const wallet = 'Gemiadamı Cüzdanı';
  return [
    ...(walletInfo?.number ? [record(wallet, wallet, walletInfo.number, walletInfo.dateOfExpiry)] : []),
    ...(trainingCertificates ?? []).map(({ name, number, dateOfExpiry }) =>
      record('Eğitim Belgesi', name || 'Bilinmeyen Belge', number || '-', dateOfExpiry),
    ),
    ...(competences ?? []).map((competence) =>
      record(
        'Yetkinlik Belgesi',
        getCompetenceName(competence),
        competence.accessNo || '-',
        competence.validity,
      ),
    ),
  ].sort((a, b) => (a.days ?? ENDLESS) - (b.days ?? ENDLESS));
}

/** All papers of a seafarer by how long they last: the own ones, what the registry holds, and the titles still missing. */
export function trackPapers(account: Account) {
  const papers = DOCUMENT_TYPES.map((type) => ({ title: type.title, paper: ownPaper(type, account) }));
  const uploaded = papers
    .flatMap(({ paper }) => paper ?? [])
    .sort((a, b) => URGENCY.indexOf(a.status) - URGENCY.indexOf(b.status));
  const records = account.gemiadamiData ? registryPapers(account.gemiadamiData) : [];
  const all = [...uploaded, ...records];
  return {
    missing: papers.filter(({ paper }) => !paper).map(({ title }) => title),
    uploaded,
    records,
    /** A paper that stands in both lists counts twice. */
    count: (...statuses: Validity[]) =>
      all.filter(({ status, cameBack }) => !cameBack && statuses.includes(status)).length,
  };
}
