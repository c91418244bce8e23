import { Clock } from 'lucide-react';
import { useTimeLeft } from '@/components/chess/useTimeLeft';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import { formatRemaining } from '@/utils/chess/turnClock';
import { gameStatus } from './gameStatus';

type GameStatusBarProps = { game: ChessGame; myUid: string; spectating: boolean };

const TONES = {
  neutral: 'bg-surface-hover text-ink',
  good: 'bg-green-700 text-white',
  bad: 'bg-red-700 text-white',
};

export function GameStatusBar({ game, myUid, spectating }: GameStatusBarProps) {
  const { tone, icon: Glyph, isGold, text } = gameStatus(game, myUid, spectating);
  const timeLeft = useTimeLeft(game);
  return (
    <div
      className={`flex min-h-13 items-center gap-2.5 rounded-2xl px-4 py-2.5 font-bold text-[15px]/5 transition-colors duration-150 ${TONES[tone]}`}
    >
      {Glyph && <Glyph aria-hidden className={`size-5 shrink-0 ${isGold ? 'text-gold' : ''}`} />}
      <p role="status" className="wrap-break-word min-w-0 flex-1">
        {text}
      </p>
      {timeLeft !== null && (
        <span className="flex shrink-0 items-center gap-1.5 tabular-nums">
          <Clock aria-hidden className="size-4" />
          {tx(formatRemaining(timeLeft))}
        </span>
      )}
    </div>
  );
}
