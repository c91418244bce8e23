/** Ship cards on their way. */
export const ShipCardSkeleton = ({ cards = 3 }: { cards?: number }) =>
  Array.from({ length: cards }, (_, card) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
    <div key={card} className="overflow-hidden rounded-2xl border border-line bg-card">
      <div className="shimmer h-46 rounded-none!" />
      <div className="space-y-4 p-4">
        <div className="shimmer h-5 w-2/5" />
        <div className="shimmer h-6" />
        <div className="shimmer h-2" />
        <div className="shimmer h-5 w-3/5" />
      </div>
    </div>
  ));
