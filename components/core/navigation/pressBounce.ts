import { prefersCalm } from '@/components/ui/calm';
import { spring } from '@/components/ui/spring';

const FIRST_SWING = 95; // ms until the spring first reaches the smaller size; it turns back there

/** A pressed tab gives way and springs back. */
export function pressBounce(element: Element | null, scale: number, returnStiffness: number) {
  if (!element || prefersCalm()) return;
  const back = spring({ damping: 10, stiffness: returnStiffness });
  const duration = FIRST_SWING + back.duration;
  element.animate(
    [
      { scale: 1, easing: 'cubic-bezier(.3, 0, .6, 1)' },
      { scale, offset: FIRST_SWING / duration, easing: back.easing },
      { scale: 1 },
    ],
    duration,
  );
}
