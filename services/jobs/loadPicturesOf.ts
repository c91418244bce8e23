import type { JobPost } from './jobPost';
import { loadCompanyLogos, loadVesselPhotos } from './loadPictures';

/** Puts the logos and photos that these posts lack into the caches. Never fails. */
export async function loadPicturesOf(jobs: readonly JobPost[]) {
  const companies = new Map(jobs.toReversed().map((job) => [job.companyUid, job.companyLogo]));
  const withoutLogo = [...companies].flatMap(([uid, logo]) => (uid && !logo ? [uid] : []));
  const withoutPhoto = jobs.flatMap(({ vesselId, vesselPhotoUrl, shipPhotoUrl, photoUrl }) =>
    vesselId && !vesselPhotoUrl && !shipPhotoUrl && !photoUrl ? [vesselId] : [],
  );
  await Promise.allSettled([loadCompanyLogos(withoutLogo), loadVesselPhotos(withoutPhoto)]);
}
