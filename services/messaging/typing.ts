import { onDisconnect, onValue, ref, remove, serverTimestamp, set } from 'firebase/database';
import { rtdb } from '@/services/backend/rtdb';
import { serverNow } from '@/services/backend/serverTime';
import { quietly } from '@/utils/quietly';
import type { ChatKind } from './chatMessage';

const FRESH_FOR = 6_000;

const roomPath = (kind: ChatKind, chatId: string) => `typing/${kind}_${chatId}`;
export const typingPath = (kind: ChatKind, chatId: string, uid: string) => `${roomPath(kind, chatId)}/${uid}`;

/** Tells the others in a chat that somebody writes. Never fails. */
export function setTyping(kind: ChatKind, chatId: string, uid: string, isTyping: boolean): void {
  const own = ref(rtdb, typingPath(kind, chatId, uid));
  const whenGone = onDisconnect(own);
  if (isTyping) {
    whenGone.remove().catch(quietly);
    set(own, { isTyping: true, updatedAt: serverTimestamp() }).catch(quietly);
  } else {
    whenGone.cancel().catch(quietly);
    remove(own).catch(quietly);
  }
}

type Signal = { isTyping?: boolean; updatedAt?: number };

/** Whether anybody but `uid` writes, on every change. */
export const subscribeToTyping = (
  kind: ChatKind,
  chatId: string,
  uid: string,
  listener: (isTyping: boolean) => void,
) =>
  onValue(ref(rtdb, roomPath(kind, chatId)), (snapshot) => {
    const signals: Record<string, Signal> = snapshot.val() ?? {};
    const isFresh = ({ isTyping, updatedAt }: Signal) =>
      isTyping === true && (!updatedAt || serverNow() - updatedAt < FRESH_FOR);
    listener(Object.entries(signals).some(([who, signal]) => who !== uid && isFresh(signal)));
  });
