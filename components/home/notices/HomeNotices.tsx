import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { useRouter } from '@/router';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import { resolveNotificationPath } from '@/utils/resolveNotificationPath';
import type { NotificationPanelProps } from './NotificationPanel';
import type { ProfileViewsDialogProps } from './ProfileViewsDialog';
import { isProfileView, type useHomeNotices } from './useHomeNotices';

const NotificationPanel = onDemand<NotificationPanelProps>(() => import('./NotificationPanel'));
const ProfileViewsDialog = onDemand<ProfileViewsDialogProps>(() => import('./ProfileViewsDialog'));

/** The panel is out of the way before the next window opens. */
const LEAVE_TIME = 300;

export type NoticeWindow = 'panel' | 'views' | null;

export type HomeNoticesProps = {
  notices: ReturnType<typeof useHomeNotices>;
  role: string | undefined;
  opened: NoticeWindow;
  onOpen: (opened: NoticeWindow) => void;
};

const idsOf = (notifications: readonly NotificationDocument[]) => notifications.map(({ id }) => id);

/** The list behind the bell, and who has looked at the profile. */
export default function HomeNotices({ notices, role, opened, onOpen }: HomeNoticesProps) {
  const { list, unreadCount, views, change } = notices;
  const router = useRouter();
  usePreload(NotificationPanel);
  const remove = (gone: readonly NotificationDocument[]) => change({ removed: idsOf(gone) });

  /** Who has seen the list is done with it; only the profile views stay. */
  const closePanel = () => {
    onOpen(null);
    const seen = idsOf(views.filter(isUnread));
    const removed = idsOf(list.items.filter((notification) => !isProfileView(notification)));
    if (seen.length + removed.length > 0) change({ seen, removed });
  };
  const follow = (notification: NotificationDocument) => {
    onOpen(null);
    const { id } = notification;
    if (isProfileView(notification)) {
      change({ seen: [id] });
      setTimeout(onOpen, LEAVE_TIME, 'views');
      return;
    }
    change({ removed: [id] });
    const path = resolveNotificationPath(notification, role);
    // Only once the panel is closed: one that is left open counts as read to the end.
    if (path) setTimeout(router.push, 0, path);
  };

  const panel = { open: opened === 'panel', onClose: closePanel };
  const viewsWindow = { open: opened === 'views', onClose: () => onOpen(null) };
  const hasPanel = useOverlay(panel);
  const hasViewsWindow = useOverlay(viewsWindow);
  return (
    <>
      {hasPanel && (
        <NotificationPanel
          {...panel}
          list={list}
          unreadCount={unreadCount}
          onPress={follow}
          onRemove={remove}
        />
      )}
      {hasViewsWindow && (
        <ProfileViewsDialog {...viewsWindow} list={{ ...list, items: views }} onRemove={remove} />
      )}
    </>
  );
}
