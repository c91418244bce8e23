import { deviceStore } from '@/services/deviceStore';
import type { ReceivedMessage } from './chatMessage';

const BEGINNING = '@keldo_chat_cache_v1_';
const MOST = 100;

/** What a chat showed last, so that it opens at once and without a connection. */
export function getChatCache(chatId: string): ReceivedMessage[] {
  const stored = deviceStore.readValue(BEGINNING + chatId);
  return Array.isArray(stored) ? stored : [];
}

export const saveChatCache = (chatId: string, messages: readonly ReceivedMessage[]) =>
  void deviceStore.writeValue(BEGINNING + chatId, messages.slice(-MOST));

/** Makes room on a full device; false when there is nothing left to drop. */
export function dropOldestChatCache(): boolean {
  const lastTime = (key: string) => getChatCache(key.slice(BEGINNING.length)).at(-1)?.createdAt ?? 0;
  const [oldest] = deviceStore
    .keysOf(BEGINNING)
    .map((key) => ({ key, time: lastTime(key) }))
    .sort((a, b) => a.time - b.time);
  if (!oldest) return false;
  deviceStore.remove(oldest.key);
  return true;
}
