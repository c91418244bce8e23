import { useSyncExternalStore } from 'react';
import { addresses } from '@/services/settings';

const never = () => () => {};

/** Where this interface is served. Unknown while pages are rendered ahead, so the first paint goes without it. */
export const WebAppHost = () =>
  useSyncExternalStore(
    never,
    () => new URL(addresses.webApp).host,
    () => '',
  );
