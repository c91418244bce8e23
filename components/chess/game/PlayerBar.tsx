/*
 * Shows one player beside the board: picture, name, a line about them, rating and the pieces they
 * have taken. The bar is memoised, and as the position comes in as a string, a redraw of the game
 * view with the same player, position and turn does not reach it.
 */
import { memo } from 'react';
import { playerLine } from '@/components/chess/playerLine';
import { Avatar } from '@/components/ui/Avatar';
import type { ChessPlayer } from '@/services/chess/chessGame';
import type { Colour } from '@/utils/chess/chessRules';
import { TakenPieces } from './TakenPieces';

type PlayerBarProps = {
  player: ChessPlayer;
  /** This player is to move. */
  active: boolean;
  /**
   * The player's own colour. TakenPieces looks for what the opposite one has lost.
   */
  colour: Colour;
  /** The position: it tells what the player has taken. */
  fen: string;
};

export const PlayerBar = memo(({ player, active, colour, fen }: PlayerBarProps) => (
  <div
    className={`flex min-h-14 low:min-h-11 items-center gap-3 rounded-2xl px-3 py-2 low:py-0.5 transition-colors duration-150 ${active ? 'bg-green-100 dark:bg-green-500/18' : ''}`}
  >
    <Avatar name={player.name} photoURL={player.photoURL} size={32} />
    <div className="min-w-0 flex-1">
      <p className="truncate font-bold text-[15px]/5">{player.name}</p>
      <p className="truncate text-[13px]/4.5 text-ink-sub">{playerLine(player)}</p>
    </div>
    <div className="flex shrink-0 flex-col items-end gap-0.5">
      <span className="font-bold text-body/5 tabular-nums">{player.rating}</span>
      <TakenPieces by={colour} fen={fen} />
    </div>
  </div>
));
