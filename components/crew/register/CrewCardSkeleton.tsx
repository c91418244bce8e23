import { CardSkeleton } from '@/components/ui/CardSkeleton';

/** People on their way, with the measures of a calm `CrewCard`. */
export const CrewCardSkeleton = ({ cards }: { cards: number }) => (
  <CardSkeleton cards={cards}>
    <div className="p-4 md:min-h-36 lg:max-xl:p-3.5">
      <div className="flex items-center gap-3">
        <div className="shimmer size-11 shrink-0 rounded-full lg:max-xl:size-9" />
        <div className="flex-1 space-y-2">
          <div className="shimmer h-4 w-2/5" />
          <div className="shimmer h-3.5 w-3/5" />
        </div>
      </div>
      <div className="mt-3 flex h-6 items-center justify-between">
        <div className="shimmer h-4 w-2/5" />
        <div className="shimmer h-6 w-17 rounded-full" />
      </div>
      <div className="shimmer mt-4 mb-1 h-2" />
    </div>
  </CardSkeleton>
);
