import { Bones } from '@/components/ui/Bones';
import { Card } from '@/components/ui/Card';
import { TitleBones } from '@/components/ui/TitleBones';

type PapersSkeletonProps = {
  /** On wide screens the figures stand at this side, on others above the papers. */
  figures: 'left' | 'right';
};

const SIDES = {
  left: 'lg:grid-cols-[320px_minmax(0,1fr)]',
  right: 'lg:grid-cols-[minmax(0,1fr)_340px] lg:*:first:order-2',
};

/** Papers on their way, and the figures that sum them up. */
export const PapersSkeleton = ({ figures }: PapersSkeletonProps) => (
  <div className={`grid gap-6 lg:items-start ${SIDES[figures]}`}>
    <Card padding="tight" className="grid gap-4">
      <Bones count={5} className="h-6 even:mr-16" />
    </Card>
    <div className="grid gap-4 md:grid-cols-2 lg:grid-cols-1 xl:grid-cols-2">
      {Array.from({ length: 6 }, (_, card) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: equal blocks that never move
        <Card key={card} padding="none" className="overflow-hidden">
          <div className="h-23 p-4">
            <TitleBones />
          </div>
          <div className="h-10 bg-surface-hover" />
        </Card>
      ))}
    </div>
  </div>
);
