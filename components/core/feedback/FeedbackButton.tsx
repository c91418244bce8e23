import '@/components/ui/motion/swell.css';
import { PenLine } from 'lucide-react';
import { useState } from 'react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { tx } from '@/i18n/tx';
import { deviceStore } from '@/services/deviceStore';
import { turkishDay } from '@/utils/dates/turkishDay';
import { useDragAside } from './useDragAside';
import { useWaitsAside } from './useWaitsAside';

/** The day on which it last drew attention. */
const SEEN = '@keldo_feedback_seen';

type FeedbackButtonProps = { count: number; open: boolean; onPress: () => void };

/** Draws attention on the first visit of a day, then waits, beside what is being read; it can be pulled out of the way. */
export function FeedbackButton({ count, open, onPress }: FeedbackButtonProps) {
  const drag = useDragAside(onPress);
  const isAside = useWaitsAside(drag.ref);
  const [isNew] = useState(() => deviceStore.read(SEEN) !== turkishDay(Date.now()));
  return (
    <button
      type="button"
      data-feedback
      aria-label={count ? `${tx('Öneri / Not')}, ${count}` : tx('Öneri / Not')}
      aria-haspopup="dialog"
      aria-expanded={open}
      data-aside={isAside || undefined}
      className={`fixed right-4 bottom-[calc(var(--feedback-foot,90px)+env(safe-area-inset-bottom))] grid size-13 touch-none select-none place-items-center rounded-full bg-orange-500 text-white shadow-float transition-transform duration-200 data-aside:feedback-aside ${isNew ? 'animate-[swell_900ms_ease-in-out_6_alternate] [--swell:1.08]' : ''}`}
      style={{ zIndex: LAYERS.feedback }}
      onAnimationStart={() => deviceStore.write(SEEN, turkishDay(Date.now()))}
      onAnimationEnd={({ currentTarget }) => {
        currentTarget.style.animation = 'none'; // or it begins anew whenever its screen is shown again
      }}
      {...drag}
    >
      <PenLine aria-hidden className="size-5.5" />
      {count > 0 && (
        <span className="absolute -top-1 -right-1 grid min-h-[max(20px,1.6em)] min-w-[max(20px,1.6em)] place-items-center rounded-full border-2 border-white bg-orange-700 px-1 font-bold text-[min(10px,3.6vw)]/none tabular-nums dark:border-neutral-950">
          {count}
        </span>
      )}
    </button>
  );
}
