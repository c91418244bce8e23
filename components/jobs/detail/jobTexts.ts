import { tx, txk } from '@/i18n/tx';
import { getCachedVesselPhoto } from '@/services/caches/vesselCache';
import type { JobPost } from '@/services/jobs/jobPost';
import type { Ship } from '@/services/ships/ship';
import { firstPicture } from '@/utils/firstPicture';
import { getFriendlyVesselType } from '@/utils/ships/vesselTypes';
import { voyageRegionLabel } from '@/utils/ships/voyageRegionLabel';
import { withUnit } from '@/utils/text/withUnit';

export const shortTitle = (title: string) => (title.length > 120 ? `${title.slice(0, 117)}...` : title);

export const shipPhotoOf = (job: JobPost, ship?: Ship) =>
  firstPicture(
    job.vesselPhotoUrl,
    job.vesselId && getCachedVesselPhoto(job.vesselId),
    ship?.photoUrl,
    job.shipPhotoUrl,
    job.photoUrl,
  );

function ageOf({ vesselAge }: JobPost, ship: Ship | undefined, now: Date) {
  const buildYear = ship?.buildYear;
  if (buildYear)
    return tx('{v1} Yıl ({buildYear})', { v1: now.getFullYear() - Number(buildYear), buildYear });
  return vesselAge ? tx('{vesselAge} Yıl', { vesselAge }) : '-';
}

export type ShipRow = readonly [label: string, value: string | number];

/** What a post and its ship's record tell of the ship. The record knows better. */
export function shipRows(job: JobPost, ship?: Ship, now = new Date()): ShipRow[] {
  const type = ship?.type || job.vesselType;
  return [
    [txk('Gemi Adı'), ship?.name || job.vesselName || '-'],
    [txk('Tipi'), type ? tx(getFriendlyVesselType(type)) : '-'],
    [txk('Ana Makine'), ship?.engineType || job.mainEngine || '-'],
    [txk('DWT / Tonaj'), ship?.dwt || job.vesselDwt || '-'],
    [txk('Gemi Yaşı'), ageOf(job, ship, now)],
    [txk('Bayrak'), ship?.nationality || job.vesselFlag || '-'],
    [txk('Sefer Bölgesi'), tx(voyageRegionLabel(job.voyageRegion))],
  ];
}

/** Only the ship's own record has them. */
export const measureRows = ({ length, breadth, grt, nrt, serviceSpeed }: Ship): ShipRow[] => [
  [txk('Tam Boy (LOA)'), withUnit(length, 'm')],
  [txk('Genişlik'), withUnit(breadth, 'm')],
  [txk('GRT / NRT'), `${grt || '-'} / ${nrt || '-'}`],
  [txk('Servis Hızı'), withUnit(serviceSpeed, 'Knots')],
];
