import { doc, onSnapshot, serverTimestamp, updateDoc } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { DocumentChange } from '@/services/storedDocument';
import { beginningOf } from '@/utils/text/beginningOf';
import type { ChatActor } from './chatActor';
import type { ChatSwitches } from './chatSwitches';
import { type ChatThread, otherIn } from './chatThread';
import { type ChatPerson, type DirectChat, isNamed } from './directChat';
import { cardOf, createDirectChat } from './directChats';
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

/** What a sent message changes; `updatedAt` stands for the time of the writing. */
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
    return { lastMessage, unreadCompany: side === 'candidate', unreadCandidate: side === 'company' };
  const people = other ? [me, other] : [me];
  return {
    ...{ lastMessage, lastSenderId: uid, updatedAt: null },
    ...{ [`unread.${otherIn(chatId, uid)}`]: true, [`unread.${uid}`]: false },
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
  const cards = Object.entries(firestoreUpdate).filter(([field]) => field.startsWith(PERSON));
  const open = () =>
    createDirectChat(
      docId,
      cards.map(([, card]) => card as ChatPerson),
    );
  await tell(firestoreUpdate)
    .catch(() => open().then(() => tell(firestoreUpdate))) // the first word to somebody
    .catch(async () => {
      // It has waited while its writer took another name, and the backend takes only the present one.
      await createDirectChat(docId, []);
      await tell(
        Object.fromEntries(Object.entries(firestoreUpdate).filter((field) => !cards.includes(field))),
      );
    });
}

const turns = new Map<string, Promise<void>>();

/** Tells both inboxes of a message that has arrived; those of one chat in turn, so that the newest has the last word. */
export function writeSummary(entry: SummaryChange): Promise<void> {
  const before = turns.get(entry.docId) ?? Promise.resolve();
  const turn = before.catch(() => {}).then(() => write(entry));
  turns.set(entry.docId, turn);
  return turn;
}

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

export const markThreadRead = (thread: ChatThread, me: Pick<ChatActor, 'uid' | 'side'>) =>
  updateDoc(documentOf(thread), { [unreadField(thread, me)]: false } as DocumentChange<ChatSummary>);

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
