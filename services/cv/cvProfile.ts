import type { AccountDocument } from '@/services/account/accountDocument';
import type { Education } from '@/services/profile/accountFields';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import type { Competence, GemiadamiData } from '@/utils/documents/gemiadami';
import { type ExperienceEntry, type ExperienceSummary, experienceSummary } from '@/utils/profile/experience';

/** What records of older accounts may hold beyond the registry's answer. */
type SeaFacts = {
  totalSeaService?: unknown;
  seaService?: unknown[];
  shipTypes?: string[];
  vesselGT?: unknown;
  engineKW?: unknown;
  mainEngineType?: unknown;
  passportValidity?: string | null;
  usVisa?: unknown;
  schengenVisa?: unknown;
};
type StoredRecord = Partial<GemiadamiData> & SeaFacts;
type Dates = { expiryDate: string | null; issueDate?: string | null; documentNumber?: string | null };
/** What `generateCV` is told about a seafarer. */
export type CvUserProfile = {
  name: string;
  email: string;
  phone: string;
  position: string;
  rank: string;
  location: string;
  bio: string;
  english: string;
  experience: ExperienceSummary | ExperienceEntry[] | ExperienceEntry;
  totalSeaService?: unknown;
  seaService: unknown[];
  shipTypes: string[];
  vesselGT: unknown;
  engineKW: unknown;
  mainEngineType: unknown;
  education: Education;
  skills: string[];
  certificates: NonNullable<AccountDocument['certificates']>;
  licenses: (string | undefined)[];
  uploadedDocuments: { seamanBook: Dates; passport: Dates; stcwCert: Dates; healthReport: Dates };
  gemiadamiData: StoredRecord & { seamansBookValidity: string | null; passportValidity: string | null };
};

const licenseOf = (competence: Partial<Competence> & { name?: string }) =>
  competence.stcwRule || competence.name;

const datesOf = (entry: DocumentEntry | null | undefined) => ({
  expiryDate: entry?.expiryDate || null,
  issueDate: entry?.issueDate || null,
  documentNumber: entry?.documentNumber || null,
});

export function buildCvUserProfile(account: AccountDocument): CvUserProfile {
  const record: StoredRecord = account.gemiadamiData ?? {};
  const wallet = record.walletInfo;
  const { seaman_book, passport, stcw_cert, health_report } = account.documents ?? {};
  const seamanBook = {
    expiryDate: seaman_book?.expiryDate || wallet?.dateOfExpiry || null,
    issueDate: seaman_book?.issueDate || wallet?.dateOfIssue || null,
    documentNumber: seaman_book?.documentNumber || wallet?.number || null,
  };
  return {
    name: account.name || '',
    email: account.email || '',
    phone: account.phone || '',
    position: account.position || '',
    rank: account.rank || account.position || '',
    location: account.location && account.location !== 'N/A' ? account.location : '',
    bio: account.bio || '',
    english: account.englishLevel || account.english || '',
    experience: experienceSummary(account.experience),
    totalSeaService: record.totalSeaService || null,
    seaService: record.seaService || [],
    shipTypes: record.shipTypes || account.shipTypes || [],
    vesselGT: record.vesselGT || null,
    engineKW: record.engineKW || null,
    mainEngineType: record.mainEngineType || null,
    education: account.education || { school: '', department: '', graduationYear: '' },
    skills: account.skills || [],
    certificates: account.certificates || [],
    licenses: (record.competences ?? []).map(licenseOf),
    uploadedDocuments: {
      seamanBook,
      passport: datesOf(passport),
      stcwCert: { expiryDate: stcw_cert?.expiryDate || null },
      healthReport: { expiryDate: health_report?.expiryDate || null },
    },
    gemiadamiData: {
      ...record,
      trainingCertificates: record.trainingCertificates || [],
      competences: record.competences || [],
      seamansBookValidity: seamanBook.expiryDate,
      passportValidity: passport?.expiryDate || record.passportValidity || null,
      usVisa: record.usVisa || false,
      schengenVisa: record.schengenVisa || false,
    },
  };
}

/**
 * The same from a record that has just come from the registry and that the page's copy of the account does not hold
 * yet; `stcwExpiry` is what it yielded for the account's STCW entry.
 */
export function cvUserProfileOf(
  account: AccountDocument,
  record: GemiadamiData & SeaFacts,
  stcwExpiry: string | undefined,
): CvUserProfile {
  const { totalSeaService: _, ...profile } = buildCvUserProfile(account);
  const { personalInfo, walletInfo } = record;
  const former: StoredRecord = account.gemiadamiData ?? {};
  const { stcwCert, healthReport } = profile.uploadedDocuments;
  const passport = { expiryDate: account.documents?.passport?.expiryDate || null };
  return {
    ...profile,
    name: personalInfo.name ? `${personalInfo.name} ${personalInfo.surname ?? ''}` : profile.name,
    location: account.location || '',
    experience: account.experience || {},
    seaService: record.seaService || former.seaService || [],
    education: account.education || {},
    licenses: record.competences.map(licenseOf).filter(Boolean),
    uploadedDocuments: {
      seamanBook: {
        expiryDate: walletInfo.dateOfExpiry || null,
        issueDate: walletInfo.dateOfIssue || null,
        documentNumber: walletInfo.number || null,
      },
      passport,
      stcwCert: { expiryDate: stcwExpiry || stcwCert.expiryDate },
      healthReport,
    },
    gemiadamiData: {
      ...record,
      seamansBookValidity: walletInfo.dateOfExpiry || null,
      passportValidity: passport.expiryDate,
      usVisa: former.usVisa || false,
      schengenVisa: former.schengenVisa || false,
    },
  };
}
