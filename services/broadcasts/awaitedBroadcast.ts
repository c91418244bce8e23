import { useSyncExternalStore } from 'react';

/** Raised until the backend has said whether there is an announcement: what opens by itself leaves it the first word. */
let isAwaited = false;
const listeners = new Set<() => void>();

export function setBroadcastAwaited(value: boolean) {
  if (value === isAwaited) return;
  isAwaited = value;
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsBroadcastAwaited = () =>
  useSyncExternalStore(
    subscribe,
    () => isAwaited,
    () => false,
  );
