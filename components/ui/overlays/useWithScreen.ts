import { useState } from 'react';
import { useFocusEffect } from '@/router';

/**
 * For the frame of a window that is still open when its screen is left: it hides and comes back with it, as it was. A
 * hidden screen's window would keep the next one from screen readers.
 */
export function useWithScreen(open: boolean) {
  const [isHere, setHere] = useState(true);
  useFocusEffect(() => {
    setHere(true);
    return () => setHere(false);
  }, []);
  return { isShown: open && isHere, keepMounted: open };
}
