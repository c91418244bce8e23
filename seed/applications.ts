import type { Timestamp } from 'firebase-admin/firestore';
import type { Application } from '@/services/applications/application';
import type { SavedJob } from '@/services/jobs/savedJob';
import type { NewDocument } from '@/services/storedDocument';
import { calculateMatchScore } from '@/utils/jobs/matchScore';
import { uyumluPozisyonlar } from '@/utils/ranks/rankLadder';
import { toPositionQueryKey } from '@/utils/ranks/toPositionQueryKey';
import { APPLICANTS, type Applicant } from './applicants';
import { fieldsByState, type State } from './applicationStates';
import { daysAgo } from './dates';
import { dice } from './dice';
import type { Document } from './document';
import { companyOf, JOBS, type Job } from './jobs';
import { uploadedPapers } from './papers';
import { COMPLETE_SEAFARER, NEW_SEAFARER, nameOf, SEAFARERS, type Seafarer } from './seafarers';
import { INVITED } from './talentPool';

export interface SentApplication {
  id: string;
  seafarer: Seafarer;
  job: Job;
  state: State;
  /** Days since it was sent. */
  days: number;
}

/** The demo seafarer meets every kind, but is bound by none: who accepts an interview can't apply any more. */
const OF_DEMO_SEAFARER: State[] = [
  ...(['requested', 'questioned', 'offered', 'called', 'confirmed', 'viewed', 'stamped', 'invited'] as const),
  ...(['rescheduled', 'answered', 'pending', 'refused', 'lapsed', 'cancelled', 'declined'] as const),
];

/** Who is in a crew list as having joined through Keldo. */
const JOINED = ['egehalat', 'hakanomurga', 'cihanlostra'];

/** As often as companies see them. */
const USUAL: State[] = [
  ...([
    'pending',
    'pending',
    'pending',
    'pending',
    'pending',
    'viewed',
    'viewed',
    'viewed',
    'stamped',
  ] as const),
  ...(['requested', 'rescheduled', 'questioned', 'answered', 'confirmed', 'offered', 'agreed'] as const),
  ...(['refused', 'refused', 'refused', 'declined', 'lapsed', 'cancelled', 'withdrawn'] as const),
];

const DEMO_COMPANY = 'turkuazpusula';

/** Posts that suit the seafarer: those of the own rank first, and of the demo company, so that its lists are full. */
function suitingJobs({ uid, position }: Seafarer): Job[] {
  const keys = uyumluPozisyonlar(position);
  const chance = dice(uid);
  const placeOf = ({ opening, ship }: Job) =>
    chance.upTo(1) - Number(ship.companyUid === DEMO_COMPANY) - 0.5 * Number(opening.position === position);
  return JOBS.filter(({ opening }) => keys.includes(toPositionQueryKey(opening.position)))
    .map((job) => ({ job, place: placeOf(job) }))
    .sort((a, b) => a.place - b.place)
    .map(({ job }) => job);
}

function statesOf({ uid }: Seafarer): State[] {
  if (uid === NEW_SEAFARER.uid) return [];
  if (uid === COMPLETE_SEAFARER.uid) return OF_DEMO_SEAFARER;
  const chance = dice(`${uid} states`);
  const states = Array.from({ length: 4 + Math.floor(chance.upTo(6)) }, () => chance.oneOf(USUAL));
  // One accepted interview at most, since it binds.
  return [JOINED.includes(uid) ? 'joined' : chance.happens(0.3) ? 'accepted' : 'pending', ...states];
}

/** An application that has come far was sent some days ago. */
const SETTLED = 6.5;
const isNew = (state: State) => state === 'pending' || state === 'stamped';

/** What the crowd adds to the usual states. */
const RARE: State[] = ['accepted', 'accepted', 'invited', 'called'];

export function applicationOf({ seafarer, job }: Applicant): SentApplication {
  const id = `${job.id}-${seafarer.uid}`;
  const chance = dice(id);
  const state = chance.oneOf([...USUAL, ...RARE]);
  const isTooEarly = !isNew(state) && job.age <= SETTLED;
  const earliest = isNew(state) || isTooEarly ? 0 : SETTLED;
  const days = earliest + (job.age - earliest) * chance.upTo(1);
  return { id, seafarer, job, state: isTooEarly ? 'pending' : state, days };
}

const ofSeafarers: SentApplication[] = SEAFARERS.flatMap((seafarer) => {
  const jobs = new Set(suitingJobs(seafarer));
  return statesOf(seafarer).flatMap((state) => {
    const earliest = isNew(state) ? 0 : SETTLED;
    const job = [...jobs].find(({ age }) => age > earliest);
    if (!job) return [];
    jobs.delete(job);
    const id = `${job.id}-${seafarer.uid}`;
    return [{ id, seafarer, job, state, days: earliest + (job.age - earliest) * dice(id).upTo(1) }];
  });
});

const invitations: SentApplication[] = INVITED.map(({ seafarer, job, state }) => ({
  ...{ id: `${job.id}-${seafarer.uid}`, seafarer, job, state },
  days: Math.min(1, job.age),
}));

const APPLICATIONS = [...ofSeafarers, ...APPLICANTS.map(applicationOf), ...invitations];

/** One in this state, sent by this seafarer or to this company. */
export const applicationIn = (state: State, uid: string) =>
  APPLICATIONS.find(
    ({ seafarer, job, ...sent }) => sent.state === state && [seafarer.uid, job.ship.companyUid].includes(uid),
  )!;

export const applicationsBetween = (seafarer: string, company: string) =>
  APPLICATIONS.filter((sent) => sent.seafarer.uid === seafarer && sent.job.ship.companyUid === company);

export function applicationsOf(
  jobId: string,
  applications: readonly SentApplication[] = APPLICATIONS,
): { count: number; latest?: Timestamp } {
  const days = applications.filter(({ job }) => job.id === jobId).map((sent) => sent.days);
  return days.length ? { count: days.length, latest: daysAgo(Math.min(...days)) } : { count: 0 };
}

const scoreOf = ({ seafarer: { uid, position }, job }: SentApplication) =>
  calculateMatchScore(job.opening, { position, documents: uploadedPapers(uid) });

export const applicationDocuments = (applications: readonly SentApplication[] = APPLICATIONS): Document[] =>
  applications.map((sent) => {
    const { id, seafarer, job, state, days } = sent;
    const standing: NewDocument<Application> = fieldsByState(job)[state];
    const fields: NewDocument<Application> = {
      jobId: job.id,
      jobTitle: job.title,
      ...companyOf(job),
      candidateUid: seafarer.uid,
      candidateName: nameOf(seafarer),
      appliedAt: daysAgo(days),
      matchScore: scoreOf(sent),
      jobStatus: job.isClosed ? 'closed' : undefined,
      ...standing,
      ...(standing.source && { candidatePosition: seafarer.position }),
    };
    return [`applications/${id}`, fields];
  });

/** What the demo seafarer has put aside. */
export const savedJobDocuments = (): Document[] =>
  suitingJobs(COMPLETE_SEAFARER)
    .filter(({ isClosed }) => !isClosed)
    .slice(-3)
    .map(({ id }, index) => [
      `users/${COMPLETE_SEAFARER.uid}/favorites/${id}`,
      { savedAt: daysAgo(index + 1) } satisfies NewDocument<SavedJob>,
    ]);
