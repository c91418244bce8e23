import type { ReactNode } from 'react';
import { Bones } from './Bones';
import { Card } from './Card';

type CardSkeletonProps = {
  cards?: number;
  /** The shape of one card of the company's pages; without it, a job's. */
  children?: ReactNode;
};

/** Cards on their way. Lay them out as the cards that come. */
export function CardSkeleton({ cards = 3, children }: CardSkeletonProps) {
  return Array.from({ length: cards }, (_, card) => (
    <Card
      // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
      key={card}
      size={children ? 'sm' : 'md'}
      padding={children ? 'none' : 'normal'}
      className="h-full"
    >
      <div aria-busy="true">{children ?? <JobBones />}</div>
    </Card>
  ));
}

/** Picture, two lines of title, facts and a button. */
const JobBones = () => (
  <>
    <div className="flex gap-3.5">
      <div className="shimmer size-16 shrink-0 rounded-2xl" />
      <div className="h-25 flex-1 space-y-2.5 pt-1">
        <div className="shimmer h-4 w-4/5" />
        <div className="shimmer h-4 w-3/5" />
        <div className="shimmer h-3.5 w-1/2" />
        <div className="shimmer h-5 w-2/5" />
      </div>
    </div>
    <div className="mt-4 grid grid-cols-[1fr_96px] gap-1.5">
      <Bones count={4} className="h-[30px]" />
    </div>
    <div className="mt-4 flex h-11 items-end justify-between border-line border-t">
      <div className="shimmer h-4 w-20" />
      <div className="shimmer h-5 w-28" />
    </div>
    <div className="shimmer mt-4 h-11 rounded-xl" />
  </>
);
