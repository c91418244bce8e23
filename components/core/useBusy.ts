/*
 * Runs one asynchronous flow at a time. The ref turns a second call away at once; the state
 * reaches callers only with the next render and is there for drawing.
 */
import { useCallback, useRef, useState } from 'react';
import { goFirst } from '@/utils/precedence';

export type Run = (flow: () => Promise<void>) => Promise<void>;

/** One flow at a time: what is pressed meanwhile does nothing. */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  const isRunning = useRef(false);
  const run: Run = useCallback(async (flow) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await goFirst(flow());
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }, []);
  return { busy, run };
}
