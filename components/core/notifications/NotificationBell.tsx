/*
 * Turns a list of notifications into a bell with a count, and opens the drawer for it. The unread
 * count is worked out from the list at each render and feeds the label, the badge, the shake and
 * the drawer, so they agree. Marking as read is left to the caller; the count falls once the list
 * it passes in has changed.
 */
import { Bell } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { onDemand, usePreload } from '@/components/ui/onDemand';
import { useOverlay } from '@/components/ui/overlays/useOverlay';
import { Pressable } from '@/components/ui/Pressable';
import { tx } from '@/i18n/tx';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import type { LoadedList } from '@/utils/loading';
import type { NotificationDrawerProps } from './NotificationDrawer';

const NotificationDrawer = onDemand<NotificationDrawerProps>(() => import('./NotificationDrawer'));

type NotificationBellProps = {
  /** Newest first. */
  list: LoadedList<NotificationDocument>;
  markRead: (read: readonly NotificationDocument[]) => void;
  size?: number;
};

/** Shakes when something new came, and opens the list. */
export function NotificationBell({ list, markRead, size = 20 }: NotificationBellProps) {
  const unreadCount = list.items.filter(isUnread).length;
  const icon = useShake(unreadCount);
  const [open, setOpen] = useState(false);
  const onClose = () => setOpen(false);
  // Whether the drawer is mounted is separate from open: one that is still drawn gets open as
  // false and can play its way out.
  const isDrawn = useOverlay({ open, onClose });
  usePreload(NotificationDrawer);
  // Two unread give the label "Bildirimler, 2 yeni bildirim"; with none the title stands alone.
  const news = unreadCount > 0 ? `, ${tx('{unreadCount} yeni bildirim', { unreadCount })}` : '';
  return (
    <>
      <Pressable
        aria-label={tx('Bildirimler') + news}
        aria-haspopup="dialog"
        aria-expanded={open}
        onClick={() => setOpen(true)}
        className="touch press grid size-10 shrink-0 place-items-center rounded-full border border-slate-200 bg-white text-neutral-950 hover:bg-slate-50 dark:border-neutral-800 dark:bg-neutral-900 dark:text-slate-100 dark:hover:bg-neutral-800"
      >
        <span ref={icon} className="origin-top">
          <Bell aria-hidden size={size} />
        </span>
        {unreadCount > 0 && (
          <span className="absolute -top-1 -right-1 grid min-h-[max(18px,1.6em)] min-w-[max(18px,1.6em)] place-items-center rounded-full border-2 border-white bg-red-500 px-0.5 font-bold text-[min(9px,3.4vw)]/none text-white tabular-nums dark:border-neutral-950">
            {unreadCount}
          </span>
        )}
      </Pressable>
      {isDrawn && (
        <NotificationDrawer
          open={open}
          onClose={onClose}
          list={list}
          unreadCount={unreadCount}
          markRead={markRead}
        />
      )}
    </>
  );
}

const SWING = [0, 12, -12, 12, 0].map((angle) => `rotate(${angle}deg)`);
/**
 * One time for each angle. Divided by 300 they become the offsets 0, 0.27, 0.53, 0.8 and 1, so the
 * last swing back is the shortest, 60 ms.
 */
const SWING_TIMES = [0, 80, 160, 240, 300];
const SWING_DURATION = 300;

/** Shakes the element whenever the count has risen. */
function useShake(count: number) {
  const element = useRef<HTMLSpanElement>(null);
  // Starts at 0, so unread ones that are there at the first load shake the bell too.
  const lastSeen = useRef(0);
  useEffect(() => {
    const hasRisen = count > lastSeen.current;
    // Stored on a fall as well: in 3, 1, 2 the last step counts as a rise.
    lastSeen.current = count;
    if (!hasRisen || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const offset = SWING_TIMES.map((time) => time / SWING_DURATION);
    element.current?.animate({ transform: SWING, offset }, SWING_DURATION);
  }, [count]);
  return element;
}
