import type { ReactNode } from 'react';

/** Ends a page: the day of its last change, or the operator's rights notice. */
export const ClosingLine = ({ children }: { children: ReactNode }) => (
  <p className="mt-5 text-center text-[13px] text-slate-500 leading-5">{children}</p>
);
