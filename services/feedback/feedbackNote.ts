import type { StoredTime } from '@/utils/dates/readTime';

/** `feedback/{owner}/notes/{id}`: a suggestion, or an answer of the support team. */
export type FeedbackNote = {
  id: string;
  text?: string;
  /** Key of the screen it is about. */
  page?: string;
  authorName?: string;
  /** Waits, is looked at, or solved. */
  status?: 'beklemede' | 'inceleniyor' | 'cozuldu';
  createdAt?: StoredTime | null;
};

type Author = { name?: string; email?: string | null };

/** Stored and compared as it stands, whatever the language. */
const NAMELESS = 'Kullanıcı';

export const authorNameOf = (author: Author | null) => author?.name || author?.email || NAMELESS;

/** The support team signs its answers with its own names. */
export const isAnswer = ({ authorName }: FeedbackNote, reader: Author | null) =>
  Boolean(authorName) && ![reader?.name, reader?.email, NAMELESS].includes(authorName);
