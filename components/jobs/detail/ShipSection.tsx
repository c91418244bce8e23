import { Picture } from '@/components/ui/Picture';
import { tx } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { isWebAddress } from '@/services/jobs/withPictures';
import type { Ship } from '@/services/ships/ship';
import { firstPicture } from '@/utils/firstPicture';
import { JobSection } from './JobSection';
import { measureRows, type ShipRow, shipRows } from './jobTexts';

/** The ship's particulars, as far as the post or the ship's record has any. */
export function ShipSection({ job, ship }: { job: JobPost; ship?: Ship }) {
  if (!ship && !job.vesselAge && !job.mainEngine && !job.vesselDwt) return null;
  const photo = firstPicture(ship?.photoUrl);
  return (
    <JobSection
      title={tx('Gemi Özellikleri')}
      subtitle={tx('Teknik Detaylar')}
      aside={
        ship?.imo && (
          <span className="shrink-0 rounded-full bg-surface-hover px-3 font-semibold text-caption/7 text-ink-sub">
            IMO {ship.imo}
          </span>
        )
      }
    >
      <Rows rows={shipRows(job, ship)} />
      {ship && (
        <div className="mt-3 border-line border-t pt-3">
          <Rows rows={measureRows(ship)} />
        </div>
      )}
      {isWebAddress(photo) && !job.vesselPhotoUrl && (
        <Picture src={photo} className="mt-4 h-50 w-full rounded-2xl object-cover" fallback={null} />
      )}
    </JobSection>
  );
}

const Rows = ({ rows }: { rows: readonly ShipRow[] }) => (
  <dl className="grid gap-x-10 md:grid-cols-2">
    {rows.map(([label, value]) => (
      <div key={label} className="flex justify-between gap-4 py-2 text-sm">
        <dt className="shrink-0 text-ink-sub">{tx(label)}</dt>
        <dd className="wrap-break-word min-w-0 text-right font-semibold">{value}</dd>
      </div>
    ))}
  </dl>
);
