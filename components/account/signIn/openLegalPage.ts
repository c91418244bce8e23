import { addresses } from '@/services/settings';

/** In a window of its own: what has been typed here stays. The desktop program hands it to the system's browser. */
export const openLegalPage = (path: string) =>
  void window.open(`${addresses.webApp}${path}`, '_blank', 'noopener');
