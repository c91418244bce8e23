import { StoredMap } from './StoredMap';

const photos = new StoredMap<string | null>(
  '@keldo_vessel_cache_1',
  // Entries have no age. "No photo" holds for this page only, or a photo added later would never show.
  (value): value is string => typeof value === 'string',
);

export const initVesselCache = async () => photos.load();
export const clearVesselCache = async () => photos.clear();

/** The address, null for a ship without a photo, undefined for one that was never asked about. */
export function getCachedVesselPhoto(shipId: string): string | null | undefined {
  const url = photos.get(shipId);
  return url?.startsWith('file://') ? null : url; // a file of the device that stored it
}
export const hasCachedVesselPhoto = (shipId: string) => photos.has(shipId);

/** Null only after the backend has answered. */
export const setCachedVesselPhoto = (shipId: string, url: string | null | undefined) =>
  photos.set(shipId, url || null);
