import type { ReactNode } from 'react';

type Figure = {
  label: string;
  value: ReactNode;
  /** A small line beneath. */
  note?: ReactNode;
  /** The one that sums up the others. */
  strong?: boolean;
};
type FigureRowProps = {
  figures: readonly Figure[];
  className?: string;
};

/** Two to four figures that belong together, side by side in one card; large text makes them lines. */
export const FigureRow = ({ figures, className = '' }: FigureRowProps) => (
  <dl
    className={`@container grid auto-cols-fr grid-flow-col divide-x divide-line cramped:grid-flow-row cramped:gap-2 cramped:divide-x-0 ${className}`}
  >
    {figures.map(({ label, value, note, strong }) => (
      <div
        key={label}
        className="flex min-w-0 flex-col px-2 text-center cramped:flex-row-reverse cramped:items-baseline cramped:justify-between cramped:px-0"
      >
        <dt className="wrap-break-word order-1 mt-0.5 font-medium text-[min(12px,4.5cqi)]/4 text-ink-sub cramped:text-caption">
          {label}
        </dt>
        <dd
          className={`font-extrabold text-[min(28px,11cqi)]/8 tabular-nums tracking-[-.5px] ${strong ? 'text-blue-600 dark:text-blue-400' : ''}`}
        >
          {value}
        </dd>
        {note && <dd className="order-2 text-[11px]/4 text-ink-sub tabular-nums">{note}</dd>}
      </div>
    ))}
  </dl>
);
