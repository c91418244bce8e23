import { serverTimestamp } from 'firebase/firestore';
import type { DocumentChange } from '@/services/storedDocument';
import {
  type ApplicationStatus,
  CANDIDATE_STAMPS,
  CLOSED_STATUSES,
  type PipelineStageId,
  type StampId,
} from '@/utils/applications/applicationStatus';
import type { Application } from './application';
import { isContactVisible } from './interview';
import { type Move, moveApplication } from './moveApplication';

export const at =
  (...statuses: ApplicationStatus[]) =>
  ({ status }: Application) =>
    statuses.includes(status || 'pending');

const isInInterview = at(
  'interview_requested',
  'candidate_accepted',
  'interview_confirmed',
  'async_interview',
  'interview_submitted',
  'reschedule_requested',
  'reschedule_accepted',
);
const isSettled = at('rejected', 'company_cancelled', 'rejected_by_candidate', 'approved');

const INTERVIEW_CONFIRMED: Move['notice'] = {
  type: 'interview_confirmed',
  title: 'Görüşme Onaylandı ✅',
  body: '{companyName} görüşmeyi onayladı. İletişim bilgileriniz paylaşıldı.',
};

/** What a company does with an application. The seafarer reads the notices as they stand here. */
export const COMPANY_MOVES = {
  /** Opens the contact details to both sides. */
  confirmInterview: [
    {
      from: at('candidate_accepted'),
      change: { status: 'interview_confirmed', companyConfirmedAt: serverTimestamp() },
      notice: INTERVIEW_CONFIRMED,
    },
    {
      from: at('reschedule_requested'),
      change: ({ suggestedDate }) =>
        ({
          status: 'interview_confirmed',
          companyConfirmedAt: serverTimestamp(),
          agreedDate: suggestedDate,
          acceptedDate: suggestedDate,
        }) satisfies DocumentChange<Application>,
      notice: INTERVIEW_CONFIRMED,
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
      from: isInInterview,
      change: { status: 'company_cancelled', updatedAt: serverTimestamp() },
      notice: {
        type: 'company_cancelled',
        title: 'Görüşme İptal Edildi',
        body: '{companyName} mülakat sürecini iptal etti.',
      },
    },
    {
      from: (stored) => !isSettled(stored),
      change: { status: 'rejected', updatedAt: serverTimestamp() },
      notice: {
        type: 'rejected',
        title: 'Başvuru Sonuçlandı',
        body: 'Başvurunuz {companyName} tarafından olumsuz değerlendirildi.',
      },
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
export const stampMoves = (stamp: StampId | null, jobTitle?: string): Move[] => [
  {
    from: () => true,
    change: {
      candidateVisibleStamp: stamp,
      candidateVisibleStampAt: stamp && serverTimestamp(),
      updatedAt: serverTimestamp(),
    },
    notice: stamp
      ? {
          type: 'application_stamp',
          title: 'Başvurunuzda gelişme var',
          body: `"${jobTitle || 'Başvurunuz'}" — ${CANDIDATE_STAMPS[stamp].label}.`,
        }
      : undefined,
  },
];

/**
 * Enters a seafarer, to whom the company talks already, into its crew. `isMember` says that the application stands there
 * and only the record is missing.
 */
export const hireMove = (enter: NonNullable<Move['also']>, isMember: boolean): Move => ({
  from: ({ status, contactUnlocked }) => isContactVisible(status) || contactUnlocked === true,
  change: ({ status }) =>
    (isMember && status === 'joined') || !isContactVisible(status)
      ? { updatedAt: serverTimestamp() }
      : { status: 'joined' },
  also: enter,
});

/** To another column of the company's board. The status stays, and the seafarer hears nothing. */
export const moveToStage = (pipelineStage: PipelineStageId): readonly Move[] => [
  {
    from: ({ status }) => !CLOSED_STATUSES.includes(status),
    change: { pipelineStage, updatedAt: serverTimestamp() },
  },
];

/**
 * `companyName` is that of the signed-in account: staff have none. Fails with `MovedOn` when no row fits any more: then
 * the screen's list is out of date.
 */
export const moveAsCompany = ({ id }: Application, rows: readonly Move[], companyName?: string) =>
  moveApplication('company', id, rows, { companyName: companyName || 'Şirket' });
