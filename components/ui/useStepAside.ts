import type { RefObject } from 'react';
import { useFocusEffect } from '@/router';

/** Beside a wider control, such as a whole card, there is room enough to press it. */
const SMALL = 100;
const GAP = 4;
/** More would push the button itself out of reach. */
const FARTHEST = 40;
const AT_REST = 150; // ms without a change

/**
 * For a button that floats at the right edge over its screen: when the page comes to rest with a small control
 * beneath it, it slips towards the edge until that control is free. Sets `--aside`, the way to move.
 */
export function useStepAside(ref: RefObject<HTMLElement | null>) {
  useFocusEffect(() => {
    const button = ref.current;
    const screen = button?.closest('main');
    if (!button || !screen) return;

    const look = () => {
      if (button.style.translate) return; // dragged: its place was chosen
      const now = button.getBoundingClientRect();
      const left = now.left - new DOMMatrix(getComputedStyle(button).transform).m41;
      const ways = [...screen.querySelectorAll('button, a, input')]
        .filter((control) => control !== button)
        .map((control) => control.getBoundingClientRect())
        .filter(({ width, top, bottom }) => width < SMALL && top < now.bottom && bottom > now.top)
        .filter((control) => control.left < left + now.width && control.right > left)
        .map(({ right }) => right + GAP - left);
      const way = Math.max(0, ...ways);
      button.style.setProperty('--aside', `${way <= FARTHEST ? way : 0}px`);
    };

    let timer: ReturnType<typeof setTimeout>;
    const lookAtRest = () => {
      clearTimeout(timer);
      timer = setTimeout(look, AT_REST);
    };
    const changes = new MutationObserver(lookAtRest);
    changes.observe(screen, { childList: true, subtree: true, attributeFilter: ['hidden'] });
    screen.addEventListener('scroll', lookAtRest, { capture: true, passive: true });
    addEventListener('resize', lookAtRest);
    lookAtRest();
    return () => {
      clearTimeout(timer);
      changes.disconnect();
      screen.removeEventListener('scroll', lookAtRest, { capture: true });
      removeEventListener('resize', lookAtRest);
    };
  }, [ref]);
}
