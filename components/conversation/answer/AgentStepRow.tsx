/*
 * Draws one step of an assistant's work as a timeline row: its words, and below them a line that
 * sums up its tool calls and unfolds into the full list. Each row remembers for itself whether it
 * is open, so it stays open while the step grows.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { memo, useState } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import type { AnswerStep } from '@/services/assistants/chatStreamNode';
import { StreamingMarkdown } from '../markdown/StreamingMarkdown';
import { TimelineRow } from './TimelineRow';
import { summaryOf, toolLabel } from './toolLabels';

type AgentStepRowProps = { step: AnswerStep; isLast: boolean; isActive: boolean };

/** What an assistant said before it looked something up, and what it looked up. */
export const AgentStepRow = memo(({ step: { text, tools }, isLast, isActive }: AgentStepRowProps) => {
  const [isOpen, setOpen] = useState(false);
  const summary = summaryOf(tools);
  // Stands after `useState`, since hooks have to run in the same order on each render, even when
  // the row draws nothing.
  if (!text && !summary) return null;
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <TimelineRow marker={isActive ? 'spinner' : 'dot'} isLast={isLast}>
      <StreamingMarkdown text={text} isStreaming={isActive} />
      {summary && (
        <Pressable
          aria-expanded={isOpen}
          onClick={() => setOpen(!isOpen)}
          className={`touch flex items-center gap-1 text-left text-[12.5px]/4.5 text-ink-sub hover:text-ink ${text && 'mt-[5px]'}`}
        >
          {summary}
          <Arrow aria-hidden className="size-3.5 shrink-0" />
        </Pressable>
      )}
      {isOpen && (
        <ul className="mt-2 space-y-1 rounded-xl bg-surface-hover px-3 py-2">
          {tools.map((call, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: calls are only added
            <ToolCallLine key={index} {...call} />
          ))}
        </ul>
      )}
    </TimelineRow>
  );
});

/**
 * Takes `name` and `input` as separate props, so `memo` compares these and not the call object
 * around them. A call without input shows just its label.
 */
const ToolCallLine = memo(({ name, input }: AnswerStep['tools'][number]) => (
  <li className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub">
    · <b className="font-semibold text-ink">{toolLabel(name)}</b>
    {input && `: ${input}`}
  </li>
));
