import { ArrowUp } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Button } from '@/components/ui/Button';

type NewNewsBannerProps = {
  /** Newer items than the list has; without any there is no banner. */
  count: number;
  onPress: () => void;
  /** It has gone, by itself or after a press. */
  onGone: () => void;
};

const SHOWN = 8000;
const SLIDE = 240;

/** Slides in over the top of the list, and out again when nobody wants the news now. */
export function NewNewsBanner({ count, onPress, onGone }: NewNewsBannerProps) {
  const [leavingWith, leaveWith] = useState(0);
  const isLeaving = leavingWith === count;
  useEffect(() => {
    if (count === 0) return;
    // Both run on behind another tab: the badge there goes with the banner.
    const leave = setTimeout(leaveWith, SHOWN, count);
    const go = setTimeout(onGone, SHOWN + SLIDE);
    return () => {
      clearTimeout(leave);
      clearTimeout(go);
      leaveWith(0);
    };
  }, [count, onGone]);
  if (count === 0) return null;
  const press = () => {
    leaveWith(count);
    setTimeout(onGone, SLIDE);
    onPress();
  };
  return (
    <div
      role="status"
      className={`pointer-events-none absolute inset-x-0 top-[max(16px,env(safe-area-inset-top))] z-2 flex justify-center px-5 transition-[translate,opacity] duration-240 ease-settle starting:-translate-y-16 starting:opacity-0 ${isLeaving ? '-translate-y-16 opacity-0' : ''}`}
    >
      <Button
        icon={ArrowUp}
        disabled={isLeaving}
        className="pointer-events-auto rounded-full! shadow-float disabled:pointer-events-none"
        onClick={press}
      >
        {count} yeni haber var — Yenile
      </Button>
    </div>
  );
}
