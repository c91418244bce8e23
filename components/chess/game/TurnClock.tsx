import { Clock } from 'lucide-react';
import { useTimeLeft } from '@/components/chess/useTimeLeft';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import { formatRemaining } from '@/utils/chess/turnClock';

/** What is left of the time for this move; nothing while no clock runs. */
export function TurnClock({ game, className = '' }: { game: ChessGame; className?: string }) {
  const timeLeft = useTimeLeft(game);
  return (
    timeLeft !== null && (
      <span className={`flex shrink-0 items-center gap-1.5 whitespace-nowrap tabular-nums ${className}`}>
        <Clock aria-hidden className="size-4" />
        {tx(formatRemaining(timeLeft))}
      </span>
    )
  );
}
