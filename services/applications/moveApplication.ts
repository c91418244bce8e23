import {
  collection,
  type DocumentData,
  doc,
  runTransaction,
  serverTimestamp,
  type Transaction,
} from 'firebase/firestore';
import { passOnLostConnection } from '@/services/account/passOnLostConnection';
import { db } from '@/services/backend/db';
import { getFirebaseErrorMessage } from '@/services/logging/getFirebaseErrorMessage';
import type { ApplicationStatus } from '@/utils/applications/applicationStatus';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import type { Application } from './application';
import { type HandshakeStep, handshakeStepOf } from './handshakeStep';

/** What the company is told, by the notification's type. */
const NOTICES = {
  candidate_accepted: [NOTIFICATION_TITLES.requestAccepted, NOTIFICATION_BODIES.requestAccepted],
  reschedule_requested: [NOTIFICATION_TITLES.newTimeProposed, NOTIFICATION_BODIES.newTimeProposed],
  interview_submitted: [NOTIFICATION_TITLES.interviewAnswered, NOTIFICATION_BODIES.interviewAnswered],
  offer_accepted: [NOTIFICATION_TITLES.offerAccepted, NOTIFICATION_BODIES.offerAccepted],
} as const;

type Notice = { type: keyof typeof NOTICES; kisi: string; tarih?: string };

export type Move = {
  /** The step that it answers: it counts only while the application still waits there. */
  at: HandshakeStep;
  change: DocumentData & { status: ApplicationStatus };
  notice?: Notice;
  /** Writes of the same move to other documents. */
  also?: (transaction: Transaction) => Promise<void> | void;
};

class MovedOn extends Error {
  override name = 'MovedOn';
  override message = 'Bu başvurunun durumu değişti. Güncel durumunu başvurularınızda görebilirsiniz.';
}

/** What the seafarer reads when a move has failed. */
export const moveErrorMessage = (error: unknown) =>
  error instanceof MovedOn ? error.message : getFirebaseErrorMessage(error);

const isMap = (value: unknown): value is DocumentData =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Whether a document already holds a change. Times differ with every attempt and do not count. */
export function holds(stored: unknown, change: unknown): boolean {
  if (isMap(change))
    return Object.entries(change).every(([field, value]) =>
      holds(isMap(stored) ? stored[field] : undefined, value),
    );
  return typeof change === 'object' || change === undefined || stored === change;
}

function tellCompany(
  transaction: Transaction,
  companyUid: string,
  applicationId: string,
  { type, ...parts }: Notice,
) {
  const [title, body] = NOTICES[type];
  transaction.set(doc(collection(db, 'users', companyUid, 'notifications')), {
    userId: companyUid,
    type,
    title,
    body: fillWording(body, parts),
    applicationId,
    createdAt: serverTimestamp(),
    read: false,
  });
}

/**
 * Makes a seafarer's move with all that belongs to it, or nothing. A transaction, because a plain write would
 * answer on a stale screen, and would wait for a lost connection and arrive after all. A second press, another
 * tab, and a further attempt after a lost answer find the move made and add nothing.
 */
export async function moveApplication(id: string, { at, change, notice, also }: Move): Promise<void> {
  const application = doc(db, 'applications', id);
  const attempt = async (transaction: Transaction) => {
    const stored = (await transaction.get(application)).data() as Application | undefined;
    if (holds(stored, change)) return;
    if (!stored || handshakeStepOf(stored) !== at) throw new MovedOn();
    await also?.(transaction);
    transaction.update(application, change);
    if (notice && stored.companyUid) tellCompany(transaction, stored.companyUid, id, notice);
  };
  try {
    await runTransaction(db, attempt, { maxAttempts: 2 });
  } catch (error) {
    throw error instanceof MovedOn ? error : await passOnLostConnection(error);
  }
}
