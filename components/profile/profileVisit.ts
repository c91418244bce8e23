import { useCallback, useState } from 'react';
import type { Run } from '@/components/core/useBusy';
import type { Profile } from '@/services/account/accountDocument';

/** What the screen hands to the larger things that begin on it. */
export type ProfileVisit = {
  account: Profile;
  /** Something long is running. */
  busy: boolean;
  /** Shows the screen as busy for as long as the flow takes. */
  run: Run;
};

/** One flag for all long work of the screen. It turns no flow away: buttons that must wait are disabled by it. */
export function useSharedBusy() {
  const [running, setRunning] = useState(0);
  const run: Run = useCallback(async (flow) => {
    setRunning((count) => count + 1);
    try {
      await flow();
    } finally {
      setRunning((count) => count - 1);
    }
  }, []);
  return { busy: running > 0, run };
}
