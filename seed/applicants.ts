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
];

/** Each index is somebody else. */
export function inventedSeafarer(index: number, position: Rank): Seafarer {
  const [firstName, lastName] = inventedName(FIRST_NAME + index).split(' ') as [string, string];
  const uid = foldTurkish(firstName + lastName);
  const chance = dice(uid);
  return {
    ...{ uid, firstName, lastName, position },
    city: chance.oneOf(CITIES),
    service: PLACES.slice(Math.floor(chance.upTo(4.5))).map((place) => [
      ...place,
      3 + Math.floor(chance.upTo(7)),
    ]),
    papersEndIn: chance.happens(0.15) ? undefined : Math.floor(chance.upTo(1500)) - 40,
    available: chance.happens(0.75),
  };
}

const posts = JOBS.filter(({ ship }) => ship.companyUid === 'turkuazpusula');

export const APPLICANTS: Applicant[] = posts
  .flatMap((job, place) => Array.from({ length: CROWDS[place] ?? 0 }, () => job))
  .map((job, index) => ({ job, seafarer: inventedSeafarer(index, job.opening.position) }));
