import { quietly } from '@/utils/quietly';

const REPEAT_PERIOD = 3_000;
let last = { key: '', time: 0 };

/** `url` and the fields of a push message choose what a press opens. */
export type NotificationData = { notificationId?: string; url?: string; [field: string]: unknown };

let worker: ServiceWorkerRegistration | undefined;
/**
 * Once the push worker runs, it shows the page's notifications too: only among its own does the browser
 * replace one by its tag, when the same news reaches another tab or comes again as a push.
 */
export const showThrough = (registration: ServiceWorkerRegistration | undefined) => {
  worker = registration;
};

/**
 * The same news often arrives twice, by a listener and by a push: within the period it is shown once. `open` leads
 * this page to the data's address.
 */
export function showNativeNotification(
  title: string,
  body: string,
  icon?: string,
  data?: NotificationData,
  open?: (address: string) => void,
) {
  if (typeof window === 'undefined') return;
  const key = `${title}:${body}`;
  const time = Date.now();
  if (key === last.key && time - last.time < REPEAT_PERIOD) return;
  last = { key, time };
  if (!showInDesktop(title, body, icon)) showInBrowser(title, body, icon, data, open);
}

function showInDesktop(title: string, body: string, icon?: string): boolean {
  if (!globalThis.keldoDesktop?.showNotification) return false;
  try {
    globalThis.keldoDesktop.showNotification(title, body, icon).catch(quietly);
    return true;
  } catch {
    return false;
  }
}

function showInBrowser(...[title, body, icon, data, open]: Parameters<typeof showNativeNotification>) {
  try {
    if (Notification.permission !== 'granted') return;
    const options = { body, icon: icon || '/icon.png', data, tag: data?.notificationId };
    if (worker) {
      // Without an address of its own a press leads to this page, not to a second copy of the program.
      const target = { ...data, url: data?.url ?? location.href };
      worker.showNotification(title, { ...options, data: target }).catch(quietly);
      return;
    }
    const notification = new Notification(title, options);
    notification.onclick = () => {
      window.focus();
      if (data?.url) open?.(data.url);
    };
  } catch {
    // Some browsers know the word but show notifications only from a service worker.
  }
}
