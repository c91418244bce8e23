import { CardSkeleton } from '@/components/ui/CardSkeleton';

/** Candidates on their way, with the measures of a `PoolCandidateCard`. */
export const PoolCardSkeleton = ({ cards }: { cards: number }) => (
  <CardSkeleton cards={cards}>
    <div className="p-4 min-[1400px]:p-5">
      <div className="flex items-center gap-3.5">
        <div className="shimmer size-14 shrink-0 rounded-full" />
        <div className="flex-1 space-y-2">
          <div className="shimmer h-4 w-3/5" />
          <div className="shimmer h-3.5 w-2/5" />
        </div>
      </div>
      <div className="shimmer mt-4 h-4 w-3/5" />
      <div className="shimmer mt-2 mb-4 h-4 w-4/5" />
      <div className="flex gap-2">
        <div className="shimmer h-11 w-17 rounded-xl" />
        <div className="shimmer h-11 flex-1 rounded-xl" />
      </div>
    </div>
  </CardSkeleton>
);
