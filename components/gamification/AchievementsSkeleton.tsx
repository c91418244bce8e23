/*
 * Fills the screen with shimmering boxes of fixed sizes while the real content is awaited, and
 * says so to assistive technology with aria-busy. It takes no props and keeps no state.
 */
import { Card } from '@/components/ui/Card';

/**
 * The numbers serve as React keys, one box for each; eight boxes fill four rows once the grid has
 * two columns.
 */
const BADGES = [0, 1, 2, 3, 4, 5, 6, 7];

/** In the measures of the summary and the badges that come. */
export const AchievementsSkeleton = () => (
  <div aria-busy="true" className="xl:grid xl:grid-cols-[380px_minmax(0,1fr)] xl:items-start xl:gap-6">
    <div className="grid gap-4 lg:max-xl:grid-cols-2 lg:max-xl:items-start">
      <Card size="lg" className="h-[254px] space-y-5">
        <div className="shimmer h-13" />
        <div className="flex items-center gap-3.5">
          <div className="shimmer size-14 shrink-0 rounded-full" />
          <div className="shimmer h-5 w-1/3" />
        </div>
        <div className="shimmer h-5.5 rounded-full" />
      </Card>
      <div className="shimmer h-[126px] rounded-card" />
    </div>
    <div className="mt-6 min-w-0 xl:mt-0">
      <div className="shimmer my-1 h-10 rounded-full" />
      <div className="mt-4 grid gap-3 min-[501px]:grid-cols-2 lg:gap-4">
        {BADGES.map((badge) => (
          <div key={badge} className="shimmer h-[107px] rounded-card" />
        ))}
      </div>
    </div>
  </div>
);
