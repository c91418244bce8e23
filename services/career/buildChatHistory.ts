import { beginningOf } from '@/utils/text/beginningOf';
import type { AiChatMessage } from './aiChat';

export const HISTORY_LIMIT = 15;
export const USER_TEXT_CAP = 600;
export const AI_TEXT_CAP = 1500;

export type HistoryTurn = { sender: 'user' | 'ai'; text: string };

const cut = (text: string, length: number) =>
  text.length > length ? `${beginningOf(text, length)}...` : text;

function toolNote({ toolsHistory }: Partial<AiChatMessage>): string {
  if (!Array.isArray(toolsHistory) || toolsHistory.length === 0) return '';
  const sources = toolsHistory.reduce((sum, call) => sum + (call.sources?.length ?? 0), 0);
  const from = sources > 0 ? ` ve ${sources} web kaynağı` : '';
  return `\n[bu cevap ${toolsHistory.length} araç çağrısı${from} kullanılarak üretildi]`;
}

/** What the mentor is told of the conversation so far. */
export function buildChatHistory(
  messages: readonly Partial<AiChatMessage>[] | null | undefined,
  limit = HISTORY_LIMIT,
): HistoryTurn[] {
  if (!Array.isArray(messages)) return [];
  return messages.slice(-limit).map((message: Partial<AiChatMessage>) => {
    const text = typeof message.text === 'string' ? message.text : '';
    return message.sender === 'user'
      ? { sender: 'user', text: cut(text, USER_TEXT_CAP) }
      : { sender: 'ai', text: cut(text, AI_TEXT_CAP) + toolNote(message) };
  });
}
