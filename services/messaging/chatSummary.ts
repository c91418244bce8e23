import { doc, onSnapshot, serverTimestamp, updateDoc } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { transact } from '@/services/backend/transact';
import type { DocumentChange } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { TAKEN_BACK } from '@/utils/messaging/messagePreview';
import { beginningOf } from '@/utils/text/beginningOf';
import type { ChatActor } from './chatActor';
import type { ChatSwitches } from './chatSwitches';
import { type ChatThread, otherIn } from './chatThread';
import type { ChatPerson, DirectChat } from './directChat';
import { cardOf, createDirectChat, isNamed } from './directChats';
import type { PendingChatMessage } from './pendingMessages';
import type { SupportChat } from './supportChat';

/** The document that sums a chat up: an application, a direct chat or a support chat. */
export type ChatSummary = Partial<Application> &
  Partial<DirectChat> &
  SupportChat & {
    /** Of older applications, in place of the job's title. */
    position?: string;
  };

const LONGEST = 500;
const PERSON = 'participantInfo.';

/** What a sent message changes; `updatedAt` stands for the time of the writing. What its sender has not read stays new. */
export function summaryAfter(
  { kind, chatId }: ChatThread,
  me: Omit<ChatActor, 'uploaderUid'>,
  preview: string,
  other?: ChatPerson,
): PendingChatMessage['firestoreUpdate'] {
  const { uid, side } = me;
  const lastMessage = beginningOf(preview, LONGEST);
  if (kind === 'support') return { lastMessage, unreadAdmin: true, updatedAt: null };
  if (kind === 'application')
    return { lastMessage, [side === 'candidate' ? 'unreadCompany' : 'unreadCandidate']: true };
  const people = other ? [me, other] : [me];
  return {
    ...{ lastMessage, lastSenderId: uid, updatedAt: null },
    [`unread.${otherIn(chatId, uid)}`]: true,
    ...Object.fromEntries(people.filter(isNamed).map((person) => [PERSON + person.uid, cardOf(person)])),
  };
}

type SummaryChange = Pick<PendingChatMessage, 'firestoreCollection' | 'docId' | 'firestoreUpdate'>;

async function write({ firestoreCollection, docId, firestoreUpdate }: SummaryChange): Promise<void> {
  const summary = doc(db, firestoreCollection, docId);
  const tell = (fields: PendingChatMessage['firestoreUpdate']) =>
    updateDoc(summary, {
      ...fields,
      lastMessageTime: serverTimestamp(),
      ...('updatedAt' in fields && { updatedAt: serverTimestamp() }),
    });
  if (firestoreCollection !== 'directChats') return tell(firestoreUpdate);
  const isCard = (field: string) => field.startsWith(PERSON);
  const ownCard = `${PERSON}${firestoreUpdate.lastSenderId}`;
  const pick = (isWanted: (field: string) => boolean) =>
    Object.fromEntries(Object.entries(firestoreUpdate).filter(([field]) => isWanted(field)));
  // Of the other side the chat may hold a better card than its writer knew.
  const change = pick((field) => !isCard(field) || field === ownCard);
  const cards = Object.values(pick(isCard)) as ChatPerson[];
  await tell(change)
    .catch(() => createDirectChat(docId, cards).then(() => tell(change))) // the first word to somebody
    .catch(async () => {
      // It has waited while its writer took another name, and the backend takes only the present one.
      await createDirectChat(docId, []);
      await tell(pick((field) => !isCard(field)));
    });
}

const turns = new Map<string, Promise<void>>();

/** Those of one chat one after the other, so that the newest has the last word. */
function inTurn(chatId: string, change: () => Promise<void>): Promise<void> {
  const before = turns.get(chatId) ?? Promise.resolve();
  const turn = before.catch(() => {}).then(change);
  turns.set(chatId, turn);
  return turn;
}

/** Tells both inboxes of a message that has arrived. */
export const writeSummary = (entry: SummaryChange) => inTurn(entry.docId, () => write(entry));

/** The newest message was taken back. Its time stays, or there would be a notice of it. */
export const emptySummary = (thread: ChatThread) =>
  inTurn(thread.chatId, () =>
    updateDoc(documentOf(thread), { lastMessage: TAKEN_BACK } satisfies DocumentChange<ChatSummary>),
  );

/** The field that says whether a party has something to read. */
function unreadField({ kind }: ChatThread, { uid, side }: Pick<ChatActor, 'uid' | 'side'>) {
  if (kind === 'support') return 'unreadUser';
  if (kind === 'direct') return `unread.${uid}` as const;
  return side === 'candidate' ? 'unreadCandidate' : 'unreadCompany';
}

export function isUnread(thread: ChatThread, me: Pick<ChatActor, 'uid' | 'side'>, summary: ChatSummary) {
  if (thread.kind === 'direct') return summary.unread?.[me.uid] === true;
  return summary[unreadField(thread, me) as 'unreadUser'] === true;
}

const documentOf = ({ collection, chatId }: ChatThread) => doc(db, collection, chatId);

/** Now or not at all: a mark that waited for a line would also hide what has come after the summary that was seen. */
export const markThreadRead = (
  thread: ChatThread,
  me: Pick<ChatActor, 'uid' | 'side'>,
  seen: ChatSummary,
): Promise<void> =>
  transact(async (transaction) => {
    const summary = documentOf(thread);
    const now = (await transaction.get(summary)).data() as ChatSummary | undefined;
    if (!now || !isUnread(thread, me, now)) return;
    if (readTime(now.lastMessageTime) !== readTime(seen.lastMessageTime)) return;
    transaction.update(summary, { [unreadField(thread, me)]: false } as DocumentChange<ChatSummary>);
  });

export const switchChat = (thread: ChatThread, field: keyof ChatSwitches, uid: string, isOn: boolean) =>
  updateDoc(documentOf(thread), { [`${field}.${uid}`]: isOn } as DocumentChange<ChatSummary>);

/** Null while there is none, or none for this reader. */
export const watchSummary = (thread: ChatThread, listener: (summary: ChatSummary | null) => void) =>
  onSnapshot(
    documentOf(thread),
    (summary) => {
      if (summary.exists()) listener({ ...summary.data(), id: summary.id });
      else if (!summary.metadata.fromCache) listener(null); // a device without a line knows of no absence
    },
    () => listener(null),
  );
