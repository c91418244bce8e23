import { deviceStore } from '@/services/deviceStore';
import { Listeners } from '@/utils/Listeners';
import { dropOldestChatCache } from './chatCache';
import type { ChatKind, NewMessage } from './chatMessage';
import type { ChatThread } from './chatThread';

/** A message that the backend does not have yet, with what its chat's summary will say. */
export type PendingChatMessage = {
  localId: string;
  /** The id that it will have, whichever page sends it; an older entry takes its `localId`. */
  messageId?: string;
  chatType: ChatKind;
  chatId: string;
  isSupport: boolean;
  /** Of the summary. */
  docId: string;
  message: NewMessage;
  /** Its keys may be paths such as "unread.{uid}"; times are filled in when it is written. */
  firestoreUpdate: Record<string, unknown>;
  firestoreCollection: ChatThread['collection'];
  createdAt: number;
};

const WAITING = 'keldo_pending_chat_queue';
/** On their way; a page that closes in between leaves them here. */
const TAKEN = 'keldo_sent_chat_queue';

const listeners = new Listeners();
// Another page of this device may have sent what this one shows as waiting.
globalThis.addEventListener?.('storage', ({ key }) => {
  if (key === WAITING || key === TAKEN) listeners.tell();
});

function read(key: string): PendingChatMessage[] {
  const stored = deviceStore.readValue(key);
  return Array.isArray(stored) ? stored : [];
}

/** An unsent message is worth more than what can be loaded again. */
function write(key: string, entries: readonly PendingChatMessage[]): void {
  while (!deviceStore.keep(key, JSON.stringify(entries)) && dropOldestChatCache());
  listeners.tell();
}

const without = (entries: readonly PendingChatMessage[], localId: string) =>
  entries.filter((entry) => entry.localId !== localId);

/** Tells of every change until the returned function is called. */
export const subscribePendingMessages = listeners.subscribe;

export const waitingMessages = () => read(WAITING);
/** Everything that is still to arrive, in the order in which it was written. */
export const pendingMessages = () => [...read(TAKEN), ...read(WAITING)];

export function enqueuePendingMessage(entry: PendingChatMessage): void {
  const waiting = read(WAITING);
  if (!waiting.some(({ localId }) => localId === entry.localId)) write(WAITING, [...waiting, entry]);
}

/** Tells whether it was still there: only who has taken an entry out may send it. */
export function dequeuePendingMessage(localId: string): boolean {
  const waiting = read(WAITING);
  const left = without(waiting, localId);
  if (left.length === waiting.length) return false;
  write(WAITING, left);
  return true;
}

/** Its writer does not want to send it any more. Tells whether nothing of it has left yet. */
export function takeBackPendingMessage(id: string): boolean {
  const isIt = ({ localId, messageId = localId }: PendingChatMessage) => messageId === id;
  const waiting = read(WAITING).find(isIt);
  if (waiting) return dequeuePendingMessage(waiting.localId);
  const taken = read(TAKEN).find(isIt);
  if (taken) write(TAKEN, without(read(TAKEN), taken.localId)); // or the next page would send it again
  return false;
}

/** Takes an entry out to send it; the device remembers it until `settle`. */
export function takePendingMessage(entry: PendingChatMessage): boolean {
  if (!read(WAITING).some(({ localId }) => localId === entry.localId)) return false;
  write(TAKEN, [...without(read(TAKEN), entry.localId), entry]);
  return dequeuePendingMessage(entry.localId);
}

/** Nobody sends them any more: the writer's account is gone. */
export function dropPendingMessagesOf(uid: string): void {
  for (const key of [WAITING, TAKEN])
    write(
      key,
      read(key).filter(({ message }) => message.senderId !== uid),
    );
}

/** It has arrived. */
export function settlePendingMessage(localId: string): void {
  dequeuePendingMessage(localId); // another page may have put it back in line
  write(TAKEN, without(read(TAKEN), localId));
}

/** Puts entries back in line: before the others those that an earlier page left, behind them those that failed. */
export function returnPendingMessages(ids: ReadonlySet<string> | 'all'): void {
  const taken = read(TAKEN);
  const returned = taken.filter(({ localId }) => ids === 'all' || ids.has(localId));
  if (returned.length === 0) return;
  const again = new Set(returned.map(({ localId }) => localId));
  const others = read(WAITING).filter(({ localId }) => !again.has(localId));
  write(WAITING, ids === 'all' ? [...returned, ...others] : [...others, ...returned]);
  write(
    TAKEN,
    taken.filter(({ localId }) => !again.has(localId)),
  );
}
