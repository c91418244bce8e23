import { pendingMessages } from './pendingMessages';
import { hasUnsentDeletions } from './unsentDeletions';

/** Fetches the backend's clients only when there is something to send. */
export async function sendWhatWaits(): Promise<void> {
  if (pendingMessages().length === 0 && !hasUnsentDeletions()) return;
  const { flushPendingMessages } = await import('./flushPendingMessages');
  await flushPendingMessages();
}
