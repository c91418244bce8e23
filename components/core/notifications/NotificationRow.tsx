/*
 * Draws one notification as a single button with icon, title, text and age. Being unread shows in
 * three places: the tint, the bold title and the dot. The row changes nothing itself: a press goes
 * to onPress, and it looks read once a changed document is passed in.
 */
import { Pressable } from '@/components/ui/Pressable';
import { ageText } from '@/services/notifications/ageText';
import { bildirimBasligi } from '@/services/notifications/bildirimMetni';
import { notificationText } from '@/services/notifications/companyNotification';
import { isUnread, type NotificationDocument } from '@/services/notifications/notificationDocument';
import { NotificationIcon } from './NotificationIcon';

type NotificationRowProps = { notification: NotificationDocument; onPress: () => void };

export function NotificationRow({ notification, onPress }: NotificationRowProps) {
  // Two fields hold this state; a document with read false but isRead true counts as read, so
  // neither is asked directly.
  const unread = isUnread(notification);
  // When empty, its line is left out.
  const text = notificationText(notification);
  return (
    <Pressable
      onClick={onPress}
      className={`flex w-full items-start gap-3 rounded-xl p-3 text-left transition-colors hover:bg-surface-hover ${unread ? 'bg-blue-500/4 dark:bg-blue-500/6' : ''}`}
    >
      <NotificationIcon type={notification.type} />
      <span className="min-w-0 flex-1">
        <span className={`line-clamp-2 text-row ${unread ? 'font-bold' : 'font-medium'}`}>
          {bildirimBasligi(notification.title)}
        </span>
        {text && <span className="mt-0.5 line-clamp-2 text-[13px]/[18px] text-ink-sub">{text}</span>}
        <span className="mt-1 block font-normal text-caption text-ink-sub">
          {ageText(notification.createdAt)}
        </span>
      </span>
      {unread && <i aria-hidden className="mt-1.5 size-2 shrink-0 rounded-full bg-blue-500" />}
    </Pressable>
  );
}
