import { deviceStore } from '@/services/deviceStore';
import { Listeners } from '@/utils/Listeners';

const KEY = '@keldo_read_news_v1';
const MOST = 500;

function readStored(): string[] | null {
  const stored = deviceStore.readValue(KEY);
  return Array.isArray(stored) ? stored : null;
}

let ids: ReadonlySet<string> = new Set(readStored());
const listeners = new Listeners();

function publish(next: ReadonlySet<string>) {
  ids = next;
  listeners.tell();
}

/** The items that were opened on this device, the newest 500: the same for every screen that shows them. */
export const readNews = {
  getIds: () => ids,
  subscribe: listeners.subscribe,

  mark(id: string) {
    const stored = readStored() ?? [];
    if (stored.includes(id)) return;
    deviceStore.writeValue(KEY, [...stored, id].slice(-MOST));
    publish(new Set([...stored, id]));
  },

  /** Another window may have marked some. */
  reload() {
    const stored = readStored();
    if (!stored) return;
    const next = new Set(stored);
    if (next.size !== ids.size || stored.some((id) => !ids.has(id))) publish(next);
  },
};
