/*
 * Turns a friendship state into a round icon button that can be pressed only while a request still
 * makes sense.
 */
import { Check, Clock, UserPlus } from 'lucide-react';
import { IconButton } from '@/components/ui/IconButton';
import { tx, txk } from '@/i18n/tx';
import type { Friendship } from './useFriendships';

type FriendButtonProps = { name: string; friendship: Friendship; onAsk: () => void };

/**
 * Has no entry for 'unknown' or 'asking'; the component must deal with both before looking up. The
 * labels keep `{name}` open until `tx` fills it in.
 */
const LOOKS = {
  friend: { icon: Check, label: txk('{name} arkadaşın'), colour: 'text-ok!' },
  asked: { icon: Clock, label: txk('{name} adlı kişiye istek gönderildi'), colour: 'text-warn!' },
  none: {
    icon: UserPlus,
    label: txk('{name} adlı kişiyi arkadaş ekle'),
    colour: 'text-blue-600! dark:text-blue-400!',
  },
};

export function FriendButton({ name, friendship, onAsk }: FriendButtonProps) {
  // Keeps the button's place while the state is not known, so the row does not shift when the
  // answer comes.
  if (friendship === 'unknown') return <span className="size-11 shrink-0" />;
  // A request under way borrows the look of 'none' and differs by `busy` alone.
  const { icon, label, colour } = LOOKS[friendship === 'asking' ? 'none' : friendship];
  return (
    <IconButton
      icon={icon}
      label={tx(label, { name })}
      round
      busy={friendship === 'asking'}
      disabled={friendship === 'friend' || friendship === 'asked'}
      onClick={onAsk}
      className={colour}
    />
  );
}
