import { COMPANIES } from './companies';
import { daysAgo, timeInDays } from './dates';
import type { Document } from './document';
import { SHIPS, type Ship } from './ships';

/** Raise it for a fuller market: every post differs in ship, rank, pay or age. */
const POSTS_PER_COMPANY = 5;

const OPENINGS: [position: string, dollars: number, months: number, wanted: string][] = [
  ['Kaptan (Master)', 9500, 4, 'Aynı tip gemide en az iki yıl kaptanlık, geçerli GMDSS ve ECDIS belgesi.'],
  [
    '2. Mühendis (2nd Engineer)',
    6200,
    5,
    'Benzer makinede bir kontrat, geçerli yeterlilik ve sağlık raporu.',
  ],
  ['Usta Gemici (Able Seaman)', 1900, 8, 'Vardiya tutma belgesi, dümen tecrübesi, temel STCW sertifikaları.'],
  ['3. Kaptan (2nd Officer)', 3900, 6, 'Seyir planlama tecrübesi, iyi derecede İngilizce.'],
  ['Aşçı (Cook)', 2100, 7, 'Gemi aşçısı belgesi, 20 kişilik mürettebata yemek çıkarabilme.'],
  [
    'Baş Mühendis (Chief Engineer)',
    9200,
    4,
    'Planlı bakım sistemine hâkimiyet, kuru havuz tecrübesi tercih sebebidir.',
  ],
  ['Yağcı (Oiler)', 1800, 8, 'Makine dairesinde en az bir kontrat, temel STCW sertifikaları.'],
  [
    '2. Kaptan (Chief Officer)',
    6500,
    5,
    'Yük operasyonlarını bağımsız yürütebilme, stabilite hesaplarına hâkimiyet.',
  ],
  ['Elektrik Zabiti (ETO)', 4800, 5, 'Otomasyon ve yüksek gerilim eğitimi.'],
  ['Güverte Lostromosu (Bosun)', 2400, 7, 'Ekip yönetimi ve güverte bakımında en az üç yıl tecrübe.'],
  ['4. Kaptan (3rd Officer)', 2900, 6, 'Yeni mezunlar başvurabilir; emniyet ekipmanı takibi bu görevdedir.'],
];

/** Ship type → where it sails and how the job market files it. */
const TRADES: Record<string, { category: string; region: string; area: string }> = {
  'Bulk Carrier': { category: 'bulk', region: 'uzakyol', area: 'Akdeniz – Güney Amerika' },
  'General Cargo': { category: 'general_cargo', region: 'yakinyol', area: 'Karadeniz, Akdeniz' },
  'Chemical Tanker': { category: 'tanker', region: 'uzakyol', area: 'Kuzey Avrupa – Akdeniz' },
  'Oil Tanker': { category: 'tanker', region: 'uzakyol', area: 'Dünya geneli' },
  'Container Ship': { category: 'container', region: 'yakinyol', area: 'Ege, Doğu Akdeniz' },
  'Tug Boat': { category: 'tugboat', region: 'kabotaj', area: 'İzmit Körfezi' },
  'Ro-Ro': { category: 'ro-ro', region: 'yakinyol', area: 'Mersin – Kıbrıs' },
  'Passenger Ship': { category: 'passenger_yacht', region: 'kabotaj', area: 'Mersin – Taşucu' },
};

export interface Job {
  id: string;
  companyUid: string;
  companyName: string;
  title: string;
  position: string;
  ship: Ship;
  salary: number;
  months: number;
  wanted: string;
  isEmergency: boolean;
  /** Days since the post appeared. */
  age: number;
}

export const JOBS: Job[] = COMPANIES.flatMap(({ uid, name }, company) => {
  const fleet = SHIPS.filter((ship) => ship.companyUid === uid);
  return Array.from({ length: POSTS_PER_COMPANY }, (_, index) => {
    const turn = company * 2 + index;
    const [position, dollars, months, wanted] = OPENINGS[turn % OPENINGS.length]!;
    const ship = fleet[index % fleet.length]!;
    const isEmergency = index === 0 && company % 2 === 1;
    return {
      id: `${uid}Job${index + 1}`,
      companyUid: uid,
      companyName: name,
      title: `${ship.name} gemisine ${position.replace(/ \(.*/, '')} aranıyor`,
      position,
      ship,
      // Later rounds through the openings pay a little more or less.
      salary: dollars + ((Math.floor(turn / OPENINGS.length) * 7 + company * 3) % 5) * 100,
      months,
      wanted,
      isEmergency,
      age: isEmergency ? 1 : (12 + index * 5 + company * 11) % 24,
    };
  });
});

export const jobDocuments = (
  applicationsOf: (jobId: string) => { count: number; latest?: unknown },
): Document[] =>
  JOBS.map((job) => {
    const { ship, position, salary, months, isEmergency, age } = job;
    const trade = TRADES[ship.type]!;
    const listingDays = isEmergency ? 7 : 30;
    const { count, latest } = applicationsOf(job.id);
    return [
      `jobs/${job.id}`,
      {
        title: job.title,
        position,
        voyageRegion: trade.region,
        vesselType: ship.type,
        vesselName: ship.name,
        vesselId: ship.id,
        vesselPhotoUrl: '',
        mainEngine: ship.engine,
        vesselAge: String(new Date().getFullYear() - Number(ship.built)),
        vesselDwt: ship.dwt,
        vesselFlag: ship.flag,
        salary: String(salary),
        currency: 'USD',
        duration: String(months),
        location: trade.area,
        description: `${ship.built} yapımı ${ship.name} için ${months} aylık kontrat. Sefer bölgesi: ${trade.area}. Katılış masrafları şirketimize aittir.`,
        requirements: job.wanted,
        status: 'active',
        isEmergency,
        emergencyDeparture: isEmergency ? 'Bu hafta' : '',
        listingDays,
        companyUid: job.companyUid,
        companyName: job.companyName,
        companyLogo: '',
        createdAt: daysAgo(age),
        applicants: [],
        salaryNum: salary,
        durationMonths: months,
        vesselTypeCategory: trade.category,
        positionNormalized: position.toLowerCase().replaceAll('\u0307', ''),
        expiresAt: timeInDays(listingDays - age),
        applicationCount: count,
        ...(latest !== undefined && { lastApplicationAt: latest }),
      },
    ];
  });
