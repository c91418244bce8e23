import { Bones } from '@/components/ui/Bones';
import { CardSkeleton } from '@/components/ui/CardSkeleton';

/** Posts on their way, with the measures of a `CompanyJobCard`. */
export const PostCardSkeleton = ({ cards }: { cards: number }) => (
  <CardSkeleton cards={cards}>
    <div className="p-5 pt-6">
      <div className="flex items-center justify-between gap-3">
        <div className="shimmer h-5 w-3/5" />
        <div className="shimmer h-6 w-17 rounded-full" />
      </div>
      <div className="shimmer mt-2 h-3.5 w-2/5" />
      <div className="mt-5 grid grid-cols-[3fr_2fr] gap-1.5">
        <Bones count={6} className="h-7.5" />
      </div>
      <div className="mt-5 flex justify-between">
        <div className="shimmer h-4 w-24" />
        <div className="shimmer h-4 w-12" />
      </div>
    </div>
    <div className="grid grid-cols-[3fr_2fr] gap-2 border-line border-t p-3 lg:gap-1.5 lg:p-2.5">
      <Bones count={2} className="h-9" />
      <div className="contents lg:hidden">
        <Bones count={2} className="h-9" />
      </div>
    </div>
  </CardSkeleton>
);
