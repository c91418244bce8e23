import { fetchDocsOrNull } from '@/services/backend/inQueries';
import { hasCachedLogo, isLogoFresh, setCachedLogo } from './logoCache';
import { hasCachedVesselPhoto, setCachedVesselPhoto } from './vesselCache';

/** Puts the logos that the cards on screen still lack into the cache. */
export async function loadCompanyLogos(companyIds: readonly string[]): Promise<void> {
  const missing = companyIds.filter((id) => !hasCachedLogo(id) || !isLogoFresh(id));
  for (const [id, account] of await fetchDocsOrNull('users', missing))
    setCachedLogo(id, account?.photoURL || account?.logo || account?.logoURL);
}

export async function loadVesselPhotos(shipIds: readonly string[]): Promise<void> {
  const missing = shipIds.filter((id) => !hasCachedVesselPhoto(id));
  for (const [id, ship] of await fetchDocsOrNull('ships', missing)) setCachedVesselPhoto(id, ship?.photoUrl);
}
