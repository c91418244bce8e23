import { useFocusEffect } from '@/router';

const SECOND = 1000;

/**
 * Reports each second that has passed while the screen is the current one. A hidden tab ticks less often, and then
 * reports several at once: the time of an exam runs there too.
 */
export function useCountdown(isRunning: boolean, onPassed: (ms: number) => void) {
  useFocusEffect(() => {
    if (!isRunning) return;
    let counted = Date.now();
    const timer = setInterval(() => {
      const passed = Math.round((Date.now() - counted) / SECOND) * SECOND;
      counted += passed;
      if (passed > 0) onPassed(passed);
    }, SECOND);
    return () => clearInterval(timer);
  }, [isRunning, onPassed]);
}
