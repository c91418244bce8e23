import type { LiveSource } from '@/services/liveData/useLive';
import type { NotificationDocument } from './notificationDocument';

/** The newest of a seafarer or a company, newest first; null until the first answer. */
export const newestNotificationsSource: LiveSource<{ notifications: NotificationDocument[] | null }> = {
  start: (uid) => ({ notifications: uid ? null : [] }),
  load: async () => (await import('./notificationStore')).watchNewestNotifications,
  failed: { notifications: [] },
};
