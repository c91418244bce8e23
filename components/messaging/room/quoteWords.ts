import { tx, txk } from '@/i18n/tx';
import type { ChatSide, MessageKind } from '@/services/messaging/chatMessage';
import type { ChatThread } from '@/services/messaging/chatThread';
import { sistemMetni } from '@/utils/messaging/sistemMetni';
import type { OtherWords, RoomRules } from './roomRules';

const WORDS: Partial<Record<MessageKind, string>> = {
  image: txk('📷 Fotoğraf'),
  audio: txk('🎵 Ses mesajı'),
  document: txk('📄 Belge'),
  location: txk('📍 Konum'),
};
type Quoted = { type?: MessageKind; text?: string };

/** A message in one line. */
export function lineOf({ type = 'text', text }: Quoted): string {
  const words = WORDS[type];
  return words ? tx(words) : (text ?? '');
}

/** The same where it is quoted: beside an inbox a place is called what its sender called it. */
export const quotedLine = (message: Quoted, { look }: RoomRules) =>
  look === 'inbox' && message.type === 'location' ? sistemMetni(message.text) : lineOf(message);

type Author = { senderId?: string; senderType?: ChatSide };
/** `name`: whom the chat is with. */
type Names = { me: string; kind: ChatThread['kind']; name: string; words?: OtherWords };

export function authorOf({ senderId, senderType }: Author, { me, kind, name, words }: Names): string {
  if (senderId === me) return tx('Sen');
  if (!words) return tx(senderType === 'company' ? 'Şirket' : 'Aday');
  const word = words[kind];
  return word ? tx(word) : name;
}
