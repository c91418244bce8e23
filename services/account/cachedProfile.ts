import { deviceStore } from '@/services/deviceStore';
import type { Profile } from './accountDocument';

const KEY = '@keldo_user_data_cache';

/** The last published profile of this device, which lets its owner work on without a connection. */
export function readCachedProfile(): Profile | null {
  const stored = deviceStore.readValue(KEY);
  return typeof stored === 'object' && !Array.isArray(stored) ? (stored as Profile | null) : null;
}

export const writeCachedProfile = (profile: Profile) => deviceStore.writeValue(KEY, profile);
export const removeCachedProfile = () => deviceStore.remove(KEY);
