import { Listeners } from '@/utils/Listeners';

const listeners = new Listeners();

/** For screens that guard against being left: the page is about to load again by itself, and that is allowed. */
export const onReload = listeners.subscribe;

export function reloadPage() {
  listeners.tell();
  location.reload();
}
