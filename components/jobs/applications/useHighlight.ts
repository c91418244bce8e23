import { useEffect, useState } from 'react';
import type { Application } from '@/services/applications/application';

const UNTIL_DRAWN = 400;
const SHOWN_FOR = 4000;

/** Brings the named application into view and marks it for a while, anew whenever the list changes. */
export function useHighlight(
  applicationId: string | undefined,
  applications: readonly Application[],
  bringIntoView: (index: number) => void,
): string | null {
  const [highlighted, setHighlighted] = useState<string | null>(null);
  useEffect(() => {
    if (!applicationId || !applications.length) return;
    setHighlighted(applicationId);
    const index = applications.findIndex(({ id }) => id === applicationId);
    const scrolling = setTimeout(() => index >= 0 && bringIntoView(index), UNTIL_DRAWN);
    const clearing = setTimeout(setHighlighted, SHOWN_FOR, null);
    return () => {
      clearTimeout(scrolling);
      clearTimeout(clearing);
    };
  }, [applicationId, applications, bringIntoView]);
  return highlighted;
}
