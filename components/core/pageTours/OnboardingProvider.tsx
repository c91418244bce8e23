import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { OnboardingContext } from './useOnboarding';

type SeenMap = Record<string, unknown>;

const KEY = '@keldo_tours_v1';

function readSeen(): SeenMap {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(KEY) ?? '{}');
    return typeof stored === 'object' && !Array.isArray(stored) ? { ...stored } : {};
  } catch {
    return {};
  }
}

export function OnboardingProvider({ children }: { children: ReactNode }) {
  const latest = useRef<SeenMap>({});
  const [seen, setSeen] = useState<SeenMap | null>(null);
  useEffect(() => {
    latest.current = { ...readSeen(), ...latest.current };
    setSeen(latest.current);
  }, []);

  const markTourSeen = useCallback(async (id: string) => {
    // Another tab may have stored tours of its own meanwhile.
    latest.current = { ...readSeen(), ...latest.current, [id]: true };
    setSeen(latest.current);
    try {
      localStorage.setItem(KEY, JSON.stringify(latest.current));
    } catch {
      // Remembered until the page is loaded again.
    }
  }, []);
  const value = useMemo(
    () => ({ hasSeenTour: (id: string) => seen?.[id] === true, markTourSeen, toursLoaded: seen !== null }),
    [seen, markTourSeen],
  );
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
}
