import { Calendar, CircleCheck, Clock, DollarSign, MapPin, Ship } from 'lucide-react';
import type { JobPost } from '@/services/jobs/jobPost';
import { formatSalary } from '@/utils/text/formatSalary';
import { JobInfoTile } from './JobInfoTile';

const UNKNOWN = 'Belirtilmemiş';
/** Mostly a bare number of months; some store it as one. */
function contractOf(job: JobPost) {
  const duration = String(job.duration ?? '').trim();
  return /^\d+$/.test(duration) ? `${duration} Ay` : duration || UNKNOWN;
}

export const SheetBody = ({ job, isApplied }: { job: JobPost; isApplied: boolean }) => (
  <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain p-5">
    <div className="mx-auto max-w-3xl space-y-5">
      {isApplied && (
        <p className="flex items-center gap-2.5 rounded-xl border border-ok-line bg-ok-soft px-4 py-3 font-semibold text-ok text-sm">
          <CircleCheck aria-hidden className="size-5 shrink-0" />
          Bu ilana daha önce başvuru yaptınız.
        </p>
      )}
      <div className="flex flex-wrap gap-2.5">
        <JobInfoTile icon={Ship} label="Gemi Tipi" value={job.vesselType || UNKNOWN} />
        <JobInfoTile
          icon={DollarSign}
          label="Maaş"
          value={job.salary ? formatSalary(job.salary, job.currency) : UNKNOWN}
        />
        <JobInfoTile icon={Calendar} label="Kontrat" value={contractOf(job)} />
        {job.route && <JobInfoTile icon={MapPin} label="Rota" value={job.route} />}
      </div>
      <section>
        <h3 className="mb-2 font-bold text-[11px]/4 text-ink-sub tracking-[.05em]">İŞ TANIMI</h3>
        <p className="wrap-break-word whitespace-pre-line text-[15px]/6">{job.description}</p>
      </section>
      {job.overtime && (
        <p className="flex items-center gap-2.5 rounded-xl border border-warn-line bg-warn-soft px-4 py-3 text-sm text-warn">
          <Clock aria-hidden className="size-5 shrink-0" />
          Mesai İmkanı: {job.overtime}
        </p>
      )}
    </div>
  </div>
);
