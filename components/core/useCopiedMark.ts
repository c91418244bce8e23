import { useCallback, useEffect, useState } from 'react';

const SHOWN_FOR = 1800;

/** True for a moment after each copy; a further copy begins the moment anew. */
export function useCopiedMark(shownFor = SHOWN_FOR) {
  const [copy, setCopy] = useState(0);
  useEffect(() => {
    if (copy === 0) return;
    const timer = setTimeout(setCopy, shownFor, 0);
    return () => clearTimeout(timer);
  }, [copy, shownFor]);
  const markCopied = useCallback(() => setCopy((count) => count + 1), []);
  return [copy > 0, markCopied] as const;
}
