/** The seafarer registry's vocabulary: one module, so that interface and server build the same record. */

type Named =
  | string
  | {
      name?: string;
      /** What its holder may serve as, and under which limits. */
      capacity?: string;
      limitationsApplying?: string;
      /** Of an operation. */
      function?: string;
      level?: string;
      limitations?: string;
    };

export interface Competence {
  stcwRule?: string;
  /** Certificate number. */
  accessNo?: string;
  dateOfCompetency?: string;
  /** "DD.MM.YYYY" or "süresiz". */
  validity?: string;
  approvedBy?: string;
  operations: Named[];
  definitions: Named[];
}

export interface TrainingCertificate {
  name?: string;
  internationalName?: string;
  number?: string;
  dateOfIssue?: string;
  dateOfExpiry?: string;
  stcwRule?: string;
}

export interface EducationRecord {
  name?: string;
  internationalName?: string;
  authorizedCorporationCode?: string;
  completionDate?: string;
}

/** What the registry says about one seafarer. Never holds the identity number. */
export interface RegistryAnswer {
  personalInfo: Partial<Record<(typeof PERSONAL_FIELDS)[number], string>>;
  walletInfo: { number?: string; statusId?: string | number; dateOfIssue?: string; dateOfExpiry?: string };
  competences: Competence[];
  trainingCertificates: TrainingCertificate[];
  educationRecords: EducationRecord[];
}

/** The account field `gemiadamiData`. */
export interface GemiadamiData extends RegistryAnswer {
  source: 'cloud-function' | 'direct';
  /** ISO 8601, UTC. */
  verifiedAt: string;
  /** Only in records of earlier days. */
  rank?: string;
}

export const UAB_KAYIT_YOK_MESAJI =
  'Bu TC Kimlik No ve cüzdan numarasıyla Bakanlık kaydı bulunamadı. Cüzdan numarası S harfiyle başlar (ör. S 00123456). İki numarayı da kontrol edip tekrar deneyin.';

const PERSONAL_FIELDS = [
  'name',
  'surname',
  'nationality',
  'birthDate',
  'sex',
  'fatherName',
  'harborName',
  'birthPlace',
] as const;
const WALLET_FIELDS = ['number', 'statusId', 'dateOfIssue', 'dateOfExpiry'];
const COMPETENCE_FIELDS = ['stcwRule', 'accessNo', 'dateOfCompetency', 'validity', 'approvedBy'];
const CERTIFICATE_FIELDS = ['name', 'internationalName', 'number', 'dateOfIssue', 'dateOfExpiry', 'stcwRule'];
const EDUCATION_FIELDS = ['name', 'internationalName', 'authorizedCorporationCode', 'completionDate'];

const RULE_NAMES: Record<string, string> = {
  'II/1': 'Vardiya Zabiti',
  'II/2': 'Uzakyol Kaptanı / Kaptan / Birinci Zabit',
  'II/3': 'Sınırlı Vardiya Zabiti',
  'II/4': 'Seyir Vardiyası Tutma Belgesi',
  'II/5': 'Usta Gemici',
  'III/1': 'Vardiya Mühendisi',
  'III/2': 'Uzakyol Başmühendisi / Başmühendis / İkinci Mühendis',
  'III/3': 'Sınırlı Vardiya Mühendisi',
  'III/4': 'Makine Vardiyası Tutma Belgesi',
  'III/5': 'Usta Makine Tayfası',
  'III/6': 'Elektro-Teknik Zabiti (ETO)',
  'III/7': 'Elektro-Teknik Tayfası',
  'IV/2': 'GMDSS Telsiz Operatörü',
  'V/1-1': 'Tanker Temel Eğitimi',
  'V/1-2': 'Gaz Tankeri Temel Eğitimi',
  'VI/1': 'Temel Eğitim (Basic Safety)',
  'VI/2': 'Can Kurtarma Araçlarını Kullanma (PSCRB)',
  'VI/3': 'İleri Yangınla Mücadele',
  'VI/4': 'İlk Yardım ve Tıbbi Bakım',
  'VI/5': 'Gemi Güvenlik Zabiti (SSO)',
};
// "III/1" contains "II/1", so the longer key has to be tried first.
const RULES_BY_LENGTH = Object.keys(RULE_NAMES).sort((a, b) => b.length - a.length);

/** What is wrong with the two numbers of a query, or null. */
export function registryQueryError(identityNumber: string, walletNumber: string): string | null {
  if (!identityNumber || !walletNumber) return 'TCKN ve Cüzdan No gereklidir.';
  if (!/^\d{11}$/.test(identityNumber)) return 'TCKN 11 haneli bir sayı olmalıdır.';
  return null;
}

/** "s 123456" and "S OO123456" become "S00123456"; anything that is no wallet number is only cleaned. */
export function cuzdanNoDuzelt(walletNumber: string | number | null | undefined): string {
  const cleaned = String(walletNumber ?? '')
    .replace(/\s/g, '')
    .toUpperCase();
  const digits = /^S?([\dO]{1,8})$/.exec(cleaned)?.[1];
  return digits ? `S${digits.replaceAll('O', '0').padStart(8, '0')}` : cleaned;
}

/** Reads the registry's own answer; null when it is none. Throws when a list is not a list. */
export function readRegistryAnswer(answer: unknown): RegistryAnswer | null {
  const outer = asFields(answer);
  const person = asFields(outer.value ?? outer);
  if (!person.name && !person.wallet) return null;
  const wallet = asFields(person.wallet);
  return {
    personalInfo: pick({ ...person, birthDate: person.birthAt }, PERSONAL_FIELDS),
    walletInfo: pick(wallet, WALLET_FIELDS),
    ...readLists(wallet.competences, wallet.certificates, wallet.educations),
  };
}

/** Reads the server function's older, flat answer. Throws when a list is not a list. */
export function readFlatAnswer(answer: unknown, walletNumber: string): RegistryAnswer {
  const flat = asFields(answer);
  return {
    personalInfo: Object.fromEntries(PERSONAL_FIELDS.map((field) => [field, flat[field] ?? ''])),
    walletInfo: pick(
      {
        number: flat.walletNumber || walletNumber,
        statusId: flat.walletStatusId,
        dateOfIssue: flat.walletDateOfIssue ?? '',
        dateOfExpiry: flat.walletDateOfExpiry ?? '',
      },
      WALLET_FIELDS,
    ),
    ...readLists(flat.competences, flat.trainingCertificates, flat.educationRecords),
  };
}

/** Display name of a competence, with its STCW rule in parentheses. */
export function getCompetenceName(competence: Partial<Competence> | null | undefined): string {
  const rule = competence?.stcwRule;
  const name = (competence && officialName(competence)) || (rule && nameOfRule(rule));
  if (name && rule) return `${name} (${rule})`;
  return name || rule || 'Bilinmeyen Yetkinlik';
}

/** The first rank that the registry itself names. */
export function extractOfficialRank(
  competences: Partial<Competence>[] | null | undefined,
): string | undefined {
  for (const competence of competences ?? []) {
    const name = officialName(competence);
    if (name) return name;
  }
  return undefined;
}

function officialName({ definitions, operations }: Partial<Competence>): string | undefined {
  const names = [
    ...(definitions ?? []).map((item) => (typeof item === 'string' ? item : item?.capacity || item?.name)),
    ...(operations ?? []).map((item) => (typeof item === 'string' ? item : item?.function || item?.capacity)),
  ];
  return names.find(Boolean);
}

function nameOfRule(stcwRule: string): string | undefined {
  const rule = stcwRule.trim().toUpperCase();
  const key = RULE_NAMES[rule] ? rule : RULES_BY_LENGTH.find((candidate) => rule.includes(candidate));
  return key && RULE_NAMES[key];
}

function readLists(competences: unknown, certificates: unknown, educations: unknown) {
  return {
    competences: readList(competences).map((item) => ({
      ...pick(item, COMPETENCE_FIELDS),
      operations: readList(item.operations) as Named[],
      definitions: readList(item.definitions) as Named[],
    })),
    trainingCertificates: readList(certificates).map((item) => pick(item, CERTIFICATE_FIELDS)),
    educationRecords: readList(educations).map((item) => pick(item, EDUCATION_FIELDS)),
  };
}

type Fields = Record<string, unknown>;

const asFields = (value: unknown): Fields => (value && typeof value === 'object' ? (value as Fields) : {});

function readList(value: unknown): Fields[] {
  if (value === undefined || value === null) return [];
  if (!Array.isArray(value)) throw new TypeError('Liste bekleniyordu.');
  return value;
}

/** Leaves out what is missing: the database refuses fields without a value. */
const pick = (source: unknown, fields: readonly string[]): Record<string, string> => {
  const given = asFields(source);
  return Object.fromEntries(
    fields.filter((field) => given[field] !== undefined && given[field] !== null).map((f) => [f, given[f]]),
  ) as Record<string, string>;
};
