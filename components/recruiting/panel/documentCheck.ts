/*
 * Judges an applicant's key documents by their expiry dates. For each check in a table,
 * validateCandidateDocuments asks the sources in order, takes the first date found, counts the
 * days from today and turns them into a status. The overall verdict and the list of critical
 * documents are then drawn from that result, and the label and emoji helpers put a status into
 * words or a sign. Nothing is stored, so a result holds only for the day on which it was computed.
 */
import { tx, txk } from '@/i18n/tx';
import { daysBetween, localDay } from '@/utils/dates/calendarDays';
import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { foldTurkish } from '@/utils/text/foldTurkish';

/** Which of an applicant's key documents hold. Other screens judge a date of today differently. */
export type DocumentStatus = 'valid' | 'expiring_soon' | 'expired' | 'missing';

/**
 * In days and inclusive: 90 days left is expiring_soon, 91 is valid.
 */
const SOON = 90;

type Dated = { dateOfExpiry?: string };
/** Records of other sources hold more than today's registry answers. */
type RegistryPart = 'walletInfo' | 'passportInfo' | 'medicalHealthInfo' | 'visaInfo';
/**
 * expDate is read only when expiryDate is empty.
 */
type StoredPaper = { verificationStatus?: string; expiryDate?: string | null; expDate?: string };
export type CheckedApplicant = {
  documents?: Readonly<Record<string, StoredPaper | null | undefined>>;
  gemiadamiData?:
    | (Partial<Pick<GemiadamiData, 'trainingCertificates'>> & { [part in RegistryPart]?: Dated })
    | null;
};

/**
 * Each source has exactly one of these keys, and expiryIn tells them apart by it. A new kind needs
 * its own branch there.
 */
type Source = { paper: string } | { certificate: readonly string[] } | { registry: RegistryPart };
/**
 * With onlyIfFound a check without any date is dropped from the result; without it the document is
 * reported as missing.
 */
type Check = { name: string; label: string; sources: readonly Source[]; onlyIfFound?: true };

/** The first source that gives a date counts. Words are found in the folded names of certificates. */
const APPLICANT_DOCUMENT_CHECKS: readonly Check[] = [
  {
    name: 'passport',
    label: txk('Pasaport'),
    sources: [{ paper: 'passport' }, { certificate: ['pasaport', 'passport'] }, { registry: 'passportInfo' }],
  },
  {
    name: 'seamanBook',
    label: txk('Gemi Adamı Cüzdanı'),
    sources: [{ paper: 'seaman_book' }, { registry: 'walletInfo' }],
  },
  {
    name: 'medical',
    label: txk('Sağlık Raporu'),
    sources: [
      { paper: 'health_report' },
      { certificate: ['saglik raporu', 'medical', 'health', 'saglik'] },
      { registry: 'medicalHealthInfo' },
    ],
  },
  {
    name: 'stcwPSCRB',
    label: txk('PSCRB (Can Kurtarma)'),
    sources: [
      { certificate: ['cankurtarma', 'can kurtarma arac', 'pscr', 'survival craft', 'rescue boat'] },
      { paper: 'stcw_pscrb' },
      { paper: 'pscrb' },
    ],
  },
  {
    name: 'stcwFire',
    label: txk('Yangın Önleme'),
    sources: [
      { certificate: ['yangin', 'fire', 'advanced fire', 'yanginla mucadele'] },
      { paper: 'stcw_fire' },
      { paper: 'fire_fighting' },
    ],
  },
  {
    name: 'stcwFirstAid',
    label: txk('İlk Yardım'),
    sources: [
      { certificate: ['ilkyardim', 'ilk yardim', 'first aid', 'medical first aid'] },
      { paper: 'first_aid' },
    ],
  },
  {
    name: 'stcwSurvival',
    label: txk('Temel Hayatta Kalma'),
    sources: [
      {
        certificate: [
          'kisisel can kurtarma',
          'denizde kisisel',
          'hayatta kalma',
          'survival',
          'can kurtarma teknik',
          'temel hayatta',
        ],
      },
      { paper: 'stcw_survival' },
      { paper: 'survival_craft' },
    ],
  },
  {
    name: 'visa',
    label: txk('Vize'),
    sources: [{ paper: 'visa' }, { certificate: ['vize', 'visa'] }, { registry: 'visaInfo' }],
    onlyIfFound: true,
  },
  {
    name: 'tanker',
    label: txk('Tanker Tanıtım'),
    sources: [{ certificate: ['tanker', 'tanitim', 'familiarization'] }, { paper: 'tanker_cert' }],
    onlyIfFound: true,
  },
];

export type DocumentCheck = {
  name: string;
  /** Translated. */
  label: string;
  /**
   * Is 'missing' also when a date was found but could not be read; expiryDate is then set and
   * daysLeft is not.
   */
  status: DocumentStatus;
  daysLeft?: number;
  /** As found, also when it names no day. */
  expiryDate?: string;
};

/**
 * The forms are anchored at both ends, so a time after the date fails. The \2 repeats the first
 * separator, which lets '15.08.2026' through but not '15.08/2026'. Only the shape is tested here:
 * month 13 passes and is caught later.
 */
const DATE_FORMS = [
  /^(?<year>\d{4})-(?<month>\d\d)-(?<day>\d\d)$/,
  /^(?<day>\d\d)([./])(?<month>\d\d)\2(?<year>\d{4})$/,
  /^(?<month>\d\d)\/(?<year>\d{4})$/,
  /^(?<year>\d{4})-(?<month>\d\d)$/,
];

/** Calendar days from today; a month alone counts to its last day. None when the text names no day. */
export function getDaysUntilExpiry(text: unknown): number | undefined {
  if (typeof text !== 'string') return undefined;
  const found = DATE_FORMS.map((form) => form.exec(text)?.groups).find(Boolean);
  if (!found) return undefined;
  const [year, month] = [Number(found.year), Number(found.month)];
  // Day 0 of the next month is the last day of this one: '08/2026' asks for day 0 of month 9 and
  // gets 31 August.
  const date = found.day ? localDay(year, month, Number(found.day)) : localDay(year, month + 1, 0);
  // Days that do not exist roll over into another month, which the comparison catches. 31.02.2027
  // becomes 3 March, and 3 is not 2, so there is no result.
  return date.getMonth() + 1 === month ? daysBetween(new Date(), date) : undefined;
}

export function getStatusFromDays(days: number | undefined): DocumentStatus {
  if (days === undefined) return 'missing';
  // Zero is not past: a document that runs out today is still expiring_soon.
  if (days < 0) return 'expired';
  return days <= SOON ? 'expiring_soon' : 'valid';
}

const MARKS: Record<DocumentStatus, string> = {
  valid: '✅',
  expiring_soon: '⚠\uFE0F',
  expired: '🔴',
  missing: '⬜',
};
export const getStatusEmoji = (status: DocumentStatus) => MARKS[status];

/**
 * The number of days matters only for valid and expiring_soon, and both have a wording without it.
 */
export function getStatusLabel(status: DocumentStatus, daysLeft?: number): string {
  if (status === 'expired') return tx('Süresi Dolmuş!');
  if (status === 'missing') return tx('Eksik');
  if (status === 'valid') return daysLeft === undefined ? tx('Geçerli') : tx('{daysLeft} gün', { daysLeft });
  return daysLeft === undefined ? tx('Yakında Doluyor') : tx('{daysLeft} gün kaldı!', { daysLeft });
}

/** What nobody has confirmed yet is no date. */
function usableDocumentExpiry({ documents }: CheckedApplicant, id: string) {
  // A paper with no status counts as usable. With any status but 'verified' its date is withheld,
  // so the next source of the check gets its turn.
  const paper = documents?.[id];
  const isUsable = !paper?.verificationStatus || paper.verificationStatus === 'verified';
  return isUsable ? paper?.expiryDate || paper?.expDate : undefined;
}

/**
 * The first certificate that fits decides, even when it has no date; later ones that fit are not
 * looked at. The search then moves on to the next source.
 */
const certificateExpiryFor = ({ gemiadamiData }: CheckedApplicant, words: readonly string[]) =>
  gemiadamiData?.trainingCertificates?.find(({ name, internationalName }) =>
    [name, internationalName].some((text) => {
      // Names are folded but the words are not, so the table must hold them already folded: 'TEMEL
      // İLKYARDIM' is found by 'ilkyardim'. A word may sit anywhere in the name.
      const folded = foldTurkish(text ?? '');
      return words.some((word) => folded.includes(word));
    }),
  )?.dateOfExpiry;

function expiryIn(applicant: CheckedApplicant, source: Source) {
  if ('paper' in source) return usableDocumentExpiry(applicant, source.paper);
  if ('certificate' in source) return certificateExpiryFor(applicant, source.certificate);
  return applicant.gemiadamiData?.[source.registry]?.dateOfExpiry;
}

export function validateCandidateDocuments(applicant: CheckedApplicant): DocumentCheck[] {
  // An empty array from the callback removes the check; otherwise it adds exactly one entry, so
  // the result keeps the order of the table.
  return APPLICANT_DOCUMENT_CHECKS.flatMap(({ name, label, sources, onlyIfFound }) => {
    const expiryDate = sources.map((source) => expiryIn(applicant, source)).find(Boolean) || undefined;
    // Only the absence of a date drops the check. A visa dated 'süresiz' stays in the list, with
    // the status missing.
    if (onlyIfFound && !expiryDate) return [];
    const daysLeft = getDaysUntilExpiry(expiryDate);
    return [{ name, label: tx(label), status: getStatusFromDays(daysLeft), daysLeft, expiryDate }];
  });
}

/** Worst first. */
const BY_WEIGHT: readonly DocumentStatus[] = ['expired', 'missing', 'expiring_soon'];
/**
 * The order of BY_WEIGHT decides, not the number of papers: one expired document outweighs six
 * missing ones. An empty list is valid.
 */
export const getOverallDocumentStatus = (checks: readonly DocumentCheck[]): DocumentStatus =>
  BY_WEIGHT.find((status) => checks.some((check) => check.status === status)) ?? 'valid';

/** To be renewed before anybody is hired. */
export const getCriticalDocuments = (checks: readonly DocumentCheck[]) =>
  checks.filter(({ status }) => status === 'expired' || status === 'missing');
