import { shouldUseLiveStream } from '@/services/assistants/answerRules';
import {
  type AnswerSource,
  type AnswerStep,
  readSteps,
  type ToolCall,
} from '@/services/assistants/chatStreamNode';
import type { AiChatMessage } from './aiChat';
import { type AnswerContent, readAnswer } from './answerCards';
import { separateThinking } from './separateThinking';

/** An answer as far as its progress has told. */
export type LiveAnswerEntry = {
  text: string;
  reasoning: string;
  steps: readonly AnswerStep[];
  isStreaming: boolean;
  /** "search", "subagent" or "data" while a tool runs. */
  toolType: string | null;
  toolName: string | null;
  toolsHistory: readonly ToolCall[];
  durationMs?: number;
  durationSec?: string;
};

/** A message as the conversation shows it. */
export type DisplayChatMessage = Omit<AiChatMessage, 'text' | 'reasoningContent'> &
  AnswerContent & {
    reasoningContent: string;
    isStreaming: boolean;
    liveToolType: string | null;
    liveToolName: string | null;
    /** Each address once. */
    sources: readonly AnswerSource[];
    steps: readonly AnswerStep[];
    usedTools: readonly { name: string; input: string }[];
  };

export const secondsText = (ms: number) => (ms / 1000).toFixed(1);

function sourcesOf(calls: readonly ToolCall[]): AnswerSource[] {
  const found = calls.flatMap(({ sources }) => sources ?? []).filter(({ url }) => url);
  return found.filter(({ url }, at) => found.findIndex((source) => source.url === url) === at);
}

/** Joins a stored message with its progress, and reads what its text holds. */
export function toDisplayMessage(stored: AiChatMessage, progress?: LiveAnswerEntry): DisplayChatMessage {
  const live = shouldUseLiveStream(stored) ? progress : undefined;
  const isStreaming = live?.isStreaming ?? stored.isStreaming ?? false;
  const calls = live?.toolsHistory.length ? live.toolsHistory : (stored.toolsHistory ?? []);
  const { text, reasoning } = separateThinking(
    live?.text ?? stored.text ?? '',
    live?.reasoning ?? stored.reasoningContent ?? '',
  );
  return {
    ...stored,
    ...(stored.sender === 'user' ? { text } : readAnswer(text.trim(), isStreaming)),
    reasoningContent: reasoning,
    isStreaming,
    liveToolType: live?.toolType ?? null,
    liveToolName: live?.toolName ?? null,
    sources: sourcesOf(calls),
    steps: live?.steps.length ? live.steps : readSteps(stored.steps),
    usedTools: calls.map(({ name, input }) => ({ name, input })),
    durationMs: live?.durationMs ?? stored.durationMs,
    durationSec:
      live?.durationSec ??
      stored.durationSec ??
      (stored.durationMs === undefined ? undefined : secondsText(stored.durationMs)),
  };
}
