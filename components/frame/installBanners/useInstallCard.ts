import { useEffect, useRef, useState } from 'react';

const SLIDE = 400;

/** Lets the card be drawn, and `delay` milliseconds later slide into view. */
type Show = (delay: number) => void;

/**
 * An install card from its decision to its end. `decide` runs once, in the browser, and returns what cancels
 * whatever it still waits for; `remember` stores that the visitor closed the card. Both stand outside the component.
 */
export function useInstallCard(decide: (show: Show) => undefined | (() => void), remember: () => void) {
  const [shown, setShown] = useState(false);
  const [inView, setInView] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const cancel = decide((delay) => {
      setShown(true);
      timer.current = setTimeout(() => setInView(true), delay);
    });
    return () => {
      cancel?.();
      clearTimeout(timer.current);
    };
  }, [decide]);

  const close = () => {
    setInView(false);
    timer.current = setTimeout(() => setShown(false), SLIDE);
    remember();
  };
  return { shown, inView, close };
}
