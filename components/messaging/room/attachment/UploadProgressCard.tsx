import { ProgressBar } from '@/components/ui/figures/ProgressBar';
import { Spinner } from '@/components/ui/Spinner';
import type { UploadingItem } from './UploadProgressBubble';

/** A file on its way, above the field. Only seafarers see it: its text is Turkish. */
export const UploadProgressCard = ({ item: { name, progress } }: { item: UploadingItem }) => (
  <div className="rounded-xl border border-line bg-card px-3 py-2.5">
    <p className="flex items-center gap-2.5 font-medium text-[13px]/5 tabular-nums">
      <Spinner className="size-4 text-blue-600 dark:text-blue-400" />
      Yükleniyor... {progress}%
    </p>
    <ProgressBar value={progress} label={name} tone="blue" size="sm" className="mt-2" />
  </div>
);
