import type { ReactNode } from 'react';

type FigureRowProps = { label: string; children: ReactNode; className?: string };

/** One line of a `dl`: its name at the left, the figure at the right. */
export const FigureRow = ({ label, children, className = '' }: FigureRowProps) => (
  <div className="flex items-baseline justify-between gap-4">
    <dt className="text-ink-sub text-sm">{label}</dt>
    <dd className={`font-bold text-body tabular-nums ${className}`}>{children}</dd>
  </div>
);
