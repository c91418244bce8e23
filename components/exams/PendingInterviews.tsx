/*
 * Lists the applications that stand at a written interview, each with a button to its interview
 * page. They come from the shared applications of the candidate data, so nothing is fetched here,
 * and the list follows that data on each render.
 */
import { Video } from 'lucide-react';
import { useApplications } from '@/components/core/CandidateDataProvider';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { IconTile } from '@/components/ui/IconTile';
import { SectionHeader } from '@/components/ui/SectionHeader';

/** Interviews of companies that wait for written answers; nothing when none does. */
export function PendingInterviews({ className }: { className: string }) {
  const { items: applications } = useApplications();
  const pending = applications.filter(({ status }) => status === 'async_interview');
  // Returning null drops the heading and the margin too, and leaves the full width to the exams
  // beside it.
  if (pending.length === 0) return null;
  return (
    <section className={className}>
      <SectionHeader title="Bekleyen Mülakatlar" size="md" />
      <ul className="space-y-3">
        {pending.map(({ id, companyName, jobTitle }) => (
          <Card as="li" key={id}>
            <div className="flex items-center gap-3.5">
              <IconTile icon={Video} tone="violet" />
              <div className="min-w-0">
                <h3 className="wrap-break-word font-bold text-body/5.5">
                  {companyName || 'Şirket'} Mülakatı
                </h3>
                <p className="mt-0.5 text-ink-sub text-sm">{jobTitle}</p>
              </div>
            </div>
            <Button href={`/interview/${id}`} className="mt-4 w-full">
              Mülakata Katıl
            </Button>
          </Card>
        ))}
      </ul>
    </section>
  );
}
