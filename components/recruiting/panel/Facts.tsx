export type FactRow = readonly [label: string, value: string | number | null | undefined];

/** Label over value, in as many columns as fit. What has no value is left out. */
export const Facts = ({ rows }: { rows: readonly FactRow[] }) => (
  <dl className="grid cramped:grid-cols-1 grid-cols-[repeat(auto-fill,minmax(min(128px,100%),1fr))] gap-x-4 gap-y-3">
    {rows.map(
      ([label, value]) =>
        value && (
          <div key={label} className="min-w-0">
            <dt className="text-[12.5px]/4.5 text-ink-sub">{label}</dt>
            <dd className="wrap-anywhere font-semibold text-sm tabular-nums">{value}</dd>
          </div>
        ),
    )}
  </dl>
);
