import { useCallback, useRef, useState } from 'react';
import { moveErrorMessage } from '@/services/jobs/moveApplication';

/** Makes one move at a time: a press that comes meanwhile does nothing. `moving` names the one under way. */
export function useMove() {
  const isBusy = useRef(false);
  const [moving, setMoving] = useState<string | null>(null);

  /** Whether the move was made; a failure has been told. */
  const move = useCallback(async (name: string, work: () => Promise<void>): Promise<boolean> => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setMoving(name);
    try {
      await work();
      return true;
    } catch (error) {
      alert(moveErrorMessage(error));
      return false;
    } finally {
      isBusy.current = false;
      setMoving(null);
    }
  }, []);
  return { move, moving };
}
