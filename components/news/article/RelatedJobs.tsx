import { ChevronRight } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import type { JobPost } from '@/services/jobs/jobPost';
import { readRelatedJobs } from '@/services/news/relatedJobs';

export function RelatedJobs({ category }: { category: string | undefined }) {
  const jobs = useRelatedJobs(category);
  if (jobs.length === 0) return null;
  return (
    <section>
      <h2 className="text-h4">Bu Haberle İlgili İlanlar</h2>
      <ul className="mt-3 space-y-3">
        {jobs.map(({ id, title, position, companyName }) => (
          <Card as="li" key={id} padding="tight" className="flex items-center gap-3">
            <div className="min-w-0 flex-1">
              <Badge tag tone="blue" className="min-h-5! text-[11px]!">
                İŞ İLANI
              </Badge>
              <h3 className="mt-2 line-clamp-2 font-semibold text-[15px]/5">{title || position}</h3>
              <p className="mt-0.5 text-[13px]/5 text-ink-sub">{companyName || 'Şirket adı gizli'}</p>
            </div>
            <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />
          </Card>
        ))}
      </ul>
    </section>
  );
}

function useRelatedJobs(category: string | undefined) {
  const [jobs, setJobs] = useState<readonly JobPost[]>([]);
  useEffect(() => {
    let isOver = false;
    void readRelatedJobs(category).then((found) => !isOver && setJobs(found));
    return () => {
      isOver = true;
    };
  }, [category]);
  return jobs;
}
