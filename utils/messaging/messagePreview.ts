type Previewed = { text: string; type?: string; documentData?: { name: string } };

/** What an inbox shows of a message. */
export type MessagePreview = (message: Previewed) => string;

/** In place of a message that was taken back; stored, and shown through `sistemMetni`. */
export const TAKEN_BACK = 'Bu mesaj silindi';

const LOCATION = '📍 Konum paylaşıldı';
const wordsFor =
  (words: Record<string, string>): MessagePreview =>
  ({ type = 'text', text }) =>
    words[type] ?? text;

/** Each room has its own words, as stored summaries hold them; they are shown through `sistemMetni`. */
export const MESSAGE_PREVIEWS = {
  full: wordsFor({ location: LOCATION, document: '📄 Belge gönderildi', audio: '🎵 Ses mesajı' }),
  seafarer: (message) =>
    message.type === 'document' && message.documentData
      ? `📄 ${message.documentData.name}`
      : wordsFor({ location: LOCATION })(message),
  company: wordsFor({
    location: LOCATION,
    document: '📄 Belge gönderildi',
    image: '📷 Fotoğraf gönderildi',
  }),
} satisfies Record<string, MessagePreview>;
