import { Bones } from '@/components/ui/Bones';
import { Card } from '@/components/ui/Card';
import { TitleBones } from '@/components/ui/TitleBones';
import { WIDE_COLUMN } from '../column';

/** The profile's cards until the account is there. */
export const CareerProfileSkeleton = () => (
  <div
    aria-busy="true"
    className={`grid min-h-0 flex-1 content-start gap-4 overflow-hidden pt-1 lg:grid-cols-[348px_minmax(0,1fr)] lg:gap-5 xl:grid-cols-[380px_minmax(0,1fr)] ${WIDE_COLUMN}`}
  >
    <div className="shimmer h-50 rounded-3xl" />
    {[3, 2, 3].map((lines, card) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: blocks that never move
      <Card key={card} className="space-y-3">
        <TitleBones />
        <Bones count={lines} className="h-13 rounded-xl" />
      </Card>
    ))}
  </div>
);
