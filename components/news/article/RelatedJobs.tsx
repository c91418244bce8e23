/*
 * Lists job adverts that go with the article's category, each card leading to its job page. It
 * takes up no room until there are some, so a slow load or an empty answer leaves no heading
 * behind.
 */
import { ChevronRight } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { useLoaded } from '@/services/backend/useLoaded';
import { readRelatedJobs } from '@/services/news/relatedJobs';

export function RelatedJobs({ category }: { category: string | undefined }) {
  // The key is always a string: with no category it is the word "undefined", while readRelatedJobs
  // gets the real undefined. Until a value arrives, the default makes the list empty.
  const { value: jobs = [] } = useLoaded(`${category}`, () => readRelatedJobs(category));
  if (jobs.length === 0) return null;
  return (
    <section>
      <h2 className="text-h4">Bu Haberle İlgili İlanlar</h2>
      <ul className="mt-3 space-y-3">
        {jobs.map(({ id, title, position, companyName }) => (
          <Card
            as="li"
            key={id}
            padding="tight"
            href={`/job/${encodeURIComponent(id)}`}
            label={title || position}
            className="flex items-center gap-3"
          >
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
