import { useMemo, useSyncExternalStore } from 'react';
import { useConnected } from './connection';

/** What some browsers tell about the line. */
type NetworkInformation = EventTarget & { type?: string; effectiveType?: string };
const line = () => (globalThis.navigator as Navigator & { connection?: NetworkInformation })?.connection;

/** A mobile line of the second generation; browsers name the slowest of them "slow-2g". */
export const isSlowLine = ({
  type,
  effectiveType,
}: Pick<NetworkInformation, 'type' | 'effectiveType'> = {}) =>
  type === 'cellular' && (effectiveType === '2g' || effectiveType === 'slow-2g');

function subscribeLine(listener: () => void) {
  const connection = line();
  connection?.addEventListener('change', listener);
  return () => connection?.removeEventListener('change', listener);
}

/** Whether the backend answers, and whether the line to it is a very slow one. */
export function useNetworkStatus() {
  const isOnline = useConnected();
  const isLowBandwidth = useSyncExternalStore(
    subscribeLine,
    () => isSlowLine(line()),
    () => false,
  );
  return useMemo(() => ({ isOnline, isLowBandwidth }), [isOnline, isLowBandwidth]);
}
