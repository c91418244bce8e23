import { doc, serverTimestamp, Timestamp } from 'firebase/firestore';
import type { AccountDocument } from '@/services/account/accountDocument';
import { db } from '@/services/backend/db';
import type { Application, CommitmentLock } from './application';
import { crewRecordOnJoining } from './crewRecordOnJoining';
import { parseHandshakeDateString } from './interview';
import { moveApplication } from './moveApplication';

/** The signed-in seafarer; without one a move changes the application alone. */
export type Seafarer = { uid: string; name?: string } | null;

const nameOf = (seafarer: Seafarer) => seafarer?.name || 'Aday';

/** Until when the seafarer applies nowhere else: the agreed time, else the first one proposed, if still to come. */
export function lockTimeOf(dates: readonly string[] = [], slot?: string, now = Date.now()): Date | undefined {
  return [slot, dates[0]]
    .map(parseHandshakeDateString)
    .find((time): time is Date => time !== null && time.getTime() > now);
}

export function acceptInterview(application: Application, seafarer: Seafarer, slot?: string) {
  const time = lockTimeOf(application.handshakeDetails?.dates, slot);
  const lockUntil = time && Timestamp.fromDate(time);
  return moveApplication(application.id, {
    at: 'request',
    change: {
      status: 'candidate_accepted',
      contactUnlocked: false,
      acceptedAt: serverTimestamp(),
      updatedAt: serverTimestamp(),
      applicationLocked: true,
      lockUntil,
      acceptedDate: slot,
    },
    notice: { type: 'candidate_accepted', kisi: 'Aday' },
    also: (transaction) => {
      if (!seafarer || !lockUntil) return;
      const activeApplicationLock: CommitmentLock = {
        applicationId: application.id,
        lockedUntil: lockUntil,
        companyName: application.companyName || 'Şirket',
      };
      transaction.update(doc(db, 'users', seafarer.uid), { activeApplicationLock });
    },
  });
}

export const rejectInterview = ({ id }: Application) =>
  moveApplication(id, {
    at: 'request',
    change: { status: 'rejected_by_candidate', contactUnlocked: false, rejectedAt: serverTimestamp() },
  });

/** `time` is free text. */
export const suggestNewTime = ({ id }: Application, seafarer: Seafarer, time: string) =>
  moveApplication(id, {
    at: 'request',
    change: { status: 'reschedule_requested', suggestedDate: time, suggestedAt: serverTimestamp() },
    notice: { type: 'reschedule_requested', kisi: nameOf(seafarer), tarih: time },
  });

export const acceptOffer = ({ id }: Application, seafarer: Seafarer) =>
  moveApplication(id, {
    at: 'offer',
    change: { status: 'IN_PROCESS', offerAcceptedAt: serverTimestamp() },
    notice: { type: 'offer_accepted', kisi: nameOf(seafarer) },
  });

export const rejectOffer = ({ id }: Application) =>
  moveApplication(id, {
    at: 'offer',
    change: { status: 'rejected_by_candidate', offerRejectedAt: serverTimestamp() },
  });

/** Also puts the seafarer on board in the own account and in the company's crew list. */
export const joinShip = (application: Application, seafarer: Seafarer, companyUid: string) =>
  moveApplication(application.id, {
    at: 'dutyCall',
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
      });
      // One record for each application, however often it is sent.
      transaction.set(doc(db, 'crew', id), {
        ...crewRecordOnJoining(application, stored, { userUid: seafarer.uid, companyUid }),
        createdAt: serverTimestamp(),
      });
    },
  });

export const rejectDutyCall = ({ id }: Application) =>
  moveApplication(id, {
    at: 'dutyCall',
    change: { status: 'rejected_by_candidate', rejectedAt: serverTimestamp(), candidateJoined: false },
  });

export const submitAnswers = (
  { id }: Application,
  seafarer: Seafarer,
  interviewAnswers: Record<string, string>,
) =>
  moveApplication(id, {
    at: 'questions',
    change: { status: 'interview_submitted', interviewAnswers, answeredAt: serverTimestamp() },
    notice: { type: 'interview_submitted', kisi: seafarer?.name || 'Bir aday' },
  });
