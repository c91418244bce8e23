import { doc, FieldValue, serverTimestamp, Timestamp, type Transaction } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import { transact } from '@/services/backend/transact';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { notificationsOf } from '@/services/notifications/notificationStore';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { codeOf } from '@/utils/errorFields';
import { fillWording } from '@/utils/notificationWordings';
import type { Application } from './application';
import type { Notice } from './seafarerNotices';

/** Who moves an application, and where it names the other side, which is told. */
const OTHER_SIDE = { seafarer: 'companyUid', company: 'candidateUid' } as const;
type Side = keyof typeof OTHER_SIDE;

type Change = DocumentChange<Application>;
/** What stands for `{…}` in the body of a notice. */
type Words = Readonly<Record<string, string>>;
type ReadWords = (transaction: Transaction, stored: Application) => Promise<Words>;

/** One row in a side's table of moves. */
export type Move = {
  /** Where the move begins. Asked of the stored application: the screen may be out of date. */
  from: (stored: Application) => boolean;
  change: Change | ((stored: Application) => Change);
  notice?: Notice;
  /** Writes of the same move to other documents; what they need is read first. */
  also?: (transaction: Transaction, stored: Application) => Promise<void> | void;
};

const changeOf = ({ change }: Move, stored: Application) =>
  typeof change === 'function' ? change(stored) : change;

/** The other side, or another window, was faster: the move can not be made any more. */
export class MovedOn extends Error {
  override name = 'MovedOn';
}

/** The access rules refuse to show what is not there: its seafarer has deleted the account. */
function tellOfGone(error: unknown): never {
  throw codeOf(error) === 'permission-denied' ? new MovedOn() : error;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
const isSame = (one: unknown, other: unknown): boolean =>
  one === other ||
  (isObject(one) &&
    isObject(other) &&
    Object.keys({ ...one, ...other }).every((key) => isSame(one[key], other[key])));

/** Whether the stored application shows a move as made. Times differ with every attempt and tell nothing. */
function showsMade(stored: Application, change: Change): boolean {
  const telling = Object.entries(change).filter(
    ([, value]) => value !== undefined && !(value instanceof FieldValue || value instanceof Timestamp),
  );
  return (
    telling.length > 0 && telling.every(([field, value]) => isSame(stored[field as keyof Application], value))
  );
}

/**
 * Makes a move with all that belongs to it, or nothing. A move that leads elsewhere from another status has several
 * rows; the first that fits counts. A transaction, because a plain write would answer on a stale screen, and would
 * wait for a lost connection and arrive after all. A second press, another tab, and a further attempt after a lost
 * answer find the move made and add nothing.
 */
export async function moveApplication(
  side: Side,
  id: string,
  rows: readonly Move[],
  readWords: ReadWords = async () => ({}),
): Promise<void> {
  const application = doc(db, 'applications', id);
  const attempt = async (transaction: Transaction) => {
    const found = await transaction.get(application).catch(tellOfGone);
    const stored = found.data() as Application | undefined;
    if (!stored) throw new MovedOn();
    if (rows.some((row) => showsMade(stored, changeOf(row, stored)))) return;
    const row = rows.find(({ from }) => from(stored));
    if (!row) throw new MovedOn();
    const { notice } = row;
    const words = notice && (await readWords(transaction, stored)); // nothing is read after the first write
    await row.also?.(transaction, stored);
    transaction.update(application, changeOf(row, stored));

    const userId = stored[OTHER_SIDE[side]];
    if (!words || !userId) return;
    // One of each kind for an application: a further one takes its place, and is new.
    const own = notice.type === 'document_view' ? doc(notificationsOf(userId)).id : `${notice.type}-${id}`;
    transaction.set(doc(notificationsOf(userId), own), {
      ...notice,
      userId,
      body: fillWording(notice.body, words),
      applicationId: id,
      createdAt: serverTimestamp(),
      read: false,
    } satisfies NewDocument<NotificationDocument>);
  };
  try {
    await transact(attempt, { maxAttempts: 2 });
  } catch (error) {
    throw error instanceof MovedOn ? error : await passOnLostConnection(error);
  }
}
