import { resolveNotificationPath } from '@/utils/resolveNotificationPath';
import { type PushMessage, pushTexts } from './pushTexts';

const ICON = '/icon.png';

/** What the worker gives to `showNotification`. The tag replaces what an open page has shown of the same news. */
export function notificationFor(message: PushMessage): [title: string, options: NotificationOptions] {
  const { title = 'Keldo Kariyer', body } = pushTexts(message);
  const { data } = message;
  return [title, { body, icon: ICON, badge: ICON, data, tag: data?.notificationId }];
}

/** The address that a press on a notification opens: always one of our own, written as the router writes it. */
export function addressFor(data: PushMessage['data'], origin: string): string {
  const { url = '', role } = data ?? {};
  const isPageAddress = url !== '' && !url.startsWith('keldomobile:');
  const path = isPageAddress ? url : (resolveNotificationPath(data, role) ?? '/');
  if (!URL.canParse(path, origin)) return `${origin}/`;
  const address = new URL(path, origin);
  if (address.origin !== origin) return `${origin}/`;
  address.pathname = address.pathname.replace(/^\/\(\w+\)(?=\/.)/, '');
  return address.href;
}

type Window = { url: string; focus?: () => Promise<unknown> };
type Windows = {
  matchAll: (options: { type: 'window'; includeUncontrolled: true }) => Promise<readonly Window[]>;
  openWindow?: (address: string) => Promise<unknown>;
};

/** Brings the window at the address to the front, or opens one there. */
export async function showAddress(address: string, windows: Windows) {
  const open = await windows.matchAll({ type: 'window', includeUncontrolled: true });
  const there = open.find(({ url, focus }) => url === address && focus);
  await (there ? there.focus?.() : windows.openWindow?.(address));
}
