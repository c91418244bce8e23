import { formatDay } from '@/utils/dates/crewDates';

/**
 * Plays the seafarer registry with invented persons, so that the whole way through the activation can be
 * tried. No identity number here is one that a real person could have.
 */
export function testRegistry(identityNumber: string, walletNumber: string): object | undefined {
  const person = PERSONS[identityNumber];
  return person?.wallet.number === walletNumber ? person : undefined;
}

const inYears = (years: number) => {
  const date = new Date();
  date.setFullYear(date.getFullYear() + years);
  return formatDay(date);
};

const certificate = (
  name: string,
  internationalName: string,
  stcwRule: string,
  number: string,
  years: number,
) => ({
  name,
  internationalName,
  number,
  stcwRule,
  dateOfIssue: inYears(years - 5),
  dateOfExpiry: inYears(years),
});

const competence = {
  stcwRule: 'II/2',
  accessNo: 'TEST-2201',
  dateOfCompetency: inYears(-3),
  validity: inYears(2),
  approvedBy: 'Test Liman Başkanlığı',
  definitions: [{ capacity: 'Uzakyol Birinci Zabiti' }],
  operations: [{ function: 'Seyir', capacity: 'Uzakyol Birinci Zabiti' }],
};

const wallet = (number: string) => ({
  number,
  statusId: 1,
  dateOfIssue: inYears(-2),
  dateOfExpiry: inYears(3),
  competences: [competence],
  certificates: [
    certificate(
      'Denizde Kişisel Can Kurtarma Teknikleri',
      'Personal Survival Techniques',
      'VI/1-1',
      'TEST-1',
      2,
    ),
    certificate(
      'Yangın Önleme ve Yangınla Mücadele',
      'Fire Prevention and Fire Fighting',
      'VI/1-2',
      'TEST-2',
      2,
    ),
    certificate('İlk Yardım', 'Elementary First Aid', 'VI/1-3', 'TEST-3', 1),
    certificate(
      'Can Kurtarma Araçlarını Kullanma Yeterliği',
      'Survival Craft and Rescue Boats',
      'VI/2-1',
      'TEST-4',
      1,
    ),
  ],
  educations: [
    {
      name: 'Deniz Ulaştırma İşletme Mühendisliği',
      internationalName: 'Maritime Transportation and Management Engineering',
      authorizedCorporationCode: 'TEST',
      completionDate: inYears(-8),
    },
  ],
});

const person = (number: string) => ({
  name: 'DENİZ',
  surname: 'AKINTI',
  nationality: 'T.C.',
  birthAt: '14.03.1992',
  sex: 'Kadın',
  fatherName: 'RÜZGAR',
  harborName: 'İstanbul',
  birthPlace: 'Sinop',
  wallet: wallet(number),
});

const PERSONS: Record<string, ReturnType<typeof person>> = {
  // Fits the demo account of Deniz Akıntı.
  '10000000001': person('S00000001'),
  // Another person's name.
  '10000000002': { ...person('S00000002'), name: 'POYRAZ', surname: 'KUMSAL', sex: 'Erkek' },
  // An engineer's rank.
  '10000000003': {
    ...person('S00000003'),
    wallet: {
      ...wallet('S00000003'),
      competences: [
        {
          ...competence,
          stcwRule: 'III/2',
          definitions: [{ capacity: 'Uzakyol İkinci Makinisti' }],
          operations: [{ function: 'Gemi Makineleri', capacity: 'Uzakyol İkinci Makinisti' }],
        },
      ],
    },
  },
  // No education records.
  '10000000004': { ...person('S00000004'), wallet: { ...wallet('S00000004'), educations: [] } },
  // A competence that names nothing but its rule.
  '10000000005': {
    ...person('S00000005'),
    wallet: {
      ...wallet('S00000005'),
      competences: [{ ...competence, definitions: [], operations: [] }],
    },
  },
};
