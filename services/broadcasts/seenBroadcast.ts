import type { Broadcast } from './broadcast';

const KEY = '@keldo_last_broadcast_id';

/** Only the newest broadcast is ever shown, so one id tells what this device has seen. */
export function wasSeen({ id }: Broadcast) {
  try {
    return localStorage.getItem(KEY) === id;
  } catch {
    return false;
  }
}

export function markSeen({ id }: Broadcast) {
  try {
    localStorage.setItem(KEY, id);
  } catch {
    // It then comes again at the next start.
  }
}
