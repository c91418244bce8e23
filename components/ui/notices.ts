import { Listeners } from '@/utils/Listeners';

export type NoticeTone = 'ok' | 'blue' | 'warn' | 'danger';
export type Notice = {
  id: number;
  text: string;
  tone: NoticeTone;
  action?: { label: string; onPress: () => void };
};

let queue: readonly Notice[] = [];
let lastId = 0;
const listeners = new Listeners();

function setQueue(next: readonly Notice[]) {
  queue = next;
  listeners.tell();
}

/** Shows a line of text for some seconds, after those that wait already. Nothing in it may need an answer. */
export function showNotice(text: string, { tone = 'ok', action }: Partial<Omit<Notice, 'id' | 'text'>> = {}) {
  if (queue.at(-1)?.text === text) return; // a second press on the same button
  setQueue([...queue, { id: ++lastId, text, tone, action }]);
}

export const removeNotice = (id: number) => setQueue(queue.filter((notice) => notice.id !== id));

export const firstNotice = () => queue[0];
export const subscribeToNotices = listeners.subscribe;
