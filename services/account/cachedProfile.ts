import type { Profile } from './accountDocument';

const KEY = '@keldo_user_data_cache';

/** The last published profile of this device, which lets its owner work on without a connection. */
export function readCachedProfile(): Profile | null {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(KEY) ?? 'null');
    return typeof stored === 'object' && stored && !Array.isArray(stored) ? (stored as Profile) : null;
  } catch {
    return null;
  }
}

export function writeCachedProfile(profile: Profile) {
  try {
    localStorage.setItem(KEY, JSON.stringify(profile));
  } catch {
    // Without the cache there is only no offline start.
  }
}

export function removeCachedProfile() {
  try {
    localStorage.removeItem(KEY);
  } catch {
    // As above.
  }
}
