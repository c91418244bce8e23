import { deviceStore } from '@/services/deviceStore';
import type { Profile } from './accountDocument';

const KEY = '@keldo_user_data_cache';
const HOME_PICTURE = 'keldo:home:picture';
export const HOME_FIGURES = 'keldo:home:figures';

/** The last published profile of this device, which lets its owner work on without a connection. */
export function readCachedProfile(): Profile | null {
  const stored = deviceStore.readValue(KEY);
  return typeof stored === 'object' && !Array.isArray(stored) ? (stored as Profile | null) : null;
}

export const writeCachedProfile = (profile: Profile) => deviceStore.writeValue(KEY, profile);

/** Markup of this account's home as it was last seen. Who has signed out meanwhile leaves none. */
export function keepHomePicture(uid: string, html: string) {
  if (readCachedProfile()?.uid === uid) deviceStore.writeValue(HOME_PICTURE, { uid, html });
}
