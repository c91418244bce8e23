import type { Rank } from '@/utils/ranks/ranks';
import { type Applicant, inventedSeafarer } from './applicants';
import type { State } from './applicationStates';
import { dice } from './dice';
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

const TRAININGS = ['GMDSS', 'ECDIS', 'SSO', 'Tanker Tanıtım', 'İleri Yangınla Mücadele', 'Hijyen'];

/** Two of three have handed in a CV. */
function withCv(seafarer: Seafarer): Seafarer {
  const chance = dice(`${seafarer.uid} cv`);
  if (chance.happens(0.34)) return seafarer;
  const ships = seafarer.service.map(([sirket, gemi, gemiTipi, sureAy]) => ({
    ...{ sirket, gemi, gemiTipi, sureAy, pozisyon: seafarer.position },
  }));
  return {
    ...seafarer,
    cvExtract: {
      denizDeneyimi: ships,
      karaDeneyimi: [],
      egitim: chance.happens(0.5) ? [{ okul: 'Denizcilik Meslek Yüksekokulu' }] : [],
      sertifikalar: TRAININGS.slice(Math.floor(chance.upTo(TRAININGS.length - 1))),
    },
  };
}

/** Seafarers who have applied nowhere. */
export const TALENT_POOL: readonly Seafarer[] = CROWDS.flatMap(([rank, count]) =>
  Array.from({ length: count }, () => rank),
).map((rank, index) => withCv(inventedSeafarer(FIRST + index, rank)));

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
