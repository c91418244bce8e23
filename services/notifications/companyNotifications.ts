import type { LiveSource } from '@/services/liveData/useLive';
import type { NotificationDocument } from './notificationDocument';

/** The newest of a company, newest first; null until the first answer. */
export const companyNotificationsSource: LiveSource<{ notifications: NotificationDocument[] | null }> = {
  start: (companyUid) => ({ notifications: companyUid ? null : [] }),
  load: async () => (await import('./companyNotificationStore')).watchCompanyNotifications,
  failed: { notifications: [] },
};
