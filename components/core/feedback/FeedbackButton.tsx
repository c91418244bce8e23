import '@/components/ui/swell.css';
import { PenLine } from 'lucide-react';
import { LAYERS } from '@/components/ui/overlays/layers';
import { tx } from '@/i18n/tx';
import { useDragAside } from './useDragAside';

type FeedbackButtonProps = { count: number; open: boolean; onPress: () => void };

/** Draws attention three times, then waits; it can be pulled out of the way. */
export function FeedbackButton({ count, open, onPress }: FeedbackButtonProps) {
  const drag = useDragAside(onPress);
  return (
    <button
      type="button"
      data-feedback
      aria-label={count ? `${tx('Öneri / Not')}, ${count}` : tx('Öneri / Not')}
      aria-haspopup="dialog"
      aria-expanded={open}
      className="fixed right-4 bottom-[calc(var(--feedback-foot,90px)+env(safe-area-inset-bottom))] grid size-13 animate-[swell_900ms_ease-in-out_6_alternate] touch-none select-none place-items-center rounded-full bg-orange-500 text-white shadow-float [--swell:1.08]"
      style={{ zIndex: LAYERS.feedback }}
      onAnimationEnd={({ currentTarget }) => {
        currentTarget.style.animation = 'none'; // or it begins anew whenever its screen is shown again
      }}
      {...drag}
    >
      <PenLine aria-hidden className="size-5.5" />
      {count > 0 && (
        <span className="absolute -top-1 -right-1 grid min-h-5 min-w-5 place-items-center rounded-full border-2 border-white bg-orange-700 px-1 font-bold text-[10px]/none tabular-nums dark:border-neutral-950">
          {count}
        </span>
      )}
    </button>
  );
}
