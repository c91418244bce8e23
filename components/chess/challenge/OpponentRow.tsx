/*
 * Shows one player as a row with two separate presses: the row itself selects, and the button at
 * its end asks for friendship. It holds no state; both presses go straight to the callbacks.
 */
import { useId } from 'react';
import { playerLine } from '@/components/chess/playerLine';
import { Avatar } from '@/components/ui/Avatar';
import { PressLayer } from '@/components/ui/PressLayer';
import type { ChessOpponent } from '@/services/chess/tournament';
import { FriendButton } from './FriendButton';
import type { Friendship } from './useFriendships';

type OpponentRowProps = {
  player: ChessOpponent;
  selected: boolean;
  onPress: () => void;
  friendship: Friendship;
  onAskFriend: () => void;
};

export function OpponentRow({ player, selected, onPress, friendship, onAskFriend }: OpponentRowProps) {
  // Ties the press layer to the visible name, so the toggle is announced by the player alone and
  // not by the whole row.
  const nameId = useId();
  // `FriendButton` is a sibling of `PressLayer`, so pressing it does not bubble into `onPress`.
  // Its `relative` wrapper comes later in the row and is therefore painted above it. A missing
  // rating shows a dash, while 0 would show as 0.
  return (
    <li
      className={`relative flex min-h-17 cramped:flex-wrap items-center gap-3 rounded-2xl border py-2.5 pr-2 pl-3 transition-colors duration-150 ${selected ? 'border-blue-600 bg-blue-50 dark:border-blue-500 dark:bg-blue-500/15' : 'border-transparent hover:bg-surface-hover'}`}
    >
      <PressLayer aria-labelledby={nameId} aria-pressed={selected} onClick={onPress} />
      <Avatar name={player.name} photoURL={player.photoURL} size={44} />
      <div className="min-w-0 flex-1">
        <p id={nameId} className="wrap-break-word font-semibold text-body/5">
          {player.name}
        </p>
        <p className="wrap-break-word line-clamp-2 cramped:line-clamp-none text-[13px]/4.5 text-ink-sub">
          {playerLine(player)}
        </p>
      </div>
      <span className="font-bold text-sm tabular-nums">{player.rating ?? '—'}</span>
      <div className="relative">
        <FriendButton name={player.name} friendship={friendship} onAsk={onAskFriend} />
      </div>
    </li>
  );
}
