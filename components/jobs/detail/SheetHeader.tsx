import { Ship } from 'lucide-react';
import type { ReactNode } from 'react';
import { Picture } from '@/components/ui/Picture';
import type { JobPost } from '@/services/jobs/jobPost';
import { shortTitle } from './jobTexts';

type SheetHeaderProps = {
  job: JobPost;
  company: { logo?: string; name?: string };
  isApplied: boolean;
  /** The buttons above the title. */
  children: ReactNode;
};

export const SheetHeader = ({ job, company, isApplied, children }: SheetHeaderProps) => (
  <header className="shrink-0 bg-linear-to-br from-blue-600 to-sky-800 px-5 pt-4 pb-5 text-white dark:from-blue-800 dark:to-sky-950">
    <div className="mx-auto max-w-3xl">
      <div className="mb-3 flex justify-end gap-2">{children}</div>
      <div className="flex items-center gap-4">
        <span className="grid size-15 shrink-0 place-items-center overflow-hidden rounded-2xl bg-white">
          <Picture
            src={company.logo}
            className="size-full object-contain"
            fallback={
              <Ship aria-hidden className={`size-7 ${isApplied ? 'text-emerald-600' : 'text-blue-600'}`} />
            }
          />
        </span>
        <div className="min-w-0">
          <h2 className="wrap-break-word line-clamp-3 text-h3">{shortTitle(job.title ?? '')}</h2>
          <p className="mt-0.5 truncate text-sm text-white/85">{company.name}</p>
        </div>
      </div>
    </div>
  </header>
);
