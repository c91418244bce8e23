import { useEffect, useState } from 'react';

const WAIT = 2000;

/** The long part below the hero is drawn with the first scroll of the window, after two seconds at the latest. */
export function useLowerPart() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const show = () => setIsShown(true);
    const timer = setTimeout(show, WAIT);
    window.addEventListener('scroll', show, { once: true, passive: true });
    return () => {
      clearTimeout(timer);
      window.removeEventListener('scroll', show);
    };
  }, []);
  return isShown;
}
