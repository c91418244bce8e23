/*
 * Lays out one person of a list: picture, name, a line of details and, at the end, the actions
 * passed in as children. In cramped layouts the row may wrap, and the details are no longer cut
 * after two lines.
 */
import type { ReactNode } from 'react';
import { playerLine } from '@/components/chess/playerLine';
import { Avatar } from '@/components/ui/Avatar';
import type { ShownPlayer } from '@/services/chess/chessProfileService';

type PlayerRowProps = {
  player: ShownPlayer;
  /** Of the picture, in pixels. */
  size?: number;
  /** What can be done, at the right. */
  children: ReactNode;
};

export const PlayerRow = ({ player, size = 44, children }: PlayerRowProps) => (
  <div className="flex min-h-16 items-center gap-3 py-1.5 cramped:flex-wrap">
    <Avatar name={player.name} photoURL={player.photoURL} size={size} />
    <div className="min-w-0 flex-1 cramped:basis-3/5">
      <p className="truncate font-semibold text-[15px]/5">{player.name}</p>
      <p className="line-clamp-2 cramped:line-clamp-none text-[13px]/4.5 text-ink-sub">
        {playerLine(player)}
      </p>
    </div>
    {children}
  </div>
);
