import { Bones } from '@/components/ui/Bones';
import { Card } from '@/components/ui/Card';

const CARDS = 6;

/** Applications on their way: logo, post and company, how it stands, the day. */
export const ApplicationSkeleton = () => (
  <div aria-busy="true" className="grid gap-4 lg:grid-cols-2 lg:gap-x-5">
    {Array.from({ length: CARDS }, (_, card) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
      <Card key={card} className="h-33.5 lg:h-27">
        <div className="flex items-center gap-3">
          <div className="shimmer size-13 shrink-0 rounded-xl" />
          <div className="flex-1 space-y-2">
            <Bones count={2} className="h-4 max-w-44 last:h-3.5 last:max-w-32" />
            <div className="shimmer h-5 w-28 rounded-full lg:hidden" />
          </div>
        </div>
        <div className="shimmer mt-3.5 h-3 w-20" />
      </Card>
    ))}
  </div>
);
