import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import { Skeleton } from '@/components/ui/Skeleton';
import { tx } from '@/i18n/tx';

const WIDTHS = [70, 55, 80, 45, 60, 65]; // per cent, by turns at the right and at the left

/** In the place of a conversation whose messages are still coming. */
export const LoadingBubbles = () => (
  <div className="flex min-h-0 flex-1 flex-col justify-end gap-3 overflow-hidden px-4 pb-4 [--bone:#f8fafc]">
    <OfflineNote className="m-auto">{tx('Bağlantı gelince kendiliğinden yüklenir.')}</OfflineNote>
    {WIDTHS.map((width, index) => (
      <div
        key={width}
        className={`shrink-0 overflow-hidden rounded-[18px] ${index % 2 ? '' : 'self-end'}`}
        style={{ width: `${width}%` }}
      >
        <Skeleton height={52} />
      </div>
    ))}
  </div>
);
