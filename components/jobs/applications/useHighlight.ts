import { useEffect, useState } from 'react';
import { useParams, useWish } from '@/router';
import type { Application } from '@/services/applications/application';

export type Highlight = { id: string };

const SHOWN_FOR = 4000;

/** The application that the address asks for, for a while; another object at each arrival. */
export function useHighlight(applications: readonly Application[]) {
  const [highlight, setHighlight] = useState<Highlight | null>(null);
  const { applicationId } = useParams();
  const isThere = applications.some(({ id }) => id === applicationId);
  useWish(['applicationId'], (wish) => setHighlight({ id: wish.applicationId! }), isThere);
  useEffect(() => {
    if (!highlight) return;
    const clearing = setTimeout(setHighlight, SHOWN_FOR, null);
    return () => clearTimeout(clearing);
  }, [highlight]);
  return highlight;
}
