import { type ComponentType, useEffect, useState } from 'react';
import { quietly } from '@/utils/quietly';

const WAIT = 2000;
const load = () => import('./LowerPart');

/**
 * The long part below the hero. It is fetched once the page can be used, and drawn with the first scroll, after two
 * seconds at the latest.
 */
export function useLowerPart() {
  const [LowerPart, setLowerPart] = useState<ComponentType>();
  useEffect(() => {
    load().catch(quietly); // asked again when it is to be shown
    // The page scrolls inside its frame: such events pass the window on their way down only.
    const options = { capture: true, passive: true };
    const stop = () => {
      clearTimeout(timer);
      window.removeEventListener('scroll', show, options);
    };
    const show = () =>
      load().then((part) => {
        stop();
        setLowerPart(() => part.LowerPart);
      }, quietly);
    const timer = setTimeout(show, WAIT);
    window.addEventListener('scroll', show, options);
    return stop;
  }, []);
  return LowerPart;
}
