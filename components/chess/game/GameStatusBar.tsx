/*
 * Shows the text that gameStatus works out for this viewer, coloured by its tone, with the time
 * left for the move beside it.
 */
import type { ChessGame } from '@/services/chess/chessGame';
import { gameStatus } from './gameStatus';
import { TurnClock } from './TurnClock';

type GameStatusBarProps = { game: ChessGame; myUid: string; spectating: boolean };

/**
 * The keys are the tones of GameStatus: a tone added there needs its classes here, or the lookup
 * below no longer type-checks.
 */
const TONES = {
  neutral: 'bg-surface-hover text-ink',
  good: 'bg-green-700 text-white',
  bad: 'bg-red-700 text-white',
};

export function GameStatusBar({ game, myUid, spectating }: GameStatusBarProps) {
  const { tone, icon: Glyph, isGold, text } = gameStatus(game, myUid, spectating);
  return (
    <div
      className={`flex min-h-15 items-center gap-2.5 rounded-2xl px-4 py-2.5 font-bold text-[15px]/5 transition-colors duration-150 ${TONES[tone]}`}
    >
      {Glyph && <Glyph aria-hidden className={`size-5 shrink-0 ${isGold ? 'text-gold' : ''}`} />}
      <p role="status" className="wrap-break-word min-w-0 flex-1">
        {text}
      </p>
      <TurnClock game={game} />
    </div>
  );
}
