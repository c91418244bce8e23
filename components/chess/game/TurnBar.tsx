/*
 * Frames a question with the clock under its text and the answering buttons, given as children,
 * beside it; on a narrow screen the buttons wrap to a row of their own.
 */
import type { ReactNode } from 'react';
import type { ChessGame } from '@/services/chess/chessGame';
import { TurnClock } from './TurnClock';

type TurnBarProps = { game: ChessGame; text: ReactNode; children: ReactNode };

/** What waits for the player, with the buttons that answer it. */
export const TurnBar = ({ game, text, children }: TurnBarProps) => (
  <div className="flex min-h-15 flex-wrap items-center gap-2 rounded-2xl bg-blue-50 p-2 pl-4 dark:bg-blue-500/15">
    <div className="min-w-0 flex-1 basis-24 text-[15px]/5">
      <p role="status" className="wrap-break-word text-balance">
        {text}
      </p>
      <TurnClock game={game} className="text-[13px]/4.5 text-ink-sub" />
    </div>
    <div className="flex flex-wrap gap-2">{children}</div>
  </div>
);
