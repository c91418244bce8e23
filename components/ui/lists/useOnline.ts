import { createContext, useContext, useSyncExternalStore } from 'react';

type Connection = { subscribe: (listener: () => void) => () => void; isConnected: () => boolean };

function subscribe(listener: () => void) {
  addEventListener('online', listener);
  addEventListener('offline', listener);
  return () => {
    removeEventListener('online', listener);
    removeEventListener('offline', listener);
  };
}

/** The device knows whether it has a network; the interface puts in its place who knows whether the backend answers. */
export const ConnectionContext = createContext<Connection>({
  subscribe,
  isConnected: () => navigator.onLine,
});

export function useOnline() {
  const { subscribe, isConnected } = useContext(ConnectionContext);
  return useSyncExternalStore(subscribe, isConnected, () => true);
}
