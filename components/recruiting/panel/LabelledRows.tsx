/*
 * Lays out a titled block of label and value pairs in two columns that line up across all rows,
 * through a subgrid. On cramped screens the values drop below their labels.
 */
import type { ReactNode } from 'react';
import { SectionHeader } from '@/components/ui/SectionHeader';

/**
 * False, null, undefined or an empty string drops the row, so callers can write "condition &&
 * node" as the value.
 */
export type LabelledRow = readonly [label: string, value: ReactNode];

/**
 * Labels serve as React keys, so they must differ within one block.
 */
type LabelledRowsProps = { title: string; rows: readonly LabelledRow[] };

/** Short facts under one another, their values in one column. Those without a value are left out. */
export const LabelledRows = ({ title, rows }: LabelledRowsProps) => (
  <section>
    <SectionHeader size="sm" title={title} className="mb-2!" />
    <dl className="grid cramped:block grid-cols-[auto_minmax(0,1fr)] gap-x-4 gap-y-2 text-sm">
      {rows.map(
        ([label, value]) =>
          value && (
            <div key={label} className="col-span-2 grid cramped:block grid-cols-subgrid items-baseline">
              <dt className="font-normal text-ink-sub text-section">{label}</dt>
              <dd className="wrap-anywhere font-medium tabular-nums">{value}</dd>
            </div>
          ),
      )}
    </dl>
  </section>
);
