/*
 * Draws the top of a post: the ship's photo with a dark fade, the salary, a badge for a good
 * match, and the title with logo, vessel and company. The texts come from the post through
 * helpers, while photo, logo and score are worked out by the caller.
 */
import { Sparkles } from 'lucide-react';
import { Logo } from '@/components/ui/Logo';
import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { formatSalary, hasFigure } from '@/utils/text/formatSalary';
import { shortTitle } from './jobTexts';

/**
 * Lowest score with a badge, the number itself included: 80 shows it, 79 doesn't. `JobView` adds a
 * larger notice from 90 on, so a published post with 92 has both.
 */
const GOOD_MATCH = 80;

/**
 * Without `photo` the fade and the minimum height fall away too, and the header is as tall as its
 * content on the plain dark ground.
 */
type JobHeaderProps = { job: JobPost; photo?: string; logo?: string; matchScore: number };

/** The post's name on its ship; of the picture's sky only a strip is shown. */
export function JobHeader({ job, photo, logo, matchScore }: JobHeaderProps) {
  // A post without a salary says that it is hidden. The suffix for a month depends on `hasFigure`
  // instead, so a salary given in words can stand without it. The title falls back to the
  // position, then to an empty text.
  return (
    <header
      className={`relative isolate flex flex-col justify-end overflow-hidden bg-[#08243a] p-5 pt-20 text-white md:p-7 md:pt-20 ${photo ? 'min-h-(--job-head)' : ''}`}
    >
      <Picture
        src={photo}
        className="absolute inset-x-0 -top-[10%] -z-20 h-[98%] w-full object-cover md:-top-[20%] md:h-[140%] md:object-top"
        fallback={null}
      />
      {photo && (
        <span className="absolute inset-0 -z-10 bg-linear-to-t from-10% from-[#08243a] via-40% via-[#08243a]/80 to-80% to-transparent" />
      )}
      <div className="mb-3 flex flex-wrap gap-2">
        <span className="rounded-full bg-white px-3.5 font-bold text-[15px]/9 text-slate-900">
          {job.salary ? formatSalary(job.salary, job.currency) : tx('Gizli Maaş')}
          {hasFigure(job.salary) && <span className="font-medium text-slate-600"> {tx('/ Ay')}</span>}
        </span>
        {matchScore >= GOOD_MATCH && (
          <span className="flex items-center gap-1.5 rounded-full bg-emerald-400 px-3.5 font-bold text-emerald-950 text-sm/9">
            <Sparkles aria-hidden className="size-4" />
            {tx('% {matchScore} Uyumlu', { matchScore })}
          </span>
        )}
      </div>
      <div className="flex items-end gap-4">
        <Logo src={logo} />
        <div className="min-w-0">
          <h1 className="wrap-break-word line-clamp-3 text-balance font-extrabold text-h3 md:text-h2">
            {shortTitle(job.title || job.position || '')}
          </h1>
          <p className="mt-1 flex flex-col text-sm text-white/85 md:flex-row">
            {job.vesselName && <span className="md:after:mx-1 md:after:content-['·']">{job.vesselName}</span>}
            <span>{companyNameOf(job)}</span>
          </p>
        </div>
      </div>
    </header>
  );
}
