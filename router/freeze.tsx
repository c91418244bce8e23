import { type ReactNode, Suspense, use, useEffect, useState } from 'react';

const never = new Promise<never>(() => {});
function Gate({ frozen, children }: { frozen: boolean; children: ReactNode }) {
  if (frozen) use(never);
  return children;
}

/** Stops the rendering of hidden children; their state, document nodes and effects stay. */
export function Freeze({ hidden, children }: { hidden: boolean; children: ReactNode }) {
  const [frozen, setFrozen] = useState(false);
  if (frozen && !hidden) setFrozen(false);
  useEffect(() => {
    if (!hidden) return;
    // The short delay lets the children act on losing focus, for instance close their dialogs.
    const timer = setTimeout(() => setFrozen(true), 100);
    return () => clearTimeout(timer);
  }, [hidden]);
  return (
    <Suspense fallback={null}>
      <Gate frozen={frozen && hidden}>{children}</Gate>
    </Suspense>
  );
}
