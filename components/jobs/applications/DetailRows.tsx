import type { ReactNode } from 'react';

/** What was agreed, or asked: names in one column, values in the next. */
export const DetailRows = ({ children }: { children: ReactNode }) => (
  <dl className="divide-y divide-line rounded-2xl bg-surface-hover px-4">{children}</dl>
);

type DetailRowProps = {
  label: string;
  /** Goes under its name where the two have no room side by side. */
  long?: boolean;
  children: ReactNode;
};

export const DetailRow = ({ label, long = false, children }: DetailRowProps) => (
  <div className="flex flex-wrap items-baseline gap-x-3 gap-y-1 py-2.5">
    <dt className="w-[6.5rem] shrink-0 text-ink-sub text-section">{label}</dt>
    <dd className={`wrap-break-word min-w-0 grow font-bold text-sm ${long ? 'basis-72' : 'basis-24'}`}>
      {children}
    </dd>
  </div>
);
