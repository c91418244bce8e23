import type { ReactNode } from 'react';
import { Caption } from '@/components/ui/Caption';

export type LabelledRow = readonly [label: string, value: ReactNode];

type LabelledRowsProps = { title: string; rows: readonly LabelledRow[] };

/** Short facts under one another, their values in one column. Those without a value are left out. */
export const LabelledRows = ({ title, rows }: LabelledRowsProps) => (
  <section>
    <h5 className="mb-2 text-ink-sub">
      <Caption>{title}</Caption>
    </h5>
    <dl className="grid grid-cols-[auto_minmax(0,1fr)] gap-x-4 gap-y-2 text-sm">
      {rows.map(
        ([label, value]) =>
          value && (
            <div key={label} className="col-span-2 grid grid-cols-subgrid items-baseline">
              <dt className="text-ink-sub">{label}</dt>
              <dd className="wrap-anywhere font-medium tabular-nums">{value}</dd>
            </div>
          ),
      )}
    </dl>
  </section>
);
