import { doc, serverTimestamp, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import {
  type ApplicationStatus,
  CANDIDATE_STAMPS,
  type PipelineStageId,
  type StampId,
} from '@/utils/applications/applicationStatus';
import { isTakenUp } from '@/utils/applications/isTakenUp';
import { factsOf, isClosed, isContactVisible, isOver } from '@/utils/applications/statusFacts';
import type { Application } from './application';
import { isToBeSettled } from './interview';
import { type Move, moveApplication } from './moveApplication';
import { companysWords, filled, SEAFARER_NOTICES } from './seafarerNotices';

export const at =
  (...statuses: ApplicationStatus[]) =>
  ({ status }: Application) =>
    statuses.includes(status || 'pending');

/** What a company does with an application. */
export const COMPANY_MOVES = {
  /** Opens the contact details to both sides. Without a plan there is nothing to confirm. */
  confirmInterview: [
    {
      from: (stored) => at('candidate_accepted')(stored) && !isToBeSettled(stored),
      change: { status: 'interview_confirmed', companyConfirmedAt: serverTimestamp() },
      notice: SEAFARER_NOTICES.confirmed,
    },
    {
      from: (stored) => at('reschedule_requested')(stored) && !isToBeSettled(stored),
      change: ({ suggestedDate }) =>
        ({
          status: 'interview_confirmed',
          companyConfirmedAt: serverTimestamp(),
          agreedDate: suggestedDate,
          acceptedDate: suggestedDate,
        }) satisfies DocumentChange<Application>,
      notice: SEAFARER_NOTICES.confirmed,
    },
  ],
  rejectTimeProposal: [
    {
      from: at('reschedule_requested'),
      change: { status: 'rejected', rejectedAt: serverTimestamp() },
    },
  ],
  rejectOrCancelApplicant: [
    {
      from: ({ status }) => factsOf(status).isInterview === true,
      change: { status: 'company_cancelled', updatedAt: serverTimestamp() },
      notice: SEAFARER_NOTICES.cancelled,
    },
    {
      // Who never took up an invitation has not applied: there is nothing to tell.
      from: (stored) => !isOver(stored.status) && !isTakenUp(stored),
      change: { status: 'company_cancelled', updatedAt: serverTimestamp() },
    },
    {
      from: ({ status }) => !isOver(status),
      change: { status: 'rejected', updatedAt: serverTimestamp() },
      notice: SEAFARER_NOTICES.rejected,
    },
  ],
  /** With a ship and port left, the seafarer would be called on board again. */
  releaseFromCrew: [
    {
      from: at('joined'),
      change: { status: 'approved', candidateJoined: false, opShip: '', opPort: '' },
    },
  ],
} satisfies Record<string, readonly Move[]>;

/** Shows the seafarer how far the company is, or takes the stamp away, which needs no notice. */
export const stampMoves = (stamp: StampId | null): Move[] => [
  {
    from: () => true,
    change: {
      candidateVisibleStamp: stamp,
      candidateVisibleStampAt: stamp && serverTimestamp(),
      updatedAt: serverTimestamp(),
    },
    notice: stamp ? filled(SEAFARER_NOTICES.stamped, { stamp: CANDIDATE_STAMPS[stamp].label }) : undefined,
  },
];

/**
 * Enters a seafarer, to whom the company talks already, into its crew. An application that stands at "joined" does not
 * show the move as made: the record may be missing, or it is a colleague's, and then `enter` is refused.
 */
export const hireMove = (enter: NonNullable<Move['also']>): Move => ({
  from: ({ status, contactUnlocked }) => isContactVisible(status) || contactUnlocked === true,
  change: ({ status }) =>
    status === 'joined' || !isContactVisible(status)
      ? { updatedAt: serverTimestamp() }
      : { status: 'joined' },
  also: enter,
});

/** To another column of the company's board. The status stays, and the seafarer hears nothing. */
export const moveToStage = (pipelineStage: PipelineStageId): readonly Move[] => [
  {
    from: ({ status }) => !isClosed(status),
    change: { pipelineStage, updatedAt: serverTimestamp() },
  },
];

/** The name as it is stored: another one the backend refuses. */
async function wordsOf(transaction: Transaction, { companyUid, jobTitle }: Application) {
  const company = companyUid && (await transaction.get(doc(db, 'users', companyUid)));
  return companysWords(company ? company.get('companyName') : undefined, jobTitle);
}

/** Fails with `MovedOn` when no row fits any more: then the screen's list is out of date. */
export const moveAsCompany = ({ id }: Application, rows: readonly Move[]) =>
  moveApplication('company', id, rows, wordsOf);
