import { CardSkeleton } from '@/components/ui/CardSkeleton';
import { PageHeader } from '@/components/ui/PageHeader';

/** The job market until its code has arrived. */
export const JobsComing = () => (
  <div className="mx-auto h-full max-w-[1280px] overflow-hidden px-5 pt-[max(32px,calc(env(safe-area-inset-top)+16px))] lg:px-8">
    <PageHeader title="İş Fırsatları" />
    <div className="card-grid mt-6">
      <CardSkeleton cards={3} />
    </div>
  </div>
);
