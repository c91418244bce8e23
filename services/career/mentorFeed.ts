import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { AiChatSession } from './aiChat';
import type { MentorChat } from './MentorChat';

/** What the career screen knows of its conversations. The open one's messages change far more often: `MentorChat` has them. */
export type MentorFeed = {
  /** Null until the list has come, "new" for a conversation without a question. */
  sessionId: string | null;
  /** Nothing has been said in the open one; false while that is not known. */
  isEmpty: boolean;
  /** A question is being sent, or its answer is on its way. */
  isGenerating: boolean;
  chat: MentorChat | null;
};

export const mentorSource: LiveSource<MentorFeed> = {
  start: () => ({ sessionId: null, isEmpty: true, isGenerating: false, chat: null }),
  load: async () => (await import('./MentorChat')).watchMentor,
};

/** The conversations themselves, newest first. */
export const mentorSessionsSource = listSource<AiChatSession>(
  async () => (await import('@/services/assistants/chatSessions')).watchSessions,
);
