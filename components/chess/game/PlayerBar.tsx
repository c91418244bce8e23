import { memo } from 'react';
import { playerLine } from '@/components/chess/playerLine';
import { Avatar } from '@/components/ui/Avatar';
import type { ChessPlayer } from '@/services/chess/chessGame';

/** `active`: this player is to move. */
export const PlayerBar = memo(({ player, active }: { player: ChessPlayer; active: boolean }) => (
  <div
    className={`flex min-h-14 items-center gap-3 rounded-2xl px-3 py-2 transition-colors duration-150 ${active ? 'bg-green-100 dark:bg-green-500/18' : ''}`}
  >
    <Avatar name={player.name} photoURL={player.photoURL} size={32} />
    <div className="min-w-0 flex-1">
      <p className="truncate font-bold text-[15px]/5">{player.name}</p>
      <p className="truncate text-[13px]/4.5 text-ink-sub">{playerLine(player)}</p>
    </div>
    <span className="font-bold text-body tabular-nums">{player.rating}</span>
  </div>
));
