import { Bell, Briefcase, FileText, MessageCircle, ShieldAlert, Ship, UserCheck, X } from 'lucide-react';
import { Pressable } from '@/components/ui/Pressable';
import type { Icon } from '@/components/ui/theme/tones';
import { ageText } from '@/services/notifications/ageText';
import { bildirimBasligi } from '@/services/notifications/bildirimMetni';
import { isUnread, notificationText } from '@/services/notifications/companyNotification';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';

type Look = { icon: Icon; colour: string };
const OTHER: Look = { icon: Bell, colour: '#64748b' };
const LOOKS: Partial<Record<string, Look>> = {
  new_application: { icon: Briefcase, colour: '#3b82f6' },
  application_withdrawn: { icon: X, colour: '#ef4444' },
  chat_message: { icon: MessageCircle, colour: '#0f766e' },
  new_message: { icon: MessageCircle, colour: '#0f766e' },
  interview_requested: { icon: UserCheck, colour: '#64748b' },
  document_expiry: { icon: FileText, colour: '#f59e0b' },
  system: { icon: ShieldAlert, colour: '#8b5cf6' },
  job_match: { icon: Ship, colour: '#64748b' },
};

type NotificationRowProps = { notification: NotificationDocument; onPress: () => void };

export function NotificationRow({ notification, onPress }: NotificationRowProps) {
  const { icon: Glyph, colour } = LOOKS[notification.type ?? ''] ?? OTHER;
  const unread = isUnread(notification);
  const text = notificationText(notification);
  return (
    <Pressable
      onClick={onPress}
      className={`flex w-full items-start gap-3 rounded-xl p-3 text-left transition-colors hover:bg-surface-hover ${unread ? 'bg-blue-500/4 dark:bg-blue-500/6' : ''}`}
    >
      <span
        className="grid size-9 shrink-0 place-items-center rounded-xl"
        style={{ color: colour, background: `${colour}18` }}
      >
        <Glyph aria-hidden className="size-4.5" />
      </span>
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
