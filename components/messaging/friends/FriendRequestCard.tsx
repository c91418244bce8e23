/*
 * Draws a friend request with its sender and the two answers. It decides nothing itself: a press
 * hands the sender and the answer to onAnswer, and the parent says through busy when the answer is
 * on its way. The name is repeated in both button labels, since several such cards may stand in
 * one list.
 */
import { Check, X } from 'lucide-react';
import { GroupedChatAvatar } from '@/components/messaging/inbox/GroupedChatAvatar';
import { Pressable } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import type { FriendRequest } from '@/services/friends/friendRequest';
import { detailOf } from './detailOf';

type FriendRequestCardProps = {
  request: FriendRequest;
  /** Where neither rank nor ship is known. */
  otherwise: string;
  /**
   * Left to the caller, so the card can be used in places with more or less room.
   */
  avatarSize: number;
  /**
   * A spinner takes the place of both buttons, so this request can't be answered a second time
   * meanwhile.
   */
  busy: boolean;
  /**
   * Gets the request's from field, not its id; the list compares the same field to find the busy
   * card.
   */
  onAnswer: (from: string, accept: boolean) => void;
};

/**
 * Shared by both answers so that they are equal in size and differ in colour and icon alone.
 */
const BUTTON = 'touch press grid size-10 place-items-center rounded-full';

/** Somebody wants to be friends: yes or no, at once. */
export function FriendRequestCard({
  request,
  otherwise,
  avatarSize,
  busy,
  onAnswer,
}: FriendRequestCardProps) {
  // The empty defaults give the avatar, the labels and onAnswer a string where a field is
  // undefined; they don't stand in for null.
  const { from = '', fromName = '', fromPhoto, fromRank, fromVessel } = request;
  return (
    <li className="flex items-center gap-3 rounded-2xl border border-amber-300/70 bg-amber-50 p-3 dark:border-amber-400/25 dark:bg-amber-400/8">
      <GroupedChatAvatar name={fromName} photoURL={fromPhoto} size={avatarSize} />
      <div className="min-w-0 flex-1">
        <p className="truncate font-bold text-[15px]/5">{fromName}</p>
        <p className="line-clamp-2 text-[12.5px]/4.5 text-ink-sub">
          {detailOf(fromRank, fromVessel) || otherwise}
        </p>
      </div>
      {busy ? (
        <Spinner label="Yanıtlanıyor" className="mx-3 size-5 text-amber-600" />
      ) : (
        <div className="flex gap-2">
          <Pressable
            aria-label={`${fromName}: Reddet`}
            title="Reddet"
            onClick={() => onAnswer(from, false)}
            className={`${BUTTON} bg-card text-red-700 ring-1 ring-red-600/25 ring-inset hover:bg-red-50 dark:text-red-400 dark:hover:bg-red-500/15`}
          >
            <X aria-hidden className="size-5" />
          </Pressable>
          <Pressable
            aria-label={`${fromName}: Kabul et`}
            title="Kabul et"
            onClick={() => onAnswer(from, true)}
            className={`${BUTTON} bg-emerald-700 text-white hover:bg-emerald-800`}
          >
            <Check aria-hidden className="size-5" strokeWidth={2.5} />
          </Pressable>
        </div>
      )}
    </li>
  );
}
