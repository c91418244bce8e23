import { useSyncExternalStore } from 'react';
import { deviceStore } from '@/services/deviceStore';
import { untilLoaded } from '@/utils/keepTrying';
import { Listeners } from '@/utils/Listeners';
import { waitAtMost } from '@/utils/waitAtMost';

// Devices go minutes wrong. Whatever two people share, as a chess clock, goes by the server's time.

const PATIENCE = 5000;
const KEY = 'keldo:serverOffset';

/** Until the server tells, the clock counts as being as wrong as at the last visit. */
let offset = Number(deviceStore.read(KEY)) || 0;
const listeners = new Listeners();
let known: Promise<void> | undefined;
let refresh = () => {};

/** More than two readings of the same clocks differ by. */
const JUMP = 1000;
/** Changes when somebody sets the device's clock, and on most devices when it sleeps. */
const drift = () => Date.now() - performance.now();
let lastDrift = drift();

/** Its client stays out of every page's first load. The database tells the difference at each new connection. */
async function follow() {
  const { followServerOffset, reconnect } = await untilLoaded(() => import('./serverOffset'));
  refresh = reconnect;
  await new Promise<void>((resolve) =>
    followServerOffset((told) => {
      offset = told;
      deviceStore.write(KEY, String(told));
      lastDrift = drift();
      listeners.tell();
      resolve();
    }),
  );
}
const learn = () => {
  known ??= follow();
  return known;
};

/** Milliseconds since 1970, as far as is known: `askServerTime` and shown clocks have the server tell. */
export function serverNow(): number {
  if (Math.abs(drift() - lastDrift) > JUMP) {
    lastDrift = drift();
    refresh();
  }
  return Date.now() + offset;
}

/** For what is decided once. Without an answer the device's clock has to do. */
export async function askServerTime(): Promise<number> {
  await waitAtMost(learn(), PATIENCE);
  return serverNow();
}

function subscribe(listener: () => void) {
  void learn();
  return listeners.subscribe(listener);
}

/** `serverNow` for a shown clock, which is drawn anew when the server's time becomes known. */
export function useServerTime() {
  useSyncExternalStore(subscribe, () => offset);
  return serverNow;
}
