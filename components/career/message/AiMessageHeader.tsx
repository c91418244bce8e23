import './answerMotion.css';
import { Sparkles } from 'lucide-react';
import { memo } from 'react';
import { secondsText } from '@/services/career/displayMessage';

type AiMessageHeaderProps = {
  /** The answer is being made, or a tool runs for it. */
  active: boolean;
  durationSec?: string | number;
  durationMs?: number;
};

/** The name above every answer. It turns and breathes while the answer is being made. */
export const AiMessageHeader = memo(({ active, durationSec, durationMs }: AiMessageHeaderProps) => {
  const seconds = durationSec || (durationMs && secondsText(durationMs));
  return (
    <p className="mb-3 flex items-center gap-2.5" data-active={active || undefined}>
      <span className="relative isolate grid size-5.5 place-items-center">
        {active && <i className="answer-halo absolute inset-0 -z-10 rounded-full bg-blue-600" />}
        <span className="answer-turn grid size-full place-items-center">
          <span className="answer-breath grid size-full place-items-center rounded-full bg-blue-600 text-white">
            <Sparkles aria-hidden className="size-3" />
          </span>
        </span>
      </span>
      <b className="answer-name font-bold text-[13.5px]/5 text-ink">Keldo AI</b>
      {seconds && !active && (
        <span className="rounded-full bg-surface-hover px-2 py-0.5 font-semibold text-[11px]/4 text-ink-sub tabular-nums">
          ⚡ {seconds}s
        </span>
      )}
    </p>
  );
});
