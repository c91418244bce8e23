import type { ReactNode } from 'react';

/** Facts in two columns with straight edges; where there is less or much more room, side by side as they fit. */
export function FactGrid({ children }: { children: ReactNode }) {
  return (
    <div className="@container">
      <div className="flex flex-wrap gap-1.5 *:max-w-full @min-[210px]:@max-[480px]:grid @min-[210px]:grid-cols-[minmax(0,1fr)_auto]">
        {children}
      </div>
    </div>
  );
}
