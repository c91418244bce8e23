import { Calendar, Globe, MapPin, Ship } from 'lucide-react';
import { Fact } from '@/components/ui/figures/Fact';
import { FactGrid } from '@/components/ui/figures/FactGrid';
import type { JobPost } from '@/services/jobs/jobPost';
import { getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import { voyageRegionLabel } from '@/utils/ships/voyageRegionLabel';
import { durationOf, placeOf } from './jobCardTexts';

const CAPITALS = 'text-[11px] tracking-[.02em] uppercase';
/** Turkish capitals would put a dot on their i. */
const ENGLISH = /\b(carrier|vessel|ship|boat|fishing)\b/i;

export function JobFacts({ job }: { job: JobPost }) {
  const vesselType = getFriendlyVesselType(job.vesselType);
  return (
    <FactGrid>
      <Fact icon={Ship} className={CAPITALS}>
        <span lang={ENGLISH.test(vesselType) ? 'en' : undefined}>{vesselType}</span>
      </Fact>
      <Fact icon={Calendar}>{durationOf(job)}</Fact>
      <Fact icon={MapPin}>{placeOf(job)}</Fact>
      <Fact icon={Globe} className={CAPITALS}>
        {voyageRegionLabel(job.voyageRegion)}
      </Fact>
    </FactGrid>
  );
}
