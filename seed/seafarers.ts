/*
 * Defines the demo seafarers and turns each into the documents that the database would hold.
 * SEAFARERS is built once at load from two special people, a written list and the rows in
 * colleagues. seafarerDocuments then runs documentsOf over them and any others, which joins the
 * registration data, the registry's answer if there is one, uploaded papers and review items. A
 * person's position in that joined list feeds the phone number, the book number and the sign-up
 * date, so inserting someone in the middle shifts these for everybody after.
 */
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CvExtract } from '@/services/documents/accountFields';
import type { RegistryAnswer } from '@/utils/documents/gemiadami';
import { registryEntries } from '@/utils/documents/registryEntries';
import type { Rank } from '@/utils/ranks/ranks';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { emailOf } from './companies';
import { dateInDays, isoDaysAgo } from './dates';
import type { Document } from './document';
import { reviewItems, uploadedPapers } from './papers';
import { PORTRAITS } from './pictures/drawPortrait';
import { pictureAddress } from './pictures/pictureAddress';

/**
 * The compact source from which documentsOf derives the stored fields. Optional fields left out
 * have a meaning of their own: without papersEndIn there is no registry record and no
 * verification.
 */
export interface Seafarer {
  uid: string;
  firstName: string;
  lastName: string;
  position: Rank;
  city: string;
  /** Months at sea, newest contract first: [company, ship, ship type, months]. */
  service: [company: string, ship: string, type: string, months: number][];
  /** Days until the seaman's book and the other registry certificates end; none for an account without registry data. */
  papersEndIn?: number;
  /**
   * Left out counts as available; registration fills in true.
   */
  available?: boolean;
  bio?: string;
  /** What the backend has read in a stored CV. */
  cvExtract?: CvExtract;
}

/** Without registry data: the way through the activation starts here. */
export const NEW_SEAFARER: Seafarer = {
  uid: 'denizakinti',
  firstName: 'Deniz',
  lastName: 'Akıntı',
  position: '2. Kaptan (Chief Officer)',
  city: 'Sinop',
  service: [],
};

/**
 * documentsOf recognises this person by object identity and adds CV_MATERIAL, so pass this very
 * object and not a copy. The three contracts make 7 + 6 + 8 = 21 months, the figure that the
 * summary there states in words; change both together.
 */
export const COMPLETE_SEAFARER: Seafarer = {
  uid: 'adakiyi',
  firstName: 'Ada',
  lastName: 'Kıyı',
  position: '3. Kaptan (2nd Officer)',
  city: 'İzmir',
  service: [
    ['Köpüklü Dalga Denizcilik', 'M/V KÖPÜK', 'Bulk Carrier', 7],
    ['Köpüklü Dalga Denizcilik', 'M/V SERPİNTİ', 'Bulk Carrier', 6],
    ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 8],
  ],
  papersEndIn: 75,
  bio: 'Kuru yükte üç kontrat tamamladım. ECDIS ve yük planlamasında kendime güveniyorum.',
};

/**
 * The number after the city is papersEndIn: -12 gives a seaman's book that has already ended, and
 * undefined an account without registry data. person and colleagues can be called here, above
 * their declarations, because function declarations are hoisted.
 */
export const SEAFARERS: Seafarer[] = [
  NEW_SEAFARER,
  COMPLETE_SEAFARER,
  person('boracapa', 'Bora', 'Çapa', 'Kaptan (Master)', 'İstanbul', 900, [
    ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 9],
  ]),
  person('deryamercan', 'Derya', 'Mercan', 'Baş Mühendis (Chief Engineer)', 'Trabzon', 640, [
    ['Köpüklü Dalga Denizcilik', 'M/V KÖPÜK', 'Bulk Carrier', 8],
  ]),
  person('kaanfener', 'Kaan', 'Fener', '2. Mühendis (2nd Engineer)', 'Mersin', 210, [
    ['Çakıl Sahili Tanker', 'M/T ÇAKIL', 'Oil Tanker', 6],
  ]),
  person('egehalat', 'Ege', 'Halat', 'Güverte Lostromosu (Bosun)', 'Samsun', 48, [
    ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 10],
  ]),
  person('barispruva', 'Barış', 'Pruva', 'Usta Gemici (Able Seaman)', 'Rize', 380, [
    ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 7],
  ]),
  person('selinyelken', 'Selin', 'Yelken', '4. Kaptan (3rd Officer)', 'İzmir', 1100, []),
  person('tunaguverte', 'Tuna', 'Güverte', 'Gemici (Ordinary Seaman)', 'Zonguldak', 520, []),
  person('yagmuriskele', 'Yağmur', 'İskele', 'Elektrik Zabiti (ETO)', 'Kocaeli', 700, [
    ['Çakıl Sahili Tanker', 'M/T ÇAKIL', 'Oil Tanker', 5],
  ]),
  person('toprakmakara', 'Toprak', 'Makara', 'Yağcı (Oiler)', 'Ordu', -12, [
    ['Köpüklü Dalga Denizcilik', 'M/V KÖPÜK', 'Bulk Carrier', 9],
  ]),
  person('nehirsamandira', 'Nehir', 'Şamandıra', 'Aşçı (Cook)', 'Bartın', 260, [
    ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 6],
  ]),
  person('dorukpervane', 'Doruk', 'Pervane', '3. Mühendis (3rd Engineer)', 'Çanakkale', 820, [
    ['Çakıl Sahili Tanker', 'M/T ÇAKIL', 'Oil Tanker', 7],
  ]),
  person('gokceufuk', 'Gökçe', 'Ufuk', '2. Kaptan (Chief Officer)', 'Antalya', 450, [
    ['Köpüklü Dalga Denizcilik', 'M/V KÖPÜK', 'Bulk Carrier', 8],
  ]),
  person('alpdumen', 'Alp', 'Dümen', 'Makine Stajyeri (Engine Cadet)', 'İstanbul', undefined, []),
  person('lodoskumsal', 'Lodos', 'Kumsal', 'Güverte Stajyeri (Deck Cadet)', 'Muğla', undefined, []),
  person('meltemkoy', 'Meltem', 'Koy', 'Kamarot (Steward)', 'Balıkesir', 330, [
    ['İnce Kum Yolcu Gemileri', 'M/V İNCE KUM', 'Passenger Ship', 5],
  ]),
  ...colleagues(),
];

/** They fill the companies' lists of applicants. */
function colleagues(): Seafarer[] {
  // Append new rows at the end: the row number sets both the expiry and the months at sea below.
  const rows: [firstName: string, lastName: string, position: Rank, city: string][] = [
    ['Emre', 'Rüzgar', '2. Kaptan (Chief Officer)', 'İstanbul'],
    ['Zeynep', 'Kumru', '3. Kaptan (2nd Officer)', 'İzmir'],
    ['Burak', 'Seren', 'Kaptan (Master)', 'Trabzon'],
    ['Elif', 'Dalga', '4. Kaptan (3rd Officer)', 'Mersin'],
    ['Hakan', 'Omurga', 'Baş Mühendis (Chief Engineer)', 'İstanbul'],
    ['Onat', 'Şaft', '2. Mühendis (2nd Engineer)', 'Kocaeli'],
    ['Ceren', 'Valf', '3. Mühendis (3rd Engineer)', 'Samsun'],
    ['Umut', 'Piston', '4. Mühendis (4th Engineer)', 'Zonguldak'],
    ['Tolga', 'Kıyı', 'Yakınyol Kaptanı (Near Coastal Master)', 'Sinop'],
    ['Seda', 'İskandil', 'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)', 'Rize'],
    ['Murat', 'Karina', 'Yakınyol Başmühendisi (Near Coastal Chief Engineer)', 'Bartın'],
    ['Gizem', 'Tekne', 'Sınırlı Kaptan (Limited Master)', 'Çanakkale'],
    ['Serkan', 'Volta', 'Elektrik Zabiti (ETO)', 'Ankara'],
    ['Yiğit', 'Halat', 'Usta Gemici (Able Seaman)', 'Ordu'],
    ['Kerem', 'Roda', 'Usta Gemici (Able Seaman)', 'Giresun'],
    ['Arda', 'Kasara', 'Gemici (Ordinary Seaman)', 'Tekirdağ'],
    ['Sude', 'Martı', 'Gemici (Ordinary Seaman)', 'İzmir'],
    ['Cihan', 'Lostra', 'Güverte Lostromosu (Bosun)', 'Trabzon'],
    ['Levent', 'Kaynak', 'Fitter', 'Yalova'],
    ['Fatih', 'Kazan', 'Makine Lostromosu (Donkeyman)', 'Rize'],
    ['Berk', 'Somun', 'Usta Makine Tayfası (Able Seafarer Engine)', 'Hatay'],
    ['Naz', 'Defne', 'Aşçı (Cook)', 'Antalya'],
    ['Okan', 'Sofra', 'Kamarot (Steward)', 'Muğla'],
    ['İrem', 'Pruva', 'Güverte Stajyeri (Deck Cadet)', 'İstanbul'],
  ];
  // Expiry moves by 37 days a row, from 90 for the first to 941 for the last of the 24, and the
  // months cycle from 4 to 9. The uid is the folded full name without a space, so two people of
  // the same name would share one account, and a portrait appears only if the result equals a key
  // in PORTRAITS.
  return rows.map(([firstName, lastName, position, city], index) =>
    person(foldTurkish(firstName + lastName), firstName, lastName, position, city, 90 + index * 37, [
      ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo', 4 + (index % 6)],
    ]),
  );
}

/**
 * Leaves the papersEndIn key out when it is undefined. The test is against undefined, so 0,
 * meaning papers that end today, is kept.
 */
function person(
  uid: string,
  firstName: string,
  lastName: string,
  position: Rank,
  city: string,
  papersEndIn: number | undefined,
  service: Seafarer['service'],
): Seafarer {
  return {
    uid,
    firstName,
    lastName,
    position,
    city,
    service,
    ...(papersEndIn !== undefined && { papersEndIn }),
  };
}

export const nameOf = ({ firstName, lastName }: Pick<Seafarer, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;
/**
 * The name must match the one under which storeFiles saves the portrait. Others get undefined, so
 * no link points to a picture that was never drawn.
 */
export const photoOf = ({ uid }: Pick<Seafarer, 'uid'>) =>
  PORTRAITS.includes(uid) ? pictureAddress(`portrait-${uid}`) : undefined;

/** `others` have an account, but nothing else to show for it. */
export const seafarerDocuments = (others: readonly Seafarer[] = []): Document[] =>
  [...SEAFARERS, ...others].flatMap(documentsOf);

/**
 * The index must differ between people, because the phone and book numbers are made from it.
 * flatMap supplies it across SEAFARERS and the others together.
 */
export function documentsOf(seafarer: Seafarer, index: number): Document[] {
  const { uid, papersEndIn } = seafarer;
  // Compared with undefined rather than tested for truth, so that 0 days still yields a record.
  const record = papersEndIn === undefined ? undefined : registryRecord(seafarer, papersEndIn, index);
  const official = record && verifiedBy(record);
  // Later spreads win. The documents are merged by hand because a spread would replace the whole
  // map: registry entries come first, and an uploaded paper under the same key overrides them.
  // CV_MATERIAL comes last and so replaces the certificates set by registration.
  const fields = {
    ...registration(seafarer, index),
    ...official,
    documents: { ...official?.documents, ...uploadedPapers(uid) },
    ...(seafarer === COMPLETE_SEAFARER && CV_MATERIAL),
  };
  const written: Document[] = [[`users/${uid}`, fields], ...reviewItems(seafarer)];
  // The raw answer is also kept under its own path, holding the same record that went into the
  // account.
  return record ? [...written, [`registryAnswers/${uid}`, { record }]] : written;
}

/** Enough for a CV that one would send. */
const CV_MATERIAL: AccountDocument = {
  goal: '2. Kaptan (Chief Officer)',
  summary:
    'Dökme yük ve genel kargo gemilerinde üç kontrat tamamlamış, 21 ay deniz hizmeti olan vardiya zabitiyim. Seyir planlamasında, ECDIS kullanımında ve yük operasyonlarında kendime güvenirim; emniyeti vardiyanın merkezinde tutarım.',
  skills: ['ECDIS', 'Seyir planlaması', 'Yük planlaması', 'GMDSS', 'Radar / ARPA'],
  education: {
    school: 'Dokuz Eylül Üniversitesi',
    department: 'Deniz Ulaştırma İşletme Mühendisliği',
    graduationYear: '2023',
    degree: 'Lisans',
  },
  languages: [
    { name: 'İngilizce', level: 'B2' },
    { name: 'Rusça', level: 'A2' },
  ],
  englishLevel: 'B2',
  certificates: ['GMDSS Genel Telsiz Operatörü (GOC)', 'Gemi Güvenlik Zabiti (SSO)'],
};

/**
 * The part of an account that exists with or without registry data. Past contracts all take the
 * present rank, as service holds none, and an empty service gives undefined instead of an empty
 * list.
 */
function registration(seafarer: Seafarer, index: number): AccountDocument {
  const { uid, firstName, lastName, position, city, service, bio, cvExtract, available = true } = seafarer;
  // The new seafarer signed up today, the others 20 days ago plus 9 for each place in the list:
  // index 1 gives 29 days. This keeps sign-up before the verification, which verifiedBy puts 15
  // days back.
  const since = isoDaysAgo(uid === NEW_SEAFARER.uid ? 0 : 20 + index * 9);
  return {
    uid,
    email: emailOf(uid),
    role: 'candidate',
    createdAt: since,
    termsAcceptedAt: since,
    aydinlatmaSurumu: '2026-10-07',
    analyticsConsent: false,
    analyticsConsentAt: null,
    isAuthorizedRepresentative: null,
    isAuthorizedRepresentativeAt: null,
    providers: ['password'],
    name: nameOf(seafarer),
    firstName,
    lastName,
    phone: `+90500000${String(index).padStart(4, '0')}`,
    position,
    availableForWork: available,
    location: city,
    photoURL: photoOf(seafarer),
    bio,
    cvExtract,
    certificates: cvExtract?.sertifikalar,
    experience: service.length
      ? service.map(([company, vesselName, vesselType, months]) => ({
          company,
          position,
          duration: String(months),
          vesselName,
          vesselType,
        }))
      : undefined,
  };
}

/**
 * Derives the verified state from one record, so book number, certificates and stored answer
 * agree.
 */
const verifiedBy = (record: RegistryAnswer): AccountDocument => ({
  gemiadamiData: { ...record, source: 'cloud-function', verifiedAt: isoDaysAgo(15) },
  cuzdanNo: record.walletInfo.number,
  isVerified: true,
  activationSkipped: false,
  documents: registryEntries(undefined, record),
});

/**
 * The order counts: registryRecord numbers the certificates by place and lets each end 90 days
 * after the one before.
 */
const PAPERS = [
  ['stcw_survival', 'Denizde Kişisel Can Kurtarma Teknikleri', 'Personal Survival Techniques', 'VI/1-1'],
  ['stcw_fire', 'Yangın Önleme ve Yangınla Mücadele', 'Fire Prevention and Fire Fighting', 'VI/1-2'],
  ['first_aid', 'İlk Yardım', 'Elementary First Aid', 'VI/1-3'],
  [
    'stcw_pssr',
    'Kişisel Emniyet ve Sosyal Sorumluluk',
    'Personal Safety and Social Responsibilities',
    'VI/1-4',
  ],
] as const;

/** Behind the certificates of competency; the other ranks sail without one. */
const STCW_RULES: { [Of in Rank]?: string } = {
  'Kaptan (Master)': 'II/2',
  '2. Kaptan (Chief Officer)': 'II/2',
  '3. Kaptan (2nd Officer)': 'II/1',
  '4. Kaptan (3rd Officer)': 'II/1',
  'Baş Mühendis (Chief Engineer)': 'III/2',
  '2. Mühendis (2nd Engineer)': 'III/2',
  '3. Mühendis (3rd Engineer)': 'III/1',
  '4. Mühendis (4th Engineer)': 'III/1',
  'Elektrik Zabiti (ETO)': 'III/6',
  'Usta Gemici (Able Seaman)': 'II/5',
  'Gemici (Ordinary Seaman)': 'II/4',
  'Yağcı (Oiler)': 'III/4',
};

/**
 * Dates hang on papersEndIn, with issue 1825 days, five times 365, before expiry. For 75 the book
 * ends in 75 days and was issued 1750 days ago, while the four certificates end in 75, 165, 255
 * and 345. For -12 only the book and the first certificate have ended; the competence, 400 days
 * later than the book, still runs for 388.
 */
function registryRecord(
  { firstName, lastName, position, city }: Seafarer,
  papersEndIn: number,
  index: number,
): RegistryAnswer {
  // Cuts from the space before the bracket: 'Kaptan (Master)' becomes 'Kaptan', and 'Fitter' stays
  // whole.
  const rank = position.replace(/ \(.*/, '');
  // Undefined for ranks missing from the table; the spread below then leaves the key out.
  const stcwRule = STCW_RULES[position];
  // Names are raised by Turkish rules, so Elif becomes ELİF with a dotted capital; plain upper
  // case would lose the dot. The index makes the book number, S90000001 for index 1, and the
  // certificate numbers distinct for each person.
  return {
    personalInfo: {
      name: firstName.toLocaleUpperCase('tr'),
      surname: lastName.toLocaleUpperCase('tr'),
      nationality: 'T.C.',
      harborName: city,
      birthPlace: city,
    },
    walletInfo: {
      number: `S${String(90_000_000 + index)}`,
      statusId: 1,
      dateOfIssue: dateInDays(papersEndIn - 1825),
      dateOfExpiry: dateInDays(papersEndIn),
    },
    competences: [
      {
        ...(stcwRule && { stcwRule }),
        accessNo: `ORNEK-${index}`,
        dateOfCompetency: dateInDays(-700),
        validity: dateInDays(papersEndIn + 400),
        approvedBy: 'Örnek Liman Başkanlığı',
        definitions: [rank],
        operations: [],
      },
    ],
    trainingCertificates: PAPERS.map(([, name, internationalName, stcwRule], place) => ({
      name,
      internationalName,
      stcwRule,
      number: `ORNEK-${index}-${place + 1}`,
      dateOfIssue: dateInDays(papersEndIn + place * 90 - 1825),
      dateOfExpiry: dateInDays(papersEndIn + place * 90),
    })),
    educationRecords: [
      {
        name: 'Denizde Kişisel Can Kurtarma Teknikleri',
        internationalName: 'Personal Survival Techniques',
        completionDate: dateInDays(-2060),
      },
      {
        name: 'Yangınla Mücadele (İleri)',
        internationalName: 'Advanced Fire Fighting',
        completionDate: dateInDays(-1300),
      },
    ],
  };
}
