import { getCachedLogo } from '@/services/caches/logoCache';
import { getCachedVesselPhoto } from '@/services/caches/vesselCache';
import type { Job } from './job';

/** A post as a list hands it to its card: with the company's logo and the ship's photo, if they are known. */
export type ListedJob = Job & {
  logo?: string;
  /** Older posts have these. */
  shipPhotoUrl?: string;
  photoUrl?: string;
  route?: string;
};

export const isWebAddress = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith('http');

export const companyNameOf = ({ companyName, company }: Job) => companyName || company;

/** The same object when the caches know nothing new, so that its card is not drawn again. */
export function withPictures(job: ListedJob): ListedJob {
  const cachedLogo = job.companyUid && getCachedLogo(job.companyUid);
  const logo = isWebAddress(cachedLogo) ? cachedLogo : job.companyLogo || job.logo;
  const cachedPhoto = job.vesselId ? getCachedVesselPhoto(job.vesselId) : null;
  const vesselPhotoUrl = job.vesselPhotoUrl || cachedPhoto || undefined;
  const isKnown = logo === job.logo && vesselPhotoUrl === (job.vesselPhotoUrl || undefined);
  return isKnown ? job : { ...job, logo, vesselPhotoUrl };
}
