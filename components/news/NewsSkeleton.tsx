/**
 * Draws grey shapes in the grid the news will fill, so little moves when it arrives. The names in
 * ROWS serve only as React keys; their number sets how many small cards follow the large one.
 */
const ROWS = ['first', 'second', 'third', 'fourth'];

/** The large card and four rows, on their way. */
export const NewsSkeleton = () => (
  <div aria-busy="true" className="grid gap-3 lg:grid-cols-2 lg:gap-5">
    <div className="shimmer h-[250px] rounded-card! lg:col-span-2" />
    {ROWS.map((row) => (
      <div key={row} className="flex gap-4 rounded-card border border-line bg-card p-4">
        <div className="flex-1 space-y-2.5">
          <div className="shimmer h-5 w-24" />
          <div className="shimmer h-4" />
          <div className="shimmer h-4 w-4/5" />
          <div className="shimmer h-3 w-2/5" />
        </div>
        <div className="shimmer size-24 rounded-xl!" />
      </div>
    ))}
  </div>
);
