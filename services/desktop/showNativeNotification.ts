const REPEAT_PERIOD = 3_000;
let last = { key: '', time: 0 };

/** The same news often arrives twice, by a listener and by a push: within the period it is shown once. */
export function showNativeNotification(title: string, body: string, icon?: string, data?: unknown) {
  if (typeof window === 'undefined') return;
  const key = `${title}:${body}`;
  const time = Date.now();
  if (key === last.key && time - last.time < REPEAT_PERIOD) return;
  last = { key, time };
  if (!showInDesktop(title, body, icon)) showInBrowser(title, body, icon, data);
}

function showInDesktop(title: string, body: string, icon?: string): boolean {
  if (!globalThis.keldoDesktop?.showNotification) return false;
  try {
    globalThis.keldoDesktop.showNotification(title, body, icon).catch(() => {});
    return true;
  } catch {
    return false;
  }
}

function showInBrowser(title: string, body: string, icon?: string, data?: unknown) {
  try {
    if (Notification.permission !== 'granted') return;
    const notification = new Notification(title, { body, icon: icon || '/icon.png', data });
    notification.onclick = () => window.focus();
  } catch {
    // Some browsers know the word but show notifications only from a service worker.
  }
}
