import { isDesktopShell } from '@/services/desktop/keldoDesktop';
import type { Area } from './keptBuild';

/**
 * The one worker of this origin, which keeps the interface's files and receives pushes. None in the desktop program,
 * which has the files itself, and none where the browser forbids it.
 */
export async function startPageWorker(): Promise<ServiceWorkerRegistration | undefined> {
  if (!import.meta.env.PROD || isDesktopShell()) return undefined;
  try {
    await navigator.serviceWorker.register('/service-worker.js');
    return await navigator.serviceWorker.ready;
  } catch {
    return undefined;
  }
}

/** From now on this area opens without a connection too. */
export async function keepForOffline(area: Area) {
  (await startPageWorker())?.active?.postMessage({ keep: area });
}
