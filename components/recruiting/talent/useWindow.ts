import { useCallback, useId, useState } from 'react';

type Shown<Subject> = { subject?: Subject; open: boolean; openings: number };

/** A window over one of many: it keeps its subject while it moves out. `opening` is the key to start afresh each time. */
export function useWindow<Subject>() {
  const id = useId();
  const [{ subject, open, openings }, setShown] = useState<Shown<Subject>>({ open: false, openings: 0 });
  const show = useCallback(
    (subject: Subject) => setShown(({ openings }) => ({ subject, open: true, openings: openings + 1 })),
    [],
  );
  const onClose = useCallback(() => setShown((last) => ({ ...last, open: false })), []);
  return { subject, opening: `${id}${openings}`, overlay: { open, onClose }, show };
}
