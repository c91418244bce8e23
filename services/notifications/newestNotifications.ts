import { listSource } from '@/services/backend/useLive';
import type { NotificationDocument } from './notificationDocument';

/** Those of a seafarer or a company, newest first, in pages. */
export const newestNotificationsSource = listSource<NotificationDocument>(
  async () => (await import('./notificationStore')).watchNewestNotifications,
);
