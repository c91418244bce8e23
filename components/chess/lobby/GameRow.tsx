/*
 * Draws one game as a row: the opponent, a line of details and a coloured line that says how the
 * game stands for the player. It serves running and finished games alike, since that line is
 * worked out from status, turn and result. A press layer makes the row clickable and is named
 * after opponent and state, for those who do not see the row.
 */
import { ChevronRight, Trophy } from 'lucide-react';
import { playerLine } from '@/components/chess/playerLine';
import { Avatar } from '@/components/ui/Avatar';
import { PressLayer } from '@/components/ui/PressLayer';
import { type ChessGame, isMyTurn, opponentOf } from '@/services/chess/chessGame';
import type { GameCardProps } from './ActiveGameCard';

const GREEN = 'text-green-700 dark:text-green-300';

/** How a game stands for its player, and in which colour that is said. */
function stateOf(game: ChessGame, uid: string): readonly [text: string, colour: string] {
  // Whatever is not finished is read as running, so a pending invitation would be given a turn as
  // well. Callers should hand in running and finished games only.
  if (game.status !== 'finished')
    return isMyTurn(game, uid) ? ['Sıra sende!', GREEN] : ['Rakip düşünüyor', 'text-ink-sub'];
  // Must come before the look at the winner: a draw that carries the opponent's uid in winnerUid
  // would otherwise be called a loss.
  if (game.result === '1/2-1/2') return ['Beraberlik', 'text-ink-sub'];
  return game.winnerUid === uid ? ['Kazandın', GREEN] : ['Kaybettin', 'text-danger'];
}

export function GameRow({ game, myUid, onPress }: GameCardProps) {
  const opponent = opponentOf(game, myUid);
  const name = opponent?.name || 'Rakip';
  const [state, colour] = stateOf(game, myUid);
  return (
    <li className="relative -mx-2 flex min-h-18 items-center gap-3 rounded-xl px-2 py-2 transition-colors duration-150 hover:bg-surface-hover">
      <PressLayer aria-label={`${name}, ${state}`} onClick={onPress} />
      <Avatar name={opponent?.name} photoURL={opponent?.photoURL} size={44} />
      <div className="min-w-0 flex-1">
        <p className="flex items-center gap-1.5 font-semibold text-[15px]/5">
          <span className="truncate">{name}</span>
          {game.type === 'tournament' && (
            <Trophy role="img" aria-label="Turnuva" className="size-4 shrink-0 text-gold" />
          )}
        </p>
        <p className="text-[13px]/4.5 text-ink-sub">{playerLine(opponent ?? {})}</p>
        <p className={`font-bold text-[13px]/4.5 ${colour}`}>{state}</p>
      </div>
      <ChevronRight aria-hidden className="size-5 shrink-0 text-ink-muted" />
    </li>
  );
}
