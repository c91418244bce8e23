import type { AnswerStep, ToolCall } from '@/services/assistants/chatStreamNode';
import type { StoredTime } from '@/utils/dates/readTime';

/** `users/{uid}/chat_sessions/{id}`: a conversation with the mentor. */
export type AiChatSession = {
  id: string;
  title: string;
  createdAt: StoredTime | null;
  lastUpdatedAt: StoredTime | null;
};

/** An uploaded file, as the mentor is told of it. */
export type SentFile = { storagePath: string; mimeType: string };
export type SentDocument = SentFile & { fileName: string };

/** `users/{uid}/chat_sessions/{session}/messages/{id}`. */
export type AiChatMessage = {
  id: string;
  text?: string;
  /** Older answers say "model". */
  sender: 'user' | 'ai' | 'model';
  /** Null until the server has the message. */
  createdAt: StoredTime | null;
  /** What went with a question, to be sent again with it. */
  images?: readonly SentFile[];
  files?: readonly SentDocument[];

  /** Of answers: true until the server, or whoever has stopped or given up, has ended them. */
  isStreaming?: boolean;
  isError?: boolean;
  isTimeout?: boolean;
  requestStartTimeMs?: number;
  durationMs?: number;
  /** Seconds with one decimal. */
  durationSec?: string;
  reasoningContent?: string | null;
  toolsHistory?: readonly ToolCall[];
  steps?: readonly AnswerStep[];
};
