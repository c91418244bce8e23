/*
 * Invents job posts for ships and turns them into stored documents. jobsOn picks a ship's openings
 * and throws dice for area, urgency, age and title; the resulting Job is the common source for
 * jobDocuments, which adds pay, text and the counts of applications. JOBS is worked out once on
 * loading, while the large company runs the same functions over its own fleet. Dice are seeded
 * from the job's id, with separate seeds for pay and text, so a new throw in one part leaves the
 * others alone.
 */
import type { ActiveCompanies } from '@/services/jobs/activeCompanies';
import type { JobPost } from '@/services/jobs/jobPost';
import type { NewDocument } from '@/services/storedDocument';
import type { StoredTime } from '@/utils/dates/readTime';
import { DEFAULT_RATES } from '@/utils/jobs/exchangeRates';
import { payInDollars } from '@/utils/jobs/payInDollars';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { categorizeVesselType, getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import type { ParaBirimi } from '@/utils/text/formatSalary';
import { COMPANIES, LARGE_COMPANY } from './companies';
import { dateInDays, daysAgo, timeInDays } from './dates';
import { dice } from './dice';
import type { Document } from './document';
import { OPENINGS, type Opening } from './openings';
import { pictureAddress } from './pictures/pictureAddress';
import { SHIPS, type Ship } from './ships';
import { TRADES, type Trade } from './trades';

/** Small craft need fewer people. */
const POSTS = { ship: 7, boat: 4 };
/** Few posts with many applicants each; most are old enough to have some in every state. */
const DEMO_COMPANY = {
  uid: 'turkuazpusula',
  steps: [
    [0, 1, 3],
    [0, 1, 3],
    [0, 1, 3],
    [0, 1, 6],
  ],
  leastAge: 9,
};
/** Of the demo company: its list shows some of each kind. */
const CLOSED = ['turkuazpusulaShip3Job3', 'turkuazpusulaShip4Job2'];
/**
 * Ships shorter than this get four posts instead of seven.
 */
const BOAT_LENGTH = 60;

export interface Job {
  id: string;
  ship: Ship;
  opening: Opening;
  trade: Trade;
  area: string;
  title: string;
  /**
   * The trade's own contract length, where it has one, goes before the opening's.
   */
  months: number;
  isEmergency: boolean;
  listingDays: number;
  /** Days since the post appeared. */
  age: number;
  isClosed: boolean;
}

/**
 * The large company is not in COMPANIES, but its posts need a name as well.
 */
const companyNames = new Map([...COMPANIES, LARGE_COMPANY].map(({ uid, name }) => [uid, name]));
export const companyOf = ({ ship }: Job) => ({
  companyUid: ship.companyUid,
  companyName: companyNames.get(ship.companyUid)!,
});

/**
 * Cuts from the first bracket on: 'Kaptan (Master)' becomes 'Kaptan'.
 */
const turkishName = ({ position }: Opening) => position.replace(/ \(.*/, '');

const isYacht = ({ type }: Ship) => type.endsWith('Yacht');

/** Eight steps apart in the list: officers and crew mix, and no ship asks for one rank twice. */
function openingsOf(ship: Ship, index: number): Opening[] {
  const all = OPENINGS[isYacht(ship) ? 'yacht' : TRADES[ship.type]!.region];
  const count = Number(ship.length) < BOAT_LENGTH ? POSTS.boat : POSTS.ship;
  // The index is the ship's place in the list given to jobsOn. The demo company's ships must stand
  // at 0 to 3 there, as steps has four rows; any other place gives undefined, and Array.from
  // throws.
  const steps = ship.companyUid === DEMO_COMPANY.uid ? DEMO_COMPANY.steps[index]! : Array(count).keys();
  // Ship 2 at step 3 asks for entry 2 × 4 + 3 × 8 = 32, which is entry 2 in a list of 30. The
  // list's length matters: with 40 entries step 5 would land on the same rank as step 0.
  return Array.from(steps, (step) => all[(index * 4 + step * 8) % all.length]!);
}

export const jobsOn = (ship: Ship, index: number): Job[] =>
  openingsOf(ship, index).map((opening, place) => {
    const id = `${ship.id}Job${place + 1}`;
    // The throws below share one sequence, so their order counts: one added in the middle changes
    // what follows it for each job.
    const chance = dice(id);
    const trade = TRADES[ship.type]!;
    const area = chance.oneOf(trade.areas);
    const rank = turkishName(opening);
    // Nobody is missed so badly as an experienced hand.
    const isEmergency = opening.dollars > 1500 && chance.happens(0.08);
    // An emergency is not closed, even if CLOSED names it.
    const isClosed = !isEmergency && (chance.happens(0.07) || CLOSED.includes(id));
    // 30 stands twice and so comes up half of the time.
    const listingDays = isEmergency ? 7 : chance.oneOf([14, 30, 30, 40]);
    // An open post keeps at least two days before it expires: one listed for 14 days is at most 12
    // days old. The demo company's least age of 9 still fits into that.
    const freshest = isEmergency ? 2 : listingDays - 2;
    // The second post on each ship is left out, so that the list has something new as well.
    const hasOldPosts = ship.companyUid === DEMO_COMPANY.uid && !isEmergency && place !== 1;
    const leastAge = hasOldPosts ? DEMO_COMPANY.leastAge : 0;
    return {
      ...{ id, ship, opening, trade, area, isEmergency, isClosed, listingDays },
      months: trade.months ?? opening.months,
      title: chance.oneOf([
        `${rank}, ${area}`,
        `${rank} (${getFriendlyVesselType(ship.type)})`,
        `${ship.name} Gemisine ${rank} Aranıyor`,
        `${rank} aranıyor`,
      ]),
      // Twice by chance: there are more new posts than old ones.
      age: isClosed
        ? listingDays + chance.upTo(20)
        : Math.max(chance.upTo(1) * chance.upTo(freshest), leastAge),
    };
  });

/**
 * Calls jobsOn with the place in the whole list, not within one company.
 */
export const JOBS: Job[] = SHIPS.flatMap(jobsOn);

const INTRODUCTIONS = [
  (job: Job) =>
    `${job.ship.built} yapımı ${job.ship.name} gemimiz için ${job.months} aylık kontratla ${turkishName(job.opening)} arıyoruz.`,
  (job: Job) =>
    `${job.area} hattında çalışan ${job.ship.name} gemimizin ekibine ${turkishName(job.opening)} katılacak.`,
  (job: Job) =>
    `${job.ship.name} (${job.ship.dwt} DWT, ${job.ship.engine}) gemimizde mürettebat değişimi yapıyoruz; ${turkishName(job.opening)} kadromuz açık.`,
];
/**
 * The first three and the last three are drawn from separately, so no description promises the
 * same thing twice.
 */
const PROMISES = [
  'Katılış ve dönüş biletleri şirketimize aittir.',
  'Maaşlar her ayın ilk haftası ödenir.',
  'Gemide internet ücretsizdir.',
  'Kontrat sonunda izin ücreti ödenir.',
  'Aynı gemide devam etmek isteyenlere öncelik tanıyoruz.',
  'Görüşmeler çevrim içi yapılır, aynı hafta sonuçlanır.',
];

const { format } = new Intl.NumberFormat('tr-TR');
/** Companies type thousands with a point. */
export const asTyped = (amount: number) => format(amount);

function payOf({ id, opening, trade, isEmergency }: Job) {
  const chance = dice(`${id} pay`);
  const currency: ParaBirimi = trade.currency ?? 'USD';
  // Lira are rounded to 1,000, other currencies to 100 above 2,500 dollars and to 50 below.
  const step = currency === 'TRY' ? 1000 : opening.dollars > 2500 ? 100 : 50;
  // The chance factor runs from 0.94 to just under 1.08. The emergency bonus comes before
  // rounding: 2,030 becomes 2,233 and, in steps of 50, 2,250.
  const amount = opening.dollars * trade.pay * DEFAULT_RATES[currency] * (0.94 + chance.upTo(0.14));
  const rounded = Math.round((isEmergency ? amount * 1.1 : amount) / step) * step;
  // Some companies don't tell.
  return { currency, salary: chance.happens(0.06) ? '' : asTyped(rounded) };
}

/**
 * The caller supplies the counts, so that each set of jobs can be paired with its own
 * applications.
 */
export const jobDocuments = (
  applicationsOf: (jobId: string) => { count: number; latest?: StoredTime },
  jobs: readonly Job[] = JOBS,
): Document[] =>
  jobs.map((job) => {
    const { id, ship, opening, trade, isEmergency, listingDays, age } = job;
    const chance = dice(`${id} text`);
    const { companyUid, companyName } = companyOf(job);
    const pay = payOf(job);
    const { count, latest } = applicationsOf(id);
    const [first, second] = [chance.oneOf(PROMISES.slice(0, 3)), chance.oneOf(PROMISES.slice(3))];
    // expiresAt is what remains of the listing: 30 days at age 12 leave 18, while a closed job,
    // older than its listing, gets a moment in the past. An emergency departs 2 to 6 days from
    // now.
    return [
      `jobs/${id}`,
      {
        title: job.title,
        position: opening.position,
        voyageRegion: trade.region,
        vesselType: ship.type,
        vesselName: ship.name,
        vesselId: ship.id,
        vesselPhotoUrl: pictureAddress(`ship-${ship.id}`),
        mainEngine: ship.engine,
        vesselAge: String(new Date().getFullYear() - Number(ship.built)),
        vesselDwt: ship.dwt,
        vesselFlag: ship.flag,
        ...pay,
        duration: String(job.months),
        location: job.area,
        description: `${chance.oneOf(INTRODUCTIONS)(job)} ${first} ${second}`,
        requirements: opening.wanted,
        status: job.isClosed ? 'closed' : 'active',
        isEmergency,
        emergencyDeparture: isEmergency ? `${dateInDays(2 + Math.floor(chance.upTo(5)))}, 08:00` : '',
        listingDays,
        companyUid,
        companyName,
        companyLogo: pictureAddress(`logo-${companyUid}`),
        createdAt: daysAgo(age),
        applicants: [],
        salaryNum: payInDollars(pay),
        durationMonths: job.months,
        vesselTypeCategory: categorizeVesselType(ship.type),
        positionNormalized: toPositionQueryKey(opening.position),
        expiresAt: timeInDays(listingDays - age),
        applicationCount: count,
        lastApplicationAt: latest,
      } satisfies NewDocument<JobPost>,
    ];
  });

/** Kept by the backend from then on. */
export const activeCompanies = (): Document => [
  'metadata/active_companies',
  {
    companies: COMPANIES.filter(({ uid }) =>
      JOBS.some(({ ship, isClosed }) => ship.companyUid === uid && !isClosed),
    )
      .map(({ uid, name }) => ({ uid, name, logo: pictureAddress(`logo-${uid}`) }))
      .sort((a, b) => a.name.localeCompare(b.name, 'tr')),
  } satisfies ActiveCompanies,
];
