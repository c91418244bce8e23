import type { AccountDocument } from '@/services/account/accountDocument';
import type { Cv, CvExperience, CvPaper } from '@/services/cv/cv';
import { getDaysLeft } from '@/utils/dates/crewDates';
import type { DocumentEntry } from '@/utils/documents/documentEntry';
import { DOCUMENT_TITLES, DOCUMENT_TYPES, type DocumentTypeId } from '@/utils/documents/documentTypes';
import { registryExpiryFor } from '@/utils/documents/registryExpiryFor';
import { type ExperienceEntry, readExperience } from '@/utils/profile/experience';
import { formatTurkishPhoneNumber } from '@/utils/text/formatTurkishPhoneNumber';
import { recordsOf, textOf, textsOf } from '../assistants/writing/write';

type Fields = Record<string, unknown>;

const MOST = 200;
const fieldsOf = (value: unknown): Fields => (value && typeof value === 'object' ? (value as Fields) : {});
const listOf = (value: unknown): Fields[] => recordsOf(value, MOST);
const text = (value: unknown) => textOf(typeof value === 'number' ? String(value) : value);

/** Without what is empty: the CV shows only what is there. */
const filled = <Entry extends object>(entry: Entry): Partial<Entry> =>
  Object.fromEntries(
    Object.entries(entry).filter(
      ([, value]) => value && (typeof value !== 'object' || Object.keys(value).length),
    ),
  ) as Partial<Entry>;

const picked = <Name extends string>(source: Fields, ...names: Name[]) =>
  filled(Object.fromEntries(names.map((name) => [name, text(source[name])])) as Record<Name, string>);

function paperOf(dates: unknown): CvPaper {
  const { documentNumber, issueDate, expiryDate } = fieldsOf(dates);
  const dateOfExpiry = text(expiryDate);
  const daysLeft = getDaysLeft(dateOfExpiry);
  return filled({
    status: Number.isFinite(daysLeft) ? (daysLeft < 0 ? 'Süresi doldu' : 'Geçerli') : '',
    number: text(documentNumber),
    dateOfIssue: text(issueDate),
    dateOfExpiry,
  });
}

/** Also one that nobody has checked yet. */
function paperInWallet({ documents }: AccountDocument, id: DocumentTypeId): DocumentEntry | undefined {
  const paper = documents?.[id];
  return paper && paper.verificationStatus !== 'rejected' ? paper : undefined;
}

/** The last day of what the CV says nothing else of. */
function validity(date: unknown) {
  const until = text(date);
  return getDaysLeft(until) < 0 ? `Süresi doldu (${until})` : until;
}

function visaOf(told: unknown, stored: DocumentEntry | undefined) {
  if (told === true) return 'Var';
  return validity(told) || validity(stored?.expiryDate);
}

/** The STCW rule behind each of the wallet's certificates. */
const STANDARDS: { readonly [id in DocumentTypeId]?: string } = {
  stcw_survival: 'STCW VI/1-1',
  stcw_fire: 'STCW VI/1-2',
  first_aid: 'STCW VI/1-3',
  stcw_pssr: 'STCW VI/1-4',
  stcw_pscrb: 'STCW VI/2-1',
};

/** Certificates that the seafarer has stored and the registry does not list. */
const ownCertificates = (account: AccountDocument) =>
  DOCUMENT_TYPES.flatMap(({ id, title }) => {
    const paper = paperInWallet(account, id);
    const standard = STANDARDS[id];
    if (!standard || !paper || registryExpiryFor(id, account.gemiadamiData)) return [];
    return filled({ name: title, standard, expiry: text(paper.expiryDate) });
  });

/** Some entries are texts, others name their text in one of several fields. */
const namedIn = (items: unknown, ...fields: string[]) =>
  (Array.isArray(items) ? items : [])
    .map((item) => text(item) || fields.map((field) => text(fieldsOf(item)[field])).find(Boolean))
    .find(Boolean) ?? '';

const competencyOf = (competence: Fields) =>
  filled({
    ...picked(competence, 'stcwRule', 'accessNo', 'dateOfCompetency', 'validity', 'approvedBy'),
    function:
      namedIn(competence.definitions, 'capacity', 'name') ||
      namedIn(competence.operations, 'function', 'capacity'),
    level: namedIn(
      recordsOf(competence.operations).map(({ level }) => level),
      'name',
    ),
  });

/** The certificate of competency, as long as the registry lists none, and the flag state's endorsement, which it never lists. */
const ownCompetences = (account: AccountDocument, isRegistered: boolean) =>
  (['coc', 'flag_endorsement'] as const).flatMap((id) => {
    const paper = paperInWallet(account, id);
    if (!paper || (id === 'coc' && isRegistered)) return [];
    return filled({
      function: DOCUMENT_TITLES[id],
      accessNo: text(paper.documentNumber),
      dateOfCompetency: text(paper.issueDate),
      validity: text(paper.expiryDate),
    });
  });

/** The account's contracts come as a list, as a summary that holds it, or as the single contract of older accounts. */
function contractsIn(experience: unknown): (ExperienceEntry & Fields)[] {
  const { isList, list } = fieldsOf(experience);
  return listOf(readExperience(isList ? list : experience));
}

const inMonths = (duration: unknown) => (Number(duration) ? `${Number(duration)} ay` : text(duration));

const serviceOf = (contract: Fields) =>
  filled({
    ...picked(contract, 'vesselName', 'company', 'vesselType', 'vesselGT', 'engineKW', 'mainEngineType'),
    rank: text(contract.rank) || text(contract.position),
    period: text(contract.period) || inMonths(contract.duration),
  });

/** Contracts of one rank in one company are one job there. */
function jobsOf(contracts: ExperienceEntry[]): CvExperience[] {
  const jobs = new Map<string, { position: string; company: string; months: number }>();
  for (const contract of contracts) {
    const position = text(contract.position);
    const company = text(contract.company) || text(contract.lastCompany);
    const key = `${position}\n${company}`;
    const months = (jobs.get(key)?.months ?? 0) + (Number(contract.duration) || 0);
    if (position || company) jobs.set(key, { position, company, months });
  }
  return [...jobs.values()].map(({ months, ...job }) => filled({ ...job, duration: inMonths(months) }));
}

function schoolsIn(education: unknown, registered: unknown) {
  const { school, degree, department, graduationYear } = fieldsOf(education);
  const own = filled({
    institution: text(school),
    degree: text(degree),
    field: text(department),
    year: text(graduationYear),
  });
  if (own.institution) return [own];
  return listOf(registered).map((record) =>
    filled({ institution: text(record.name), year: /\d{4}/.exec(text(record.completionDate))?.[0] }),
  );
}

/** Older accounts know only the level of English. */
function languagesIn({ languages }: AccountDocument, english: string) {
  if (!languages) return english ? [`İngilizce (${english})`] : [];
  return listOf(languages)
    .map(({ name, level }) => text(name) && (text(level) ? `${text(name)} (${text(level)})` : text(name)))
    .filter(Boolean);
}

/** What a shipping company looks for, and the career screen asks for. */
export const missingIn = (cv: Cv) =>
  [
    !cv.personalInfo?.summary && 'Hakkında yazısı',
    !cv.experience && 'Deniz tecrübesi',
    !cv.education && 'Eğitim bilgileri',
    !cv.skills?.languages && 'Yabancı dil seviyesi',
  ].filter((missing) => missing !== false);

/** Everything in the CV that needs no words of its own: the seafarer's data, field by field. Nothing is added to it. */
export function cvFacts(profile: Fields, account: AccountDocument): Cv {
  const record = fieldsOf(profile.gemiadamiData);
  const papers = fieldsOf(profile.uploadedDocuments);
  const competences = listOf(record.competences);
  const contracts = contractsIn(profile.experience);
  const atSea = listOf(profile.seaService).concat(contracts.filter(({ vesselName }) => text(vesselName)));
  return filled({
    personalInfo: filled({
      name: text(profile.name),
      summary: text(account.summary) || text(profile.bio),
      contact: filled({
        ...picked(profile, 'email', 'location'),
        phone: text(profile.phone) && formatTurkishPhoneNumber(text(profile.phone)),
      }),
    }),
    cvTitle: text(profile.rank) || text(profile.position),
    documents: filled({
      seamansBook: paperOf(papers.seamanBook),
      passport: paperOf(papers.passport),
      stcwCertValidity: validity(fieldsOf(papers.stcwCert).expiryDate),
      healthReport: validity(fieldsOf(papers.healthReport).expiryDate),
      usVisa: visaOf(record.usVisa, paperInWallet(account, 'visa_usa')),
      schengenVisa: visaOf(record.schengenVisa, paperInWallet(account, 'visa_schengen')),
    }),
    stcwCertifications: ownCertificates(account),
    approvedTrainingCertificates: listOf(record.trainingCertificates).map((certificate) =>
      picked(
        certificate,
        ...(['name', 'internationalName', 'number', 'stcwRule', 'dateOfIssue', 'dateOfExpiry'] as const),
      ),
    ),
    competencyDocuments: [
      ...competences.map(competencyOf),
      ...ownCompetences(account, competences.length > 0),
    ],
    seaService: atSea.map(serviceOf),
    experience: jobsOf(contracts),
    education: schoolsIn(profile.education, record.educationRecords),
    certifications: (Array.isArray(profile.certificates) ? profile.certificates.slice(0, MOST) : [])
      .map((certificate) =>
        typeof certificate === 'string'
          ? { name: text(certificate) }
          : picked(fieldsOf(certificate), 'name', 'issuer', 'expiry'),
      )
      .filter(({ name }) => name),
    skills: filled({
      technical: textsOf(profile.skills, MOST),
      languages: languagesIn(account, text(profile.english)),
    }),
  });
}

const PROFESSIONAL = ['seaman_book', 'coc', ...(Object.keys(STANDARDS) as DocumentTypeId[])] as const;

/** What the registry or the wallet would supply; a profile with none of it makes no CV that a company could use. */
export function lacksPapers(profile: Fields, account: AccountDocument): boolean {
  if (PROFESSIONAL.some((id) => paperInWallet(account, id))) return false;
  const { number } = fieldsOf(fieldsOf(profile.gemiadamiData).walletInfo);
  const has = (value: unknown) => Array.isArray(value) && value.length > 0;
  return !text(number) && !has(profile.certificates) && !has(profile.licenses);
}
