import { txk } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CrewMember } from '@/services/crew/crewMember';
import { crewFieldsOfCertificate } from '@/utils/crew/crewFieldsOfCertificate';
import type { CrewExpiryDates, CrewExpiryField } from '@/utils/crew/crewRecord';
import { writtenDay } from '@/utils/dates/crewDates';
import {
  type DocumentEntries,
  type DocumentEntry,
  type DocumentKey,
  hasStoredFile,
} from '@/utils/documents/documentEntry';

type Paper = {
  /** Pass it through `tx`. */
  label: string;
  /** Keys in the seafarer's account; of several the first that is verified counts. */
  keys: readonly [DocumentKey, ...DocumentKey[]];
  field?: CrewExpiryField;
};

const PASSPORT: Paper = { label: txk('Pasaport'), keys: ['passport'], field: 'passportExp' };
const SEAMAN_BOOK: Paper = {
  label: txk('Gemi Adamı Cüzdanı'),
  keys: ['seaman_book'],
  field: 'seamanBookExp',
};

/** What the detail shows, in groups. */
export const CREW_DETAIL_DOCUMENTS: readonly { title: string; papers: readonly Paper[] }[] = [
  {
    title: txk('Temel Belgeler'),
    papers: [
      PASSPORT,
      SEAMAN_BOOK,
      { label: txk('Sağlık Raporu'), keys: ['health_report'], field: 'medicalExp' },
    ],
  },
  {
    title: txk('STCW Sertifikaları'),
    papers: [
      { label: txk('STCW Genel'), keys: ['stcw_cert'], field: 'stcwExp' },
      { label: txk('PSCR'), keys: ['stcw_pscrb'], field: 'stcwPSCRExp' },
      { label: txk('Kişisel Emniyet ve Sosyal Sorumluluk'), keys: ['stcw_pssr'], field: 'stcwPSSRExp' },
      { label: txk('Hayatta Kalma'), keys: ['stcw_survival'], field: 'stcwSurvivalExp' },
      { label: txk('Yangın'), keys: ['stcw_fire'], field: 'stcwFireExp' },
      { label: txk('İlk Yardım'), keys: ['first_aid'], field: 'stcwFirstAidExp' },
    ],
  },
  {
    title: txk('Diğer Belgeler'),
    papers: [
      { label: txk('Vize'), keys: ['visa_schengen', 'visa_usa', 'visa_other'], field: 'visaExp' },
      { label: txk('Endorsement'), keys: ['flag_endorsement'], field: 'endorsementExp' },
      { label: txk('Aşı Kartı'), keys: ['vaccine_card'], field: 'vaccinationExp' },
      { label: txk('Sarı Humma'), keys: ['yellow_fever'], field: 'yellowFeverExp' },
      { label: txk('Sabıka Kaydı'), keys: ['criminal_record'] },
    ],
  },
];

const PAPERS = CREW_DETAIL_DOCUMENTS.flatMap(({ papers }) => papers);

const isVerified = (documents: DocumentEntries, key: DocumentKey) =>
  documents[key]?.verificationStatus === 'verified';
const keyOf = ({ keys }: Paper, documents: DocumentEntries) =>
  keys.find((key) => isVerified(documents, key)) ?? keys.find((key) => documents[key]) ?? keys[0];

const expiryOf = (entry: DocumentEntry | null | undefined) => entry?.expiryDate ?? '';

/** Fields that the registry's training certificates date; a later certificate takes the place of an earlier one. */
const TRAININGS = new Set<CrewExpiryField>([
  'stcwPSCRExp',
  'stcwPSSRExp',
  'stcwSurvivalExp',
  'stcwFireExp',
  'stcwFirstAidExp',
  'stcwExp',
]);

/** The dates that a member's account knows better than the company: the registry's before verified documents. */
export function datesOfAccount({ documents = {}, gemiadamiData }: AccountDocument): CrewExpiryDates {
  const dates: CrewExpiryDates = {};
  for (const paper of PAPERS) {
    const key = keyOf(paper, documents);
    const expiryDate = isVerified(documents, key) && expiryOf(documents[key]);
    if (paper.field && expiryDate) dates[paper.field] = expiryDate;
  }
  const walletExpiry = gemiadamiData?.walletInfo?.dateOfExpiry;
  if (walletExpiry) dates.seamanBookExp = walletExpiry;
  for (const { name = '', dateOfExpiry } of gemiadamiData?.trainingCertificates ?? []) {
    const [field] = crewFieldsOfCertificate(name);
    if (field && dateOfExpiry && TRAININGS.has(field)) dates[field] = dateOfExpiry;
  }
  return dates;
}

export type PaperRow = {
  date?: string;
  isVerified?: boolean;
  /** How: "QR+TC". */
  proof?: string;
  /** Of the stored file that can be opened. */
  file?: DocumentKey;
};

/** How a paper was verified, for the mark beside its name. */
export const PROOFS = { 'qr+tc': 'QR+TC', 'qr+name': 'QR', mrz: 'MRZ' };

/** One paper of the record, as far as the member's account does not know better. */
export function documentRowInfo(paper: Paper, member: CrewMember, account: AccountDocument | null): PaperRow {
  const ofCompany = (paper.field && member[paper.field]) || undefined;
  if (!account) return { date: ofCompany };
  const { documents = {}, gemiadamiData } = account;
  const walletExpiry = gemiadamiData?.walletInfo?.dateOfExpiry;
  if (paper === SEAMAN_BOOK && walletExpiry) return { date: walletExpiry, isVerified: true };
  const key = keyOf(paper, documents);
  const entry = documents[key];
  if (entry && isVerified(documents, key))
    return {
      date: expiryOf(entry) || (entry.autoExpiry ? 'Süresiz' : ofCompany),
      isVerified: true,
      proof: entry.verificationSource && PROOFS[entry.verificationSource],
      file: hasStoredFile(entry) ? key : undefined,
    };
  // The date only repeats the seafarer's own, which nobody has looked at yet.
  const isSeafarers = entry?.source !== 'company';
  if (ofCompany && isSeafarers && writtenDay(ofCompany) === writtenDay(expiryOf(entry))) return {};
  return { date: ofCompany };
}
