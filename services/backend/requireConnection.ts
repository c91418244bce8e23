import { tx } from '@/i18n/tx';
import { checkConnection } from './connection';

/** Fails without a connection, where a write would neither end nor fail. The message may be shown. */
export async function requireConnection() {
  if (!(await checkConnection())) throw new Error(tx('İnternet bağlantısı yok'));
}
