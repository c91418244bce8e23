import { hasCachedVesselPhoto, setCachedVesselPhoto } from '@/services/caches/vesselCache';
import { fetchCompany } from '@/services/company/fetchCompany';
import { hasCachedLogo, isLogoFresh } from '@/services/company/logoCache';

/** Puts the logos that the cards on screen still lack into the cache. */
export async function loadCompanyLogos(companyIds: readonly string[]): Promise<void> {
  const missing = new Set(companyIds.filter((id) => !hasCachedLogo(id) || !isLogoFresh(id)));
  await Promise.allSettled([...missing].map(fetchCompany));
}

export async function loadVesselPhotos(shipIds: readonly string[]): Promise<void> {
  const missing = shipIds.filter((id) => !hasCachedVesselPhoto(id));
  if (missing.length === 0) return; // and the document client need not be there
  const { fetchDocsOrNull } = await import('@/services/backend/inQueries');
  for (const [id, ship] of await fetchDocsOrNull('ships', missing)) setCachedVesselPhoto(id, ship?.photoUrl);
}
