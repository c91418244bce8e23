import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/Listeners';

/** Raised until the backend has said whether there is an announcement: what opens by itself leaves it the first word. */
let isAwaited = false;
const listeners = new Listeners();

export function setBroadcastAwaited(value: boolean) {
  if (value === isAwaited) return;
  isAwaited = value;
  listeners.tell();
}

export const useIsBroadcastAwaited = () =>
  useSyncExternalStore(
    listeners.subscribe,
    () => isAwaited,
    () => false,
  );
