/*
 * Chooses icon and colour for a type of notification, so that rows and the banner look alike.
 * kindOf finds the kind, and its icon name is looked up in the table here.
 */
import {
  Anchor,
  Bell,
  Briefcase,
  Check,
  Clock,
  Eye,
  FileText,
  Heart,
  MessageCircle,
  Newspaper,
  ShieldAlert,
  Sparkles,
  Swords,
  Trophy,
  UserPlus,
  X,
} from 'lucide-react';
import { IconTile } from '@/components/ui/IconTile';
import type { Icon, Tone } from '@/components/ui/theme/tones';
import { kindOf, type NOTIFICATION_KINDS, type NotificationKind } from '@/utils/notificationKinds';

/**
 * The keys are the icon names used in NOTIFICATION_KINDS; a new name there needs an entry here.
 */
const ICONS: Record<(typeof NOTIFICATION_KINDS)[NotificationKind]['icon'], Icon> = {
  anchor: Anchor,
  briefcase: Briefcase,
  check: Check,
  clock: Clock,
  cross: X,
  eye: Eye,
  friends: UserPlus,
  heart: Heart,
  message: MessageCircle,
  news: Newspaper,
  paper: FileText,
  shield: ShieldAlert,
  sparkles: Sparkles,
  swords: Swords,
  trophy: Trophy,
};

/** What a notification looks like, in every list and as a banner. */
export function lookOf(type: string | undefined): { icon: Icon; tone: Tone } {
  // A type without a kind still gets a look: a blue bell.
  const kind = kindOf(type);
  return kind ? { icon: ICONS[kind.icon], tone: kind.tone } : { icon: Bell, tone: 'blue' };
}

export const NotificationIcon = ({ type, round }: { type: string | undefined; round?: boolean }) => (
  <IconTile {...lookOf(type)} size="sm" round={round} />
);
