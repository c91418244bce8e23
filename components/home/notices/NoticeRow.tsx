/*
 * Draws one notification as a list row with icon, text, time and a delete button. The whole row
 * can be pressed through a layer of its own, and the row changes nothing itself: it only calls the
 * handlers it was given. Whether the notification is unread decides the tint, the mark on the icon
 * and the weight of the title.
 */
import { Trash2 } from 'lucide-react';
import { useId } from 'react';
import { NotificationIcon } from '@/components/core/notifications/NotificationIcon';
import { Count } from '@/components/ui/Count';
import { IconButton } from '@/components/ui/IconButton';
import { appear } from '@/components/ui/motion/entrance';
import { PressLayer } from '@/components/ui/PressLayer';
import { dateInFigures } from '@/i18n/tarihMetni';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import { readTime } from '@/utils/dates/readTime';
import type { NotificationKind } from '@/utils/notificationKinds';

/** Says where a press leads. */
const WAYS: Partial<Record<NotificationKind, string>> = {
  handshake_request: '⚓ Başvurularıma Git >',
  offer_sent: '📄 Başvurularıma Git >',
};

const MOMENT = {
  day: '2-digit',
  month: '2-digit',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
} as const;
const FADE = 240;
const STEP = 50;
/** Rows below the panel's edge need not be waited for. */
const MOST_STEPS = 8;

/**
 * The handlers take no arguments, as the list has already bound them to this notification.
 */
type NoticeRowProps = {
  notification: NotificationDocument;
  /** From the top: each row comes a little after the one above it. */
  place: number;
  onPress: () => void;
  onRemove: () => void;
};

export function NoticeRow({ notification, place, onPress, onRemove }: NoticeRowProps) {
  const { type, title, body, message, createdAt } = notification;
  // Stays undefined for a missing type or one without an entry in WAYS, and then no hint is drawn.
  const way = type && WAYS[type];
  // One id serves two controls: the title names the press layer and describes the delete button,
  // so that equal buttons in a long list can be told apart by a screen reader.
  const titleId = useId();
  const unread = isUnread(notification);
  const time = readTime(createdAt);
  // The delay grows by 50 with each place and stops at 8 steps: place 3 waits 150, place 20 waits
  // 400. The delete button is a sibling of the press layer, not inside it, and its z-1 lifts it
  // above that layer.
  return (
    <li
      className={`relative flex gap-3 py-3.5 pr-2 pl-4.5 ${unread ? 'bg-blue-50/70 dark:bg-blue-500/10' : ''}`}
      style={{ animation: appear(FADE, Math.min(place, MOST_STEPS) * STEP) }}
    >
      <PressLayer aria-labelledby={titleId} onClick={onPress} />
      <span className="relative h-fit">
        <NotificationIcon type={type} round />
        {unread && <Count className="absolute -top-0.5 -right-0.5 ring-2 ring-ground" />}
      </span>
      <div className="wrap-break-word min-w-0 flex-1">
        <h3 id={titleId} className={`text-sm ${unread ? 'font-bold' : 'font-medium text-ink-sub'}`}>
          {title || 'Bildirim'}
        </h3>
        <p className="mt-0.5 text-ink-sub text-section font-normal">{body || message}</p>
        <p className="mt-1 font-normal text-caption text-ink-sub">
          {time === null ? 'Şimdi' : dateInFigures(new Date(time), MOMENT)}
        </p>
        {way && (
          <span className="mt-2 inline-block rounded-full bg-blue-100/70 px-2.5 py-1 font-semibold text-blue-800 text-caption dark:bg-blue-500/15 dark:text-blue-300">
            {way}
          </span>
        )}
      </div>
      <IconButton
        icon={Trash2}
        label="Bildirimi sil"
        aria-describedby={titleId}
        size="sm"
        round
        onClick={onRemove}
        className="z-1"
      />
    </li>
  );
}
