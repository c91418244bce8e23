/*
 * Lists job posts as links with their salary, or shows what stands in for them: a skeleton, a
 * retry or a note that there are none. The parent supplies the posts and the state of their
 * loading; SalaryPostList picks one of four views and SalaryPost draws a single row.
 */
import { Briefcase } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { ListRow } from '@/components/ui/ListRow';
import { ListSkeleton } from '@/components/ui/ListSkeleton';
import { LoadFailed } from '@/components/ui/lists/LoadFailed';
import { Coming } from '@/components/ui/lists/LoadState';
import { SectionHeader } from '@/components/ui/SectionHeader';
import type { JobPost } from '@/services/jobs/jobPost';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { formatSalary } from '@/utils/text/formatSalary';
import { DashedNote } from './DashedNote';

type SalaryPostListProps = {
  jobs: readonly JobPost[];
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
};

/**
 * The order of the checks is the rule. Loading hides posts and count alike, posts that are present
 * win over a failure, and the empty note comes last, so a failed read is not reported as having no
 * posts.
 */
export const SalaryPostList = ({ jobs, isLoading, hasFailed, retry }: SalaryPostListProps) => (
  <Card as="section">
    <SectionHeader
      size="md"
      title={isLoading ? 'Uygun İlanlar' : `Uygun İlanlar (${jobs.length})`}
      action={
        <Button tone="soft" size="sm" href="/jobs">
          Tüm İlanlar
        </Button>
      }
    />
    {isLoading ? (
      <div className="-mx-3">
        <Coming>
          <ListSkeleton rows={4} pictures={false} />
        </Coming>
      </div>
    ) : jobs.length > 0 ? (
      <div className="-mx-3 space-y-1">
        {jobs.map((job) => (
          <SalaryPost key={job.id} job={job} />
        ))}
      </div>
    ) : hasFailed ? (
      <LoadFailed title="İlanlar yüklenemedi." onRetry={retry} />
    ) : (
      <DashedNote
        icon={Briefcase}
        text="Bu kriterlerde şu an aktif ilan bulunmuyor. İleride bildirim almak için tetikte kalın!"
      />
    )}
  </Card>
);

/**
 * The fallbacks use ||, so empty text counts as missing just as undefined does. The id is encoded
 * so that a slash or question mark in it stays within one path segment.
 */
const SalaryPost = ({ job }: { job: JobPost }) => (
  <ListRow
    href={`/job/${encodeURIComponent(job.id)}`}
    title={job.position || job.title}
    subtitle={`${companyNameOf(job) || 'Gizli Şirket'} • ${job.vesselType || 'Gemi Tipi'}`}
    end={
      <span className="text-right">
        <span className="block font-bold text-ok text-sm tabular-nums">
          {job.salary ? formatSalary(job.salary, job.currency) : 'Belirtilmedi'}
        </span>
        <span className="block text-caption text-ink-sub">Maaş</span>
      </span>
    }
  />
);
