import type { LiveSource } from '@/services/liveData/useLive';
import type { Application } from './application';

/** The latest changed first. */
export type Handshakes = { handshakes: Application[]; loading: boolean };

export const handshakesSource: LiveSource<Handshakes> = {
  start: (companyUid) => ({ handshakes: [], loading: companyUid !== null }),
  load: async () => (await import('./watchHandshakes')).watchHandshakes,
  failed: { loading: false },
};
