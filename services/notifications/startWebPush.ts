import { storePushToken } from '@/services/account/accountStore';
import { app } from '@/services/backend/app';
import { showNativeNotification, showThrough } from '@/services/desktop/showNativeNotification';
import { startPageWorker } from '@/services/offline/pageWorker';
import { quietly } from '@/utils/quietly';
import { pushTexts } from './pushTexts';

/** Lets the backend push to this browser, until the returned function is called. */
export function startWebPush(uid: string, role?: string) {
  let isOver = false;
  let stop = () => {};

  async function start() {
    const { getMessaging, getToken, isSupported, onMessage } = await import('firebase/messaging');
    if (!(await isSupported()) || isOver) return;
    const messaging = getMessaging(app);
    if (Notification.permission === 'granted') {
      const worker = await startPageWorker();
      const token = await getToken(messaging, { serviceWorkerRegistration: worker }).catch(() => '');
      if (isOver) return;
      if (token) storePushToken(uid, role, token).catch(quietly);
      showThrough(worker);
    }
    if (isOver) return;
    stop = onMessage(messaging, (message) => {
      const { title = 'Keldo Videvida', body } = pushTexts(message);
      showNativeNotification(title, body, message.notification?.icon, message.data);
    });
  }
  start().catch(quietly); // the live list tells the news all the same

  return () => {
    isOver = true;
    stop();
  };
}
