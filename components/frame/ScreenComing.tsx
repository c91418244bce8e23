import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { appear } from '@/components/ui/motion/entrance';

/** Whose code comes at once needs no picture of it. */
const PATIENCE = 300;

/** Stands in for a page whose code is on its way over a slow line. */
export const ScreenComing = () => (
  <div
    className="mx-auto max-w-[1280px] px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] lg:px-8"
    style={{ animation: appear(240, PATIENCE) }}
  >
    <div className="shimmer mb-6 h-8 w-1/2" />
    <ListSkeleton />
  </div>
);
