import { useFocusEffect } from '@/router';

const SECOND = 1000;
/** A hidden tab may tick once a minute only. */
const LONGEST_TICK = 65 * SECOND;

/**
 * Reports each second that has passed while the screen is the current one. A hidden tab ticks less often, and then
 * reports several at once: the time of an exam runs there too. While the device sleeps, it stands still.
 */
export function useCountdown(isRunning: boolean, onPassed: (ms: number) => void) {
  useFocusEffect(() => {
    if (!isRunning) return;
    let counted = Date.now();
    const timer = setInterval(() => {
      const gap = Date.now() - counted;
      const hasSlept = gap > LONGEST_TICK;
      const passed = hasSlept ? SECOND : Math.round(gap / SECOND) * SECOND;
      counted += hasSlept ? gap : passed;
      if (passed > 0) onPassed(passed);
    }, SECOND);
    return () => clearInterval(timer);
  }, [isRunning, onPassed]);
}
