import type { LiveSource } from '@/services/liveData/useLive';
import type { CompanyNotification } from './companyNotification';

/** The newest of a company, newest first; null until the first answer. */
export const companyNotificationsSource: LiveSource<{ notifications: CompanyNotification[] | null }> = {
  start: (companyUid) => ({ notifications: companyUid ? null : [] }),
  load: async () => (await import('./companyNotificationStore')).watchCompanyNotifications,
  failed: { notifications: [] },
};
