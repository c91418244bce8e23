import { useCallback, useState } from 'react';

/** With whom the reader of an inbox has had a row in view: only their pictures are asked for. */
export function useMet() {
  const [met, setMet] = useState<ReadonlySet<string>>(new Set());
  const meet = useCallback(
    (uid: string) => setMet((now) => (now.has(uid) ? now : new Set([...now, uid]))),
    [],
  );
  return [met, meet] as const;
}
