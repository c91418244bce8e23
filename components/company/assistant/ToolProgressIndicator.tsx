/*
 * Shows the tool now running, with its icon, colour and a moving bar, above a short list of those
 * already finished. The words and looks come from runningLook and doneLabel, so this component
 * knows no tool by name. With no active tool the general look is used, and the box stays.
 */
import './toolProgress.css';
import { Check } from 'lucide-react';
import type { CSSProperties } from 'react';
import type { ToolUse } from '@/services/staffAssistant/assistantMessage';
import { doneLabel, runningLook } from './toolLooks';

type ToolProgressIndicatorProps = {
  activeTool: ToolUse | null;
  /** The oldest first. */
  completedTools: readonly ToolUse[];
};

/**
 * The list is cut from its end: of six finished tools the third to the sixth are shown, still with
 * the oldest first.
 */
const SHOWN = 4;

/** What the assistant is looking up, and what it has looked up. */
export function ToolProgressIndicator({ activeTool, completedTools }: ToolProgressIndicatorProps) {
  const { label, icon: Glyph, color } = runningLook(activeTool);
  // The colour is set once as the CSS variable --tool, which the icon tile and the bar both read.
  // The bar is keyed by the tool's name, so a change of tool mounts it anew and its animation
  // starts over; two runs of the same tool in a row keep it going.
  return (
    <div className="flex items-start gap-3" style={{ '--tool': color } as CSSProperties}>
      <span className="grid size-9 shrink-0 place-items-center rounded-xl border border-(--tool) bg-(--tool)/10 text-(--tool)">
        <Glyph aria-hidden className="tool-pulse size-4.5" />
      </span>
      <div className="min-w-[min(264px,calc(100%-48px))] overflow-hidden rounded-2xl border border-line bg-card shadow-card">
        <i aria-hidden className="block h-0.5 overflow-hidden bg-slate-100 dark:bg-neutral-900">
          <i key={activeTool?.name} className="tool-run block h-full w-30 bg-(--tool) opacity-85" />
        </i>
        <div className="px-4 py-3">
          <p role="status" className="tool-label font-bold text-sm">
            {label}
          </p>
          {completedTools.slice(-SHOWN).map(({ name, input }, index) => (
            <p
              // biome-ignore lint/suspicious/noArrayIndexKey: one tool may be used twice
              key={index}
              className="mt-1.5 flex items-center gap-1.5 text-[13px]/5 text-ink-sub"
            >
              <Check aria-hidden className="size-4 shrink-0 text-[#10b981]" />
              <span className="truncate">
                {doneLabel(name)}
                {input && ` · ${input}`}
              </span>
            </p>
          ))}
        </div>
      </div>
    </div>
  );
}
