import { tx, txk } from '@/i18n/tx';
import type { ChatSide, MessageKind } from '@/services/messaging/chatMessage';

const WORDS: Partial<Record<MessageKind, string>> = {
  image: txk('📷 Fotoğraf'),
  audio: txk('🎵 Ses mesajı'),
  document: txk('📄 Belge'),
  location: txk('📍 Konum'),
};

/** A message in one line, where it is quoted. */
export function lineOf({ type = 'text', text }: { type?: MessageKind; text?: string }): string {
  const words = WORDS[type];
  return words ? tx(words) : (text ?? '');
}

export const authorOf = (
  { senderId, senderType }: { senderId?: string; senderType?: ChatSide },
  me: string,
) => tx(senderId === me ? 'Sen' : senderType === 'company' ? 'Şirket' : 'Aday');
