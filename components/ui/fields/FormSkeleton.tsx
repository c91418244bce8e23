/** Fields on their way, with the measures of the kit's fields. */
export function FormSkeleton({ fields = 4 }: { fields?: number }) {
  return (
    <div aria-busy="true" className="space-y-4">
      {Array.from({ length: fields }, (_, field) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
        <div key={field} className="space-y-2">
          <div className="shimmer h-3.5 w-24" />
          <div className="shimmer h-13 rounded-xl" />
        </div>
      ))}
      <div className="shimmer h-14 rounded-2xl" />
    </div>
  );
}
