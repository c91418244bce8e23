import { reloadPage } from '@/services/reloadPage';
import { leftPage } from './wantedPage';

const PATIENCE = 4_000;

/** Whether the page would come: kept by its worker, or over the line. */
const isThere = async () =>
  Boolean(await globalThis.caches?.match('/')) ||
  (await fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(PATIENCE) })).ok;

/**
 * For somebody who has just left: loads the page again, if there is one to load. Without a line the browser might show
 * its own failure instead.
 */
export async function loadAnew(role?: string): Promise<boolean> {
  leftPage.remember(role);
  if (!(await isThere().catch(() => false))) return false;
  reloadPage();
  return true;
}
