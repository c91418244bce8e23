/*
 * Shows the loading placeholders for cards, lists and forms, and a green card with waves at its
 * foot. It has no state: the row and field counts are fixed.
 */
import { Anchor } from 'lucide-react';
import { Card } from '@/components/ui/Card';
import { CardSkeleton } from '@/components/ui/CardSkeleton';
import { FormSkeleton } from '@/components/ui/fields/FormSkeleton';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { WaveFoot } from '@/components/ui/WaveFoot';
import { Sample } from './Sample';

export function KitSea() {
  // In the sea card, isolate keeps the stacking order of the layers inside the card, relative
  // makes it the frame for absolutely placed children, and overflow-hidden clips them to the
  // rounded corners.
  return (
    <div className="space-y-8">
      <Sample title="Yükleniyor" className="grid gap-4 lg:grid-cols-3 lg:gap-5">
        <CardSkeleton cards={1} />
        <Card padding="tight">
          <ListSkeleton rows={4} />
        </Card>
        <Card>
          <FormSkeleton fields={2} />
        </Card>
      </Sample>
      <Sample title="Deniz" className="grid max-w-90">
        <div className="relative isolate flex min-h-37 flex-col justify-between overflow-hidden rounded-3xl bg-[linear-gradient(160deg,#047857,#0f766e_55%,#0c5a63)] p-5 text-white">
          <WaveFoot />
          <span className="flex items-center gap-3 text-h3">
            <Anchor aria-hidden /> Katılmaya Hazır
          </span>
          <span className="text-sm text-white/90">Firmalar seni müsait görüyor</span>
        </div>
      </Sample>
    </div>
  );
}
