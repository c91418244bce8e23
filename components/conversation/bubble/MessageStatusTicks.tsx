import { Check, CheckCheck, Clock } from 'lucide-react';
import { tx } from '@/i18n/tx';

type MessageStatusTicksProps = {
  isRead: boolean;
  pending?: boolean;
  unreadColor?: string;
  readColor?: string;
  pendingColor?: string;
  size?: number;
};

/** How far one's own message has come. */
export function MessageStatusTicks({
  isRead,
  pending = false,
  unreadColor = '#94a3b8',
  readColor = '#34b7f1',
  pendingColor = 'rgba(255,255,255,0.55)',
  size = 13,
}: MessageStatusTicksProps) {
  const [Glyph, color, label] = pending
    ? [Clock, pendingColor, tx('Gönderiliyor...')]
    : isRead
      ? [CheckCheck, readColor, tx('Okundu')]
      : [Check, unreadColor, tx('Gönderildi')];
  return (
    <Glyph
      role="img"
      aria-label={label}
      size={size}
      color={color}
      strokeWidth={2.5}
      className="ml-0.5 shrink-0"
    />
  );
}
