import { type LiveSource, listSource } from '@/services/backend/useLive';
import type { Application } from './application';

/** The latest changed first. */
export const handshakesSource = listSource<Application>(
  async () => (await import('./watchHandshakes')).watchHandshakes,
);

/** Only how many there are. */
export const handshakeCountSource: LiveSource<{ counted: number }> = {
  start: () => ({ counted: 0 }),
  load: async () => (await import('./countInterviews')).countAllInterviews,
};
