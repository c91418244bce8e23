/** Stands in for the rows while they are on their way. */
export const NotificationSkeleton = () => (
  <div aria-busy="true" className="space-y-1">
    {['w-3/5', 'w-2/5', 'w-1/2', 'w-3/5', 'w-2/5'].map((title, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: blocks that never move
      <div key={row} className="flex gap-3 p-3">
        <div className="shimmer size-9 shrink-0 rounded-xl" />
        <div className="flex-1 space-y-2 pt-1">
          <div className={`shimmer h-3.5 ${title}`} />
          <div className="shimmer h-3 w-11/12" />
          <div className="shimmer h-2.5 w-16" />
        </div>
      </div>
    ))}
  </div>
);
