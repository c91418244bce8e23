/*
 * Stacks an assistant's steps on one rail, with the answer as the last row if there is one. Steps
 * without words and tools are dropped first; if none remains, nothing is drawn, not even the
 * answer.
 */
import { memo } from 'react';
import type { AnswerStep } from '@/services/assistants/chatStreamNode';
import { StreamingMarkdown } from '../markdown/StreamingMarkdown';
import { AgentStepRow } from './AgentStepRow';
import { TimelineRow } from './TimelineRow';

type AgentTimelineProps = {
  steps: readonly AnswerStep[];
  isStreaming?: boolean;
  /** The answer itself, as the last row. */
  trailingText?: string;
};

/** How an assistant came to its answer. */
export const AgentTimeline = memo(({ steps, isStreaming = false, trailingText = '' }: AgentTimelineProps) => {
  const shown = steps.filter(({ text, tools }) => text || tools.length > 0);
  const answer = trailingText.trim();
  if (shown.length === 0) return null;
  return (
    <div data-testid="agent-timeline">
      {shown.map((step, index) => {
        // Three steps without an answer make index 2 the last, and it spins while streaming. Once
        // answer text arrives no step is last, so the rail runs on to the answer.
        const isNewest = index === shown.length - 1 && !answer;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: steps are only added
          <AgentStepRow key={index} step={step} isLast={isNewest} isActive={isNewest && isStreaming} />
        );
      })}
      {answer && (
        <TimelineRow marker="none" isLast>
          <StreamingMarkdown text={answer} isStreaming={isStreaming} />
        </TimelineRow>
      )}
    </div>
  );
});
