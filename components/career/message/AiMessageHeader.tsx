import { Sparkles } from 'lucide-react';
import { memo, useEffect, useRef } from 'react';
import { pulse } from '@/components/ui/motion/pulse';
import { secondsText } from '@/services/career/displayMessage';

type AiMessageHeaderProps = {
  /** The answer is being made, or a tool runs for it. */
  active: boolean;
  durationSec?: string | number;
  durationMs?: number;
};

const TURN = { duration: 2800, iterations: Infinity };
const BREATH = {
  duration: 950,
  iterations: Infinity,
  direction: 'alternate',
  easing: 'cubic-bezier(.455, .03, .515, .955)',
} as const;
/** A long answer pushes its name out of sight: there it must not cost every frame its share. */
const RESTS_UNSEEN =
  '[content-visibility:auto] [contain-intrinsic-size:auto_1.375rem] [overflow-clip-margin:12px]';

/** The name above every answer. It turns and breathes while the answer is being made. */
export const AiMessageHeader = memo(({ active, durationSec, durationMs }: AiMessageHeaderProps) => {
  const halo = useRef<HTMLElement>(null);
  // Each motion on an element of its own: two on one would run in the page's time, frame by frame.
  const turning = useRef<HTMLSpanElement>(null);
  const breathing = useRef<HTMLSpanElement>(null);
  const name = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!active) return;
    const stops = [
      pulse(halo.current, { opacity: [0, 0.5], scale: [1, 1.7] }, BREATH, { opacity: 0, scale: 1 }),
      pulse(turning.current, { rotate: ['0deg', '360deg'] }, TURN, { rotate: '0deg' }),
      pulse(breathing.current, { scale: [1, 1.09] }, BREATH, { scale: 1 }),
      pulse(name.current, { opacity: [0.55, 1] }, BREATH, { opacity: 1 }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [active]);
  const seconds = durationSec || (durationMs ? secondsText(durationMs) : '');
  return (
    <p className={`mb-3 flex items-center gap-2.5 ${active ? RESTS_UNSEEN : ''}`}>
      <span className="relative isolate grid size-5.5 place-items-center">
        <i ref={halo} className="absolute inset-0 -z-10 rounded-full bg-blue-600 opacity-0" />
        <span ref={turning} className="grid size-full place-items-center">
          <span
            ref={breathing}
            className="grid size-full place-items-center rounded-full bg-blue-600 text-white"
          >
            <Sparkles aria-hidden className="size-3" />
          </span>
        </span>
      </span>
      <b ref={name} className="font-bold text-[13.5px]/5 text-ink">
        Keldo AI
      </b>
      {seconds && !active && (
        <span className="rounded-full bg-surface-hover px-2 py-0.5 font-semibold text-[11px]/4 text-ink-sub tabular-nums">
          ⚡ {seconds}s
        </span>
      )}
    </p>
  );
});
