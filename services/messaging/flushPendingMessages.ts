import { auth } from '@/services/backend/auth';
import { isConnected } from '@/services/backend/connection';
import { quietly } from '@/utils/quietly';
import { writeSummary } from './chatSummary';
import { deleteWhatWaits } from './deleteForEveryone';
import { fetchMessage, sendMessage } from './messageStore';
import {
  type PendingChatMessage,
  returnPendingMessages,
  settlePendingMessage,
  takePendingMessage,
  waitingMessages,
} from './pendingMessages';

let isRunning = false;
let isFirst = true;
/** Milliseconds. */
const PAUSE = 5_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Under which id the signed-in account writes; none while nobody is signed in. */
async function actingId(): Promise<string | undefined> {
  await auth.authStateReady();
  const token = await auth.currentUser?.getIdTokenResult();
  return (token?.claims.companyUid as string | undefined) ?? auth.currentUser?.uid;
}

async function deliver({ chatType, chatId, message, messageId }: PendingChatMessage & { messageId: string }) {
  try {
    await sendMessage(chatType, chatId, message, messageId);
  } catch (error) {
    // Refused also when an earlier attempt has arrived and only its answer got lost.
    const stored = await fetchMessage(chatType, chatId, messageId).catch(() => null);
    if (stored?.senderId === message.senderId) return;
    const { replyTo } = message;
    if (!replyTo?.text) throw error;
    // What it quotes may have been taken back while it waited.
    await sendMessage(chatType, chatId, { ...message, replyTo: { ...replyTo, text: '' } }, messageId);
  }
}

const PATIENCE = 10_000;

/**
 * Two pages of this device that send at once would change the order. One that was put to sleep in the middle is not
 * waited for. `step` does not fail.
 */
async function inTurn(step: () => Promise<void>) {
  if (!navigator.locks) return step(); // as in `inOnePage`
  const signal = AbortSignal.timeout(PATIENCE);
  await navigator.locks.request('keldo_chat_queue', { signal }, step).catch(step);
}

/**
 * Sends what waits, one after the other, each once. It may be called at any time and never fails; what the backend
 * refuses waits for the next call.
 */
export async function flushPendingMessages(): Promise<void> {
  if (isRunning || !isConnected()) return;
  isRunning = true;
  const afterwards: Promise<unknown>[] = [];
  const failed = new Set<string>();
  try {
    const me = await actingId();
    if (!me) return;
    afterwards.push(deleteWhatWaits(me));
    if (isFirst) returnPendingMessages('all');
    isFirst = false;
    const nextOne = () =>
      waitingMessages().find(({ localId, message }) => message.senderId === me && !failed.has(localId));
    const sendNext = async () => {
      const next = nextOne();
      if (!next) return;
      const entry = { ...next, messageId: next.messageId ?? next.localId };
      if (!takePendingMessage(entry)) return;
      try {
        await deliver(entry);
      } catch {
        failed.add(entry.localId);
        return;
      }
      settlePendingMessage(entry.localId);
      afterwards.push(writeSummary(entry).catch(quietly));
    };
    while (nextOne()) await inTurn(sendNext);
  } catch (error) {
    // The sign-in could not be renewed, as right after a sleep, and nothing tells when it can be.
    quietly(error);
    clearTimeout(nextTry);
    nextTry = setTimeout(flushPendingMessages, PAUSE);
  } finally {
    returnPendingMessages(failed);
    isRunning = false;
  }
  await Promise.all(afterwards);
}
