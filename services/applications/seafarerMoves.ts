import { doc, serverTimestamp, Timestamp } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import type { CrewMember } from '@/services/crew/crewMember';
import { crewRecordOnJoining } from '@/services/crew/crewRecordOnJoining';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { type HandshakeStep, handshakeStepOf } from '@/utils/applications/handshakeStep';
import { dateInNotice, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { asName } from '@/utils/text/asName';
import type { CommitmentLock } from './accountFields';
import type { Application } from './application';
import { interviewPlanOf, parseHandshakeDateString } from './interview';
import { type Move, MovedOn, moveApplication } from './moveApplication';

/** The signed-in seafarer; without one a move changes the application alone. */
export type Seafarer = { uid: string; name?: string } | null;

/** What the company is told, by the notification's type. */
const NOTICES = {
  candidate_accepted: 'requestAccepted',
  reschedule_requested: 'newTimeProposed',
  interview_submitted: 'interviewAnswered',
  offer_accepted: 'offerAccepted',
} as const;
type Notice = { type: keyof typeof NOTICES; kisi: string; tarih?: string };

type Answer = Pick<Move, 'also' | 'change'> & {
  /** The company's step that it answers: it counts only while the application still waits there. */
  at: HandshakeStep;
  /** Whether the step still offers what is answered; it always does when missing. */
  offers?: (stored: Application) => boolean;
  notice?: Notice;
};

function answer(id: string, { at, offers = () => true, change, notice, also }: Answer) {
  const wording = notice && NOTICES[notice.type];
  const row: Move = {
    from: (stored) => handshakeStepOf(stored) === at && offers(stored),
    change,
    notice: wording && {
      type: notice.type,
      title: NOTIFICATION_TITLES[wording],
      body: NOTIFICATION_BODIES[wording],
    },
    also,
  };
  return moveApplication('seafarer', id, [row], async () => notice ?? {});
}

/** What the seafarer reads when a move has failed. */
export const moveErrorMessage = (error: unknown) =>
  error instanceof MovedOn
    ? 'Bu başvurunun durumu değişti. Güncel durumunu başvurularınızda görebilirsiniz.'
    : getFirebaseErrorMessage(error);

const nameOf = (seafarer: Seafarer, standIn = 'Aday') => asName(seafarer?.name) || standIn;

/** Until when the seafarer applies nowhere else: the agreed time, else the first one proposed, if still to come. */
export function lockTimeOf(dates: readonly string[] = [], slot?: string, now = Date.now()): Date | undefined {
  return [slot, dates[0]]
    .map(parseHandshakeDateString)
    .find((time): time is Date => time !== null && time.getTime() > now);
}

export function acceptInterview(application: Application, seafarer: Seafarer, slot?: string) {
  const datesOf = (stored: Application) => interviewPlanOf(stored)?.dates.filter((date) => date.trim()) ?? [];
  const lockOf = (stored: Application) => {
    const time = lockTimeOf(datesOf(stored), slot);
    return time && Timestamp.fromDate(time);
  };
  return answer(application.id, {
    at: 'request',
    // The company may have proposed others, or its first ones, since this screen was drawn.
    offers: (stored) => (slot === undefined ? datesOf(stored).length === 0 : datesOf(stored).includes(slot)),
    change: (stored) => ({
      status: 'candidate_accepted',
      contactUnlocked: false,
      acceptedAt: serverTimestamp(),
      updatedAt: serverTimestamp(),
      applicationLocked: true,
      lockUntil: lockOf(stored),
      acceptedDate: slot,
    }),
    notice: { type: 'candidate_accepted', kisi: nameOf(seafarer) },
    also: (transaction, stored) => {
      const lockUntil = lockOf(stored);
      if (!seafarer || !lockUntil) return;
      const activeApplicationLock: CommitmentLock = {
        applicationId: application.id,
        lockedUntil: lockUntil,
        companyName: asName(application.companyName) || 'Şirket',
      };
      transaction.update(doc(db, 'users', seafarer.uid), {
        activeApplicationLock,
      } satisfies DocumentChange<AccountDocument>);
    },
  });
}

export const rejectInterview = ({ id }: Application) =>
  answer(id, {
    at: 'request',
    change: { status: 'rejected_by_candidate', contactUnlocked: false, rejectedAt: serverTimestamp() },
  });

/** `time` is free text. */
export const suggestNewTime = ({ id }: Application, seafarer: Seafarer, time: string) =>
  answer(id, {
    at: 'request',
    change: { status: 'reschedule_requested', suggestedDate: time, suggestedAt: serverTimestamp() },
    notice: { type: 'reschedule_requested', kisi: nameOf(seafarer), tarih: dateInNotice(time) },
  });

export const acceptOffer = ({ id }: Application, seafarer: Seafarer) =>
  answer(id, {
    at: 'offer',
    change: { status: 'IN_PROCESS', offerAcceptedAt: serverTimestamp() },
    notice: { type: 'offer_accepted', kisi: nameOf(seafarer) },
  });

export const rejectOffer = ({ id }: Application) =>
  answer(id, {
    at: 'offer',
    change: { status: 'rejected_by_candidate', offerRejectedAt: serverTimestamp() },
  });

/** Also puts the seafarer on board in the own account and in the company's crew list. */
export const joinShip = (application: Application, seafarer: Seafarer, companyUid: string) =>
  answer(application.id, {
    at: 'dutyCall',
    // The ship may have another name since this screen was drawn, or the company another ship in mind.
    offers: (stored) => stored.opShip === application.opShip,
    change: { status: 'joined', candidateJoined: true, joinedAt: serverTimestamp() },
    also: async (transaction) => {
      if (!seafarer) return;
      const { id, opShip = '', jobId = '' } = application;
      const account = doc(db, 'users', seafarer.uid);
      const stored: AccountDocument = (await transaction.get(account)).data() ?? {};
      transaction.update(account, {
        activeStatus: 'sea',
        activeVessel: opShip,
        activeJobId: jobId,
        activeCompanyUid: application.companyUid ?? '',
        activeFrom: serverTimestamp(),
      } satisfies DocumentChange<AccountDocument>);
      // One record for each application, however often it is sent.
      transaction.set(doc(db, 'crew', id), {
        ...crewRecordOnJoining(application, stored, { userUid: seafarer.uid, companyUid }),
        createdAt: serverTimestamp(),
      } satisfies NewDocument<CrewMember>);
    },
  });

export const rejectDutyCall = ({ id }: Application) =>
  answer(id, {
    at: 'dutyCall',
    change: { status: 'rejected_by_candidate', rejectedAt: serverTimestamp(), candidateJoined: false },
  });

export const submitAnswers = (
  { id }: Application,
  seafarer: Seafarer,
  interviewAnswers: Record<string, string>,
) =>
  answer(id, {
    at: 'questions',
    change: { status: 'interview_submitted', interviewAnswers, answeredAt: serverTimestamp() },
    notice: { type: 'interview_submitted', kisi: nameOf(seafarer, 'Bir aday') },
  });
