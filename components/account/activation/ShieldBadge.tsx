/*
 * Draws a shield inside the compass ring and, when isAlive is set, lets the whole badge pulse
 * through the Web Animations API. The pulse lives outside React's rendering, so the effect that
 * starts it must also end it.
 */
import { ShieldCheck } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { CompassRing } from '@/components/account/signIn/CompassRing';
import { prefersCalm } from '@/components/ui/motion/calm';

/** The mark of the state registry's word, in the compass ring of the sign-in. */
export function ShieldBadge({ isAlive = false }: { isAlive?: boolean }) {
  const badge = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    if (!isAlive || prefersCalm()) return;
    // Alternating directions make one full beat 3 seconds: 1.5 up to 1.05 and 1.5 back.
    const beat = badge.current?.animate(
      { scale: [1, 1.05] },
      { duration: 1500, iterations: Number.POSITIVE_INFINITY, direction: 'alternate', easing: 'ease-in-out' },
    );
    // Without the cancel, the endless animation would go on after isAlive turns false.
    return () => beat?.cancel();
  }, [isAlive]);
  return (
    <span ref={badge} className="relative inline-grid size-[100px] place-items-center">
      <CompassRing />
      <span className="grid size-20 place-items-center rounded-full bg-white text-sky-700 shadow-[0_20px_40px_-12px_rgba(2,20,40,.7)]">
        <ShieldCheck aria-hidden strokeWidth={1.75} className="size-10" />
      </span>
    </span>
  );
}
