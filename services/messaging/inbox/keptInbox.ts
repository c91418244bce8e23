import { deviceStore } from '@/services/deviceStore';
import type { InboxEntry } from './inboxEntry';

const MOST = 300;

const isEntry = (value: Partial<InboxEntry> | null) =>
  typeof value?.id === 'string' && typeof value.name === 'string' && typeof value.words === 'string';

/** What an inbox showed last on this device; nothing when that cannot be read any more. */
export function readKeptInbox(key: string): readonly InboxEntry[] {
  const stored = deviceStore.readValue(key);
  return Array.isArray(stored) && stored.every(isEntry) ? stored : [];
}

/** The first of them: the device's memory is small. */
export const keepInbox = (key: string, entries: readonly InboxEntry[]) =>
  deviceStore.writeValue(key, entries.slice(0, MOST));
