/*
 * Shows the notifications in a panel that slides in from the right. It holds no copy of the list:
 * rows, header and the button for all of them are drawn from the props, and reading is reported
 * through markRead. A press on a row goes through follow, which marks it, closes the panel and,
 * after that has left, changes the screen. LoadState stands between the list and the rows and is
 * given the skeleton and the empty state.
 */
import { Drawer } from '@base-ui/react/drawer';
import { Bell, CheckCheck } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { useRouter } from '@/router';
import { companyNotificationPath } from '@/services/notifications/companyNotification';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import type { LoadedList } from '@/utils/loading';
import { NotificationRow } from './NotificationRow';
import { NotificationSkeleton } from './NotificationSkeleton';

export type NotificationDrawerProps = OverlayProps & {
  list: LoadedList<NotificationDocument>;
  /**
   * Comes from the bell, which counts the same list. At 0 the line under the title and the button
   * for all both go.
   */
  unreadCount: number;
  /**
   * Gets the documents to mark: the pressed one, or the unread ones among those in list.
   */
  markRead: (read: readonly NotificationDocument[]) => void;
};

/** The drawer is out of the way before the screen behind it changes. */
const LEAVE_TIME = 280;

export default function NotificationDrawer({
  open,
  onClose,
  list,
  unreadCount,
  markRead,
}: NotificationDrawerProps) {
  const router = useRouter();
  // A ref, since the timer must outlive renders and setting it should redraw nothing.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting cancels a pending change of screen, so the drawer has to stay mounted for 280 ms
  // after onClose, or the press leads nowhere.
  useEffect(() => () => clearTimeout(leaving.current), []);
  const follow = (notification: NotificationDocument) => {
    markRead([notification]);
    onClose();
    // The path is worked out now and handed to push when the timer ends. The panel needs 240 ms to
    // leave, which the 280 ms cover.
    leaving.current = setTimeout(router.push, LEAVE_TIME, companyNotificationPath(notification));
  };

  // The bell owns open, so the drawer only reports closing and ignores requests to open. During a
  // swipe the durations are 0 and the panel follows the swipe variables directly; at a progress of
  // 0.25 the backdrop has 0.75 of its opacity.
  return (
    <Drawer.Root open={open} onOpenChange={(next) => !next && onClose()} swipeDirection="right">
      <Drawer.Portal>
        <Drawer.Backdrop
          className={`${WHOLE_WINDOW} bg-slate-900/50 opacity-[calc(1-var(--drawer-swipe-progress,0))] transition-opacity duration-320 starting:opacity-0 data-ending-style:opacity-0 data-ending-style:duration-240 data-swiping:duration-0`}
          style={{ zIndex: LAYERS.sheet }}
        />
        <Drawer.Viewport className={`${WHOLE_WINDOW} flex justify-end`} style={{ zIndex: LAYERS.sheet }}>
          <Drawer.Popup className="transform-[translateX(var(--drawer-swipe-movement-x,0px))] flex h-full w-full max-w-[420px] flex-col bg-surface pt-[env(safe-area-inset-top)] text-ink shadow-panel outline-none transition-[translate,transform] duration-320 ease-settle starting:translate-x-full data-ending-style:translate-x-full data-ending-style:duration-240 data-swiping:duration-0">
            <header className="flex shrink-0 items-center gap-3 border-line border-b py-3.5 pr-4 pl-4.5">
              <Drawer.Close render={<CloseButton />} />
              <div className="min-w-0 flex-1">
                <Drawer.Title className="text-panel">{tx('Bildirimler')}</Drawer.Title>
                {unreadCount > 0 && (
                  <p className="font-medium text-blue-600 text-caption dark:text-blue-400">
                    {tx('{unreadCount} yeni bildirim', { unreadCount })}
                  </p>
                )}
              </div>
              {unreadCount > 0 && (
                <Button
                  size="sm"
                  tone="soft"
                  icon={CheckCheck}
                  onClick={() => markRead(list.items.filter(isUnread))}
                >
                  {tx('Tümünü oku')}
                </Button>
              )}
            </header>
            <Drawer.Content className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-2 pt-2 pb-[calc(20px+max(20px,env(safe-area-inset-bottom)))]">
              <LoadState
                list={list}
                skeleton={<NotificationSkeleton />}
                empty={
                  <EmptyState
                    icon={Bell}
                    title={tx('Henüz bildirim yok')}
                    description={tx('Yeni başvurular, mesajlar ve güncellemeler burada görünecek.')}
                  />
                }
              >
                <ul className="space-y-1">
                  {list.items.map((notification) => (
                    <li key={notification.id}>
                      <NotificationRow notification={notification} onPress={() => follow(notification)} />
                    </li>
                  ))}
                </ul>
              </LoadState>
            </Drawer.Content>
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  );
}
