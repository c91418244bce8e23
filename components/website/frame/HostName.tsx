import { useSyncExternalStore } from 'react';
import { addresses } from '@/services/settings';

const never = () => () => {};

/** Where the interface or the operator's site is served. Unknown while pages are rendered ahead, so the first paint goes without it. */
export const HostName = ({ of }: { of: 'webApp' | 'publicSite' }) =>
  useSyncExternalStore(
    never,
    () => new URL(addresses[of]).host,
    () => '',
  );
