import { type MouseEvent, type RefObject, useMemo } from 'react';
import { haptic } from '@/components/ui/haptic';
import { prefersCalm } from '@/components/ui/motion/calm';
import { spring } from '@/components/ui/motion/spring';

type Press = {
  /** To which a pressed tab shrinks. */
  scale: number;
  /** Of the spring that brings it back. */
  stiffness: number;
  knock: 'light' | 'medium';
};

const FIRST_SWING = 95; // ms until the spring first reaches the smaller size; it turns back there

function bounce(element: Element | null, { scale, stiffness }: Press) {
  if (!element || prefersCalm()) return;
  const back = spring({ damping: 10, stiffness });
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

/** A pressed tab gives way and springs back. It begins under the finger, before drawing the new screen takes the time. */
export function usePress(element: RefObject<Element | null>, { scale, stiffness, knock }: Press) {
  return useMemo(() => {
    const start = () => bounce(element.current, { scale, stiffness, knock });
    return {
      onPointerDown: start,
      onClick: (event: MouseEvent) => {
        const isByKeyboard = event.detail === 0;
        if (isByKeyboard) start();
        haptic(knock);
      },
    };
  }, [element, scale, stiffness, knock]);
}
