import { useLive } from '@/services/liveData/useLive';
import { companyNotificationsSource } from '@/services/notifications/companyNotifications';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { NotificationBell } from './NotificationBell';

type CompanyNotificationBellProps = {
  /** The owner's id, for staff too. */
  companyUid?: string;
  /** Of the icon, in pixels. */
  size?: number;
};

/** The company's notifications behind a bell, for the head of a page. */
export function CompanyNotificationBell({ companyUid, size }: CompanyNotificationBellProps) {
  const { notifications } = useLive(companyNotificationsSource, companyUid ?? null);
  const markRead = (read: readonly NotificationDocument[]) => {
    if (!companyUid) return;
    const ids = read.map(({ id }) => id);
    // Nobody waits for it: without a connection it would not end.
    import('@/services/notifications/companyNotificationStore')
      .then((store) => store.markNotificationsRead(companyUid, ids))
      .catch(() => {});
  };
  return <NotificationBell notifications={notifications} markRead={markRead} size={size} />;
}
