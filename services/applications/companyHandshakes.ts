import { listSource } from '@/services/backend/useLive';
import type { Application } from './application';

/** The latest changed first. */
export const handshakesSource = listSource<Application>(
  async () => (await import('./watchHandshakes')).watchHandshakes,
);
