import type { Rank } from '@/utils/ranks/ranks';
import { foldTurkish } from '@/utils/text/foldTurkish';
import { dice } from './dice';
import { inventedName } from './fullCrew';
import { JOBS, type Job } from './jobs';
import type { Seafarer } from './seafarers';

/** Everybody who applied to the demo company alone, each to one post: its lists are as full as real ones. */
export interface Applicant {
  seafarer: Seafarer;
  job: Job;
}

/** To each of its posts, in their order. */
const CROWDS = [35, 9, 14, 6, 21, 3, 17, 4, 8, 6, 5, 11];
/** Nobody of the crews has one of these names. */
const FIRST_NAME = 300;

const CITIES = ['İstanbul', 'İzmir', 'Trabzon', 'Mersin', 'Samsun', 'Rize', 'Kocaeli', 'Sinop', 'Zonguldak'];
const PLACES: readonly (readonly [company: string, ship: string, type: string])[] = [
  ['Köpüklü Dalga Denizcilik', 'M/V KÖPÜK', 'Bulk Carrier'],
  ['Yosun Hattı Gemicilik', 'M/V YOSUN', 'General Cargo'],
  ['Çakıl Sahili Tanker', 'M/T ÇAKIL', 'Oil Tanker'],
  ['Köpüklü Dalga Denizcilik', 'M/V SERPİNTİ', 'Bulk Carrier'],
  ['Dip Akıntısı Hatları', 'M/V DİP AKINTISI', 'Container Ship'],
  ['Çakıl Sahili Tanker', 'M/T KUMTAŞI', 'Chemical Tanker'],
  ['Kum Saati Denizcilik', 'M/V KUM SAATİ', 'Ro-Ro'],
];
const MOST_CONTRACTS = 4;

const TRAININGS = ['GMDSS', 'ECDIS', 'SSO', 'Tanker Tanıtım', 'İleri Yangınla Mücadele', 'Hijyen'];

/** Two of three have handed in a CV. */
function cvOf({ uid, position, service }: Pick<Seafarer, 'uid' | 'position' | 'service'>) {
  const chance = dice(`${uid} cv`);
  if (chance.happens(0.34)) return;
  return {
    denizDeneyimi: service.map(([sirket, gemi, gemiTipi, sureAy]) => ({
      ...{ sirket, gemi, gemiTipi, sureAy, pozisyon: position },
    })),
    karaDeneyimi: [],
    egitim: chance.happens(0.5) ? [{ okul: 'Denizcilik Meslek Yüksekokulu' }] : [],
    sertifikalar: TRAININGS.slice(Math.floor(chance.upTo(TRAININGS.length - 1))),
  };
}

/** Each index is somebody else. */
export function inventedSeafarer(index: number, position: Rank): Seafarer {
  const [firstName, lastName] = inventedName(FIRST_NAME + index).split(' ') as [string, string];
  const uid = foldTurkish(firstName + lastName);
  const chance = dice(uid);
  const city = chance.oneOf(CITIES);
  const contracts = MOST_CONTRACTS - Math.floor(chance.upTo(MOST_CONTRACTS + 0.5));
  const service = Array.from({ length: contracts }, (_, place): Seafarer['service'][number] => [
    ...PLACES[(index + place) % PLACES.length]!,
    3 + Math.floor(chance.upTo(7)),
  ]);
  return {
    ...{ uid, firstName, lastName, position, city, service },
    cvExtract: cvOf({ uid, position, service }),
    papersEndIn: chance.happens(0.15) ? undefined : Math.floor(chance.upTo(1500)) - 40,
    available: chance.happens(0.75),
  };
}

const posts = JOBS.filter(({ ship }) => ship.companyUid === 'turkuazpusula');

export const APPLICANTS: Applicant[] = posts
  .flatMap((job, place) => Array.from({ length: CROWDS[place] ?? 0 }, () => job))
  .map((job, index) => ({ job, seafarer: inventedSeafarer(index, job.opening.position) }));
