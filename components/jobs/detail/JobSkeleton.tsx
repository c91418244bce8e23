import { Bones } from '@/components/ui/Bones';

/** A post on its way, with the measures of `JobView`. */
export const JobSkeleton = ({ label }: { label: string }) => (
  <div role="status" aria-label={label} className="flex h-full flex-col">
    <div className="flex h-(--job-head) shrink-0 items-end gap-4 bg-[#08243a] p-5 md:p-7">
      <i className="size-16 shrink-0 rounded-2xl bg-white/15" />
      <div className="flex-1 space-y-3 pb-1">
        <i className="block h-6 w-4/5 rounded-lg bg-white/15 md:w-1/2" />
        <i className="block h-4 w-3/5 rounded-lg bg-white/15 md:w-1/3" />
      </div>
    </div>
    <div className="min-h-0 flex-1 space-y-6 overflow-hidden px-5 pt-5 md:px-7">
      <div className="grid grid-cols-3 gap-2 sm:gap-2.5">
        <Bones count={3} className="h-16 rounded-2xl" />
      </div>
      <div className="space-y-3 border-line border-t pt-6">
        <div className="shimmer h-5 w-2/5" />
        <Bones count={2} className="h-4" />
        <div className="shimmer h-4 w-3/4" />
      </div>
    </div>
    <div className="grid shrink-0 items-center gap-x-8 gap-y-3 border-line border-t bg-card px-5 pt-4 pb-[max(16px,env(safe-area-inset-bottom))] md:grid-cols-[minmax(0,1fr)_240px] md:px-7">
      <div className="shimmer mx-auto h-5 w-4/5 md:mx-0" />
      <div className="shimmer h-14 rounded-2xl" />
      <div className="shimmer mx-auto h-12 w-3/5 md:mx-0 md:h-8 md:w-full" />
    </div>
  </div>
);
