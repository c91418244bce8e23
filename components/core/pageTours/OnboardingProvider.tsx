/*
 * Keeps the tours already seen: the ref holds the newest map, the state redraws from it and the
 * device store is where it is read from and written to. Until the first read toursLoaded is false
 * and each tour counts as unseen, so look at toursLoaded first.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { deviceStore } from '@/services/deviceStore';
import { OnboardingContext } from './useOnboarding';

type SeenMap = Record<string, unknown>;

const KEY = '@keldo_tours_v1';

function readSeen(): SeenMap {
  const stored = deviceStore.readValue(KEY);
  // A stored null passes the typeof test and spreads to an empty map.
  return typeof stored === 'object' && !Array.isArray(stored) ? { ...stored } : {};
}

export function OnboardingProvider({ children }: { children: ReactNode }) {
  const latest = useRef<SeenMap>({});
  const [seen, setSeen] = useState<SeenMap | null>(null);
  useEffect(() => {
    // Marks made before this read win over the stored ones.
    latest.current = { ...readSeen(), ...latest.current };
    setSeen(latest.current);
  }, []);

  const markTourSeen = useCallback(async (id: string) => {
    // Another tab may have stored tours of its own meanwhile.
    latest.current = { ...readSeen(), ...latest.current, [id]: true };
    setSeen(latest.current);
    deviceStore.writeValue(KEY, latest.current);
  }, []);
  const value = useMemo(
    () => ({ hasSeenTour: (id: string) => seen?.[id] === true, markTourSeen, toursLoaded: seen !== null }),
    [seen, markTourSeen],
  );
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
}
