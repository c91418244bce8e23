import type { LiveSource } from '@/services/liveData/useLive';
import type { AiChatSession } from './aiChat';
import type { DisplayChatMessage } from './displayMessage';
import type { MentorChat } from './MentorChat';

/** The open conversation with the mentor, live. */
export type MentorFeed = {
  /** Newest first. */
  sessions: readonly AiChatSession[];
  /** Null until the list has come, "new" for a conversation without a question. */
  sessionId: string | null;
  messages: readonly DisplayChatMessage[];
  /** A question is being sent, or its answer is on its way. */
  isGenerating: boolean;
  chat: MentorChat | null;
};

export const mentorSource: LiveSource<MentorFeed> = {
  start: () => ({ sessions: [], sessionId: null, messages: [], isGenerating: false, chat: null }),
  load: async () => (await import('./MentorChat')).watchMentor,
};
