type ListSkeletonProps = {
  rows?: number;
  /** Whether a picture stands before each row. */
  pictures?: boolean;
};

/** Rows of a list on their way, with the measures of `ListRow`. */
export function ListSkeleton({ rows = 5, pictures = true }: ListSkeletonProps) {
  return (
    <div aria-busy="true" className="space-y-1">
      {Array.from({ length: rows }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
        <div key={row} className="flex items-center gap-3 p-3">
          {pictures && <div className="shimmer size-13 shrink-0 rounded-full lg:size-9.5" />}
          <div className="flex-1 space-y-2">
            <div className="shimmer h-4 w-2/5" />
            <div className="shimmer h-3 w-3/5" />
          </div>
          <div className="shimmer h-6 w-16 rounded-full" />
        </div>
      ))}
    </div>
  );
}
