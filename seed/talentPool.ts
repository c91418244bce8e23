import type { Rank } from '@/utils/ranks/ranks';
import { type Applicant, inventedSeafarer } from './applicants';
import type { State } from './applicationStates';
import { JOBS } from './jobs';
import type { Seafarer } from './seafarers';

/** How many of each rank wait to be found; more than one page of the first. */
const CROWDS: readonly (readonly [Rank, number])[] = [
  ['2. Kaptan (Chief Officer)', 34],
  ['Kaptan (Master)', 9],
  ['Baş Mühendis (Chief Engineer)', 7],
  ['Usta Gemici (Able Seaman)', 14],
  ['Aşçı (Cook)', 6],
];
/** Nobody who has applied is one of these. */
const FIRST = 200;

/** Seafarers who have applied nowhere. */
export const TALENT_POOL: readonly Seafarer[] = CROWDS.flatMap(([rank, count]) =>
  Array.from({ length: count }, () => rank),
).map((rank, index) => inventedSeafarer(FIRST + index, rank));

const OUTCOMES: readonly State[] = [
  'invitationAccepted',
  'invited',
  'invitationSettled',
  'invitationDeclined',
  'invitationLapsed',
];

const post = JOBS.find(({ ship, isClosed }) => ship.companyUid === 'turkuazpusula' && !isClosed)!;

/** Whom the demo company has asked, and what came of it. */
export const INVITED: readonly (Applicant & { state: State })[] = OUTCOMES.map((state, index) => ({
  ...{ state, job: post, seafarer: TALENT_POOL[index * 2]! },
}));
