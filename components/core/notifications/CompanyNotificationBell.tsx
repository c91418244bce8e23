import { useLive } from '@/services/backend/useLive';
import { newestNotificationsSource } from '@/services/notifications/newestNotifications';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { quietly } from '@/utils/quietly';
import { NotificationBell } from './NotificationBell';

type CompanyNotificationBellProps = {
  /** The owner's id, for staff too. */
  companyUid?: string;
  /** Of the icon, in pixels. */
  size?: number;
};

/** The company's notifications behind a bell, for the head of a page. */
export function CompanyNotificationBell({ companyUid, size }: CompanyNotificationBellProps) {
  const list = useLive(newestNotificationsSource, companyUid ?? null);
  const markRead = (read: readonly NotificationDocument[]) => {
    if (!companyUid) return;
    const ids = read.map(({ id }) => id);
    // Nobody waits for it: without a connection it would not end.
    import('@/services/notifications/notificationStore')
      .then((store) => store.changeNotifications(companyUid, { read: ids }))
      .catch(quietly);
  };
  return <NotificationBell list={list} markRead={markRead} size={size} />;
}
