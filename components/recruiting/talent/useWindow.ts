import { useCallback, useState } from 'react';

type Shown<Subject> = { subject?: Subject; open: boolean };

/** A window over one of many: it keeps its subject while it moves out. */
export function useWindow<Subject>() {
  const [{ subject, open }, setShown] = useState<Shown<Subject>>({ open: false });
  const show = useCallback((subject: Subject) => setShown({ subject, open: true }), []);
  const onClose = useCallback(() => setShown((last) => ({ ...last, open: false })), []);
  return { subject, overlay: { open, onClose }, show };
}
