/*
 * Shows the notifications in a popup with a fixed header and a scrolling list. It holds no state:
 * the list, the unread count and `open` come from HomeNotices, and presses, removals and closing
 * go back there through handlers. LoadState chooses between skeleton, empty text and the rows.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Bell, Trash2 } from 'lucide-react';
import { NotificationSkeleton } from '@/components/core/notifications/NotificationSkeleton';
import { Badge } from '@/components/ui/Badge';
import { CloseButton } from '@/components/ui/CloseButton';
import { EmptyState } from '@/components/ui/EmptyState';
import { IconButton } from '@/components/ui/IconButton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { LAYERS, WHOLE_WINDOW } from '@/components/ui/overlays/layers';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { LoadedList } from '@/utils/loading';
import { NoticeRow } from './NoticeRow';

/**
 * OverlayProps brings `open` and `onClose`, so the caller can spread one object into this panel
 * and into useOverlay.
 */
export type NotificationPanelProps = OverlayProps & {
  list: LoadedList<NotificationDocument>;
  /**
   * Given by the caller and not counted from `list`; the badge is left out at 0.
   */
  unreadCount: number;
  /**
   * Does not close the panel by itself. HomeNotices closes it in its own handler, without going
   * through onClose.
   */
  onPress: (notification: NotificationDocument) => void;
  /**
   * Takes a list, so that the bin in the header passes all items and a row passes only its own,
   * through the same path.
   */
  onRemove: (notifications: readonly NotificationDocument[]) => void;
};

/** Drops down from the bell of the home. */
export default function NotificationPanel(props: NotificationPanelProps) {
  const { open, onClose, list, unreadCount, onPress, onRemove } = props;
  // Only a change to closed is passed on, since opening is up to the caller. Closing is more than
  // hiding here: the onClose of HomeNotices also removes all notices but the profile views and
  // marks unread views as seen, so it must not be called just to rearrange windows. The header
  // keeps its height while the list shrinks and scrolls within the 60vh of the popup; without
  // min-h-0 the list could not become smaller than its rows.
  return (
    <Dialog.Root open={open} onOpenChange={(next) => !next && onClose()}>
      <Dialog.Portal>
        <Dialog.Backdrop
          className={`${WHOLE_WINDOW} bg-black/20 transition-opacity duration-180 starting:opacity-0 data-ending-style:opacity-0 dark:bg-black/50`}
          style={{ zIndex: LAYERS.sheet }}
        />
        <Dialog.Popup
          lang="tr"
          className="fixed top-[110px] right-5 flex max-h-[60vh] w-[min(85vw,380px)] origin-top-right flex-col overflow-hidden rounded-3xl bg-card text-ink shadow-panel outline-none transition-[opacity,scale] duration-180 ease-settle [--ground:var(--card)] starting:scale-95 starting:opacity-0 data-ending-style:scale-95 data-ending-style:opacity-0"
          style={{ zIndex: LAYERS.sheet }}
        >
          <header className="flex shrink-0 flex-wrap items-center gap-2 border-line border-b py-3 pr-3 pl-4.5">
            <Bell aria-hidden className="size-5 shrink-0 text-blue-600 cramped:hidden dark:text-blue-400" />
            <Dialog.Title className="text-panel">Bildirimler</Dialog.Title>
            {unreadCount > 0 && (
              <Badge tone="danger" className="cramped:order-last">
                {unreadCount} Yeni
              </Badge>
            )}
            <span className="ml-auto flex items-center gap-1">
              {list.items.length > 0 && (
                <IconButton
                  icon={Trash2}
                  label="Tüm bildirimleri sil"
                  tone="danger"
                  round
                  onClick={() => onRemove(list.items)}
                />
              )}
              <Dialog.Close render={<CloseButton />} />
            </span>
          </header>
          <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
            <LoadState
              list={list}
              skeleton={<NotificationSkeleton />}
              empty={<EmptyState icon={Bell} title="Henüz bildirim yok." />}
            >
              <ul className="divide-y divide-line">
                {list.items.map((notification, at) => (
                  <NoticeRow
                    key={notification.id}
                    notification={notification}
                    place={at}
                    onPress={() => onPress(notification)}
                    onRemove={() => onRemove([notification])}
                  />
                ))}
              </ul>
            </LoadState>
          </div>
        </Dialog.Popup>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
