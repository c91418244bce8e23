import { getCachedVesselPhoto } from '@/services/caches/vesselCache';
import { getCachedLogo } from '@/services/company/logoCache';
import type { JobPost } from './jobPost';

export const isWebAddress = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith('http');

/**
 * A post with its company's logo and its ship's photo as far as the caches know them; the same object when they know
 * nothing new, so that its card is not drawn again.
 */
export function withPictures(job: JobPost): JobPost {
  const cachedLogo = job.companyUid && getCachedLogo(job.companyUid);
  const logo = isWebAddress(cachedLogo) ? cachedLogo : job.companyLogo || job.logo;
  const cachedPhoto = job.vesselId ? getCachedVesselPhoto(job.vesselId) : null;
  const vesselPhotoUrl = job.vesselPhotoUrl || cachedPhoto || undefined;
  const isKnown = logo === job.logo && vesselPhotoUrl === (job.vesselPhotoUrl || undefined);
  return isKnown ? job : { ...job, logo, vesselPhotoUrl };
}
