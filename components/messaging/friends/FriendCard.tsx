/*
 * Draws one friend as a list item with two actions: a press on the card opens the chat, and the
 * small button asks for the removal. It keeps no state; the parent tells it which of the two is
 * under way for this friend. Where neither rank nor ship is known, the second line reads Denizci.
 */
import { MessageCircle, UserMinus } from 'lucide-react';
import { Avatar } from '@/components/ui/Avatar';
import { Card } from '@/components/ui/Card';
import { IconButton } from '@/components/ui/IconButton';
import { Spinner } from '@/components/ui/Spinner';
import type { Friend } from '@/services/friends/friend';
import { detailOf } from './detailOf';

type FriendCardProps = {
  friend: Friend;
  /**
   * Turns the chat icon into a spinner. That icon is only a sign, as the press is taken by the
   * card around it.
   */
  isOpening: boolean;
  /**
   * Makes the removal button busy and colours it while this friend is being removed.
   */
  isLeaving: boolean;
  onOpen: () => void;
  onRemove: () => void;
};

/** The whole card opens the chat. */
export const FriendCard = ({ friend, isOpening, isLeaving, onOpen, onRemove }: FriendCardProps) => (
  <Card
    as="li"
    size="sm"
    padding="none"
    label={`${friend.name} ile mesajlaş`}
    onClick={onOpen}
    className="flex items-center gap-3.5 py-3 pr-2 pl-3.5"
  >
    <Avatar name={friend.name} photoURL={friend.photoURL} size={46} quiet />
    <div className="min-w-0 flex-1">
      <p className="truncate font-bold text-[15px]/5">{friend.name}</p>
      <p className="mt-0.5 line-clamp-2 text-[13px]/4.5 text-ink-sub">
        {detailOf(friend.rank, friend.vessel) || 'Denizci'}
      </p>
    </div>
    <IconButton
      icon={UserMinus}
      label={`${friend.name}: Arkadaşlıktan çıkar`}
      size="sm"
      round
      busy={isLeaving}
      className={isLeaving ? 'text-rose-600' : ''}
      onClick={onRemove}
    />
    <span className="mr-1 grid size-10 place-items-center rounded-full bg-blue-50 text-blue-700 dark:bg-blue-500/15 dark:text-blue-300">
      {isOpening ? <Spinner className="size-5" /> : <MessageCircle aria-hidden className="size-5" />}
    </span>
  </Card>
);
