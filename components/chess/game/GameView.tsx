/*
 * Lays out the whole game screen from two sources: the game as delivered, and what useChessGame
 * keeps about the viewer's own play. Presses on the board go to chess, and the move they lead to
 * comes back as pendingMove, which is previewed on the board and offered for an answer in
 * PendingMoveBar. That bar wraps Turn, so the state of the game gives way to the move while one is
 * pending. The flags worked out first decide which notices appear and how much room the styles are
 * told to keep.
 */
import './gameTable.css';
import { type CSSProperties, useRef } from 'react';
import { ChessBoard } from '@/components/chess/board/ChessBoard';
import type { useChessGame } from '@/components/chess/useChessGame';
import { useOnline } from '@/components/ui/lists/useOnline';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import { otherColour } from '@/utils/chess/chessRules';
import { GameHeader } from './GameHeader';
import { GamePanel } from './GamePanel';
import { LastMove } from './LastMove';
import { PendingMoveBar } from './PendingMoveBar';
import { PlayerBar } from './PlayerBar';
import { PromotionDialog } from './PromotionDialog';
import { Turn } from './Turn';

type GameViewProps = { chess: ReturnType<typeof useChessGame>; game: ChessGame; uid: string | null };

/** Drawn anew with every press on the board: what else needs hooks has them further inside. */
export function GameView({ chess, game, uid }: GameViewProps) {
  const isOnline = useOnline();
  const { myColor, myTurn, pendingMove, syncState } = chess;
  const isPlayer = myColor !== null;
  // Onlookers have no colour and see the board from White's side.
  const bottom = myColor ?? 'w';
  const [topPlayer, bottomPlayer] = bottom === 'w' ? [game.black, game.white] : [game.white, game.black];
  const isActive = game.status === 'active';
  // Moves were played, yet the last has no time: it is not confirmed. It is the viewer's own if
  // the other side is now to move: with myColor 'w', moveCount 3 and turn 'b', otherColour gives
  // 'w' and the flag is set. An onlooker's null matches neither colour.
  const isUnsent = game.lastMoveAt === null && game.moveCount > 0 && myColor === otherColour(game.turn);
  // An idle syncState knows nothing of a move left unsent, so the game itself is asked then. While
  // it says 'sending' the flag stays false, and the two notices do not compete.
  const isQueued = syncState === 'queued' || (syncState === 'idle' && isUnsent);
  // drawOffer holds the colour of the side that offered, so one's own offer asks nothing of
  // oneself.
  const isAsked = isPlayer && game.drawOffer !== null && game.drawOffer !== myColor;
  // What stands below the turn and belongs into view with it.
  const after = isQueued || isAsked || game.status === 'finished' ? '4.5rem' : '0px';
  // The position and moves held by chess go first; the game's own stand in only where those are
  // undefined.
  const { fen = game.fen, moves = game.moves } = chess;
  // A pending move comes before a draw offer. With neither this is false, and LastMove reads out
  // the opponent's move instead.
  const question = pendingMove
    ? `${tx('Hamle:')} ${pendingMove.san}`
    : isAsked && tx('Rakip beraberlik teklif etti');
  const board = useRef<HTMLDivElement>(null);
  /** The answer takes its buttons away: the keyboard goes back to the board. */
  const answered = (answer: () => void) => () => {
    // Has to come before the answer: once the pressed button is gone, the focus would go with it.
    // The board keeps a square with tabindex 0 for this to find, and preventScroll leaves the page
    // where it is.
    board.current?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
    answer();
  };

  return (
    <main
      className="game-table mx-(--bleed,0px) flow-root min-h-full bg-canvas text-ink"
      style={{ '--after': after } as CSSProperties}
    >
      <GameHeader game={game} spectating={!isPlayer} isOnline={isOnline} />
      <div className="mx-auto flex lying:grid max-w-[504px] lying:max-w-none lying:grid-cols-[auto_minmax(0,1fr)] lying:grid-rows-[auto_auto_1fr] flex-col gap-3 low:gap-2 lying:gap-x-4 px-3 pb-[max(40px,env(safe-area-inset-bottom))] lg:grid lg:max-w-[928px] lg:grid-cols-[480px_minmax(0,1fr)] lg:gap-8">
        <div className="lying:contents">
          <PlayerBar
            player={topPlayer}
            colour={otherColour(bottom)}
            fen={fen}
            active={isActive && game.turn !== bottom}
          />
          <LastMove fen={fen} move={chess.lastMove} myColor={myColor} question={question} />
          <div
            ref={board}
            className="game-board mx-auto my-1.5 lying:row-span-3 lying:row-start-1 lying:my-0"
          >
            <ChessBoard
              fen={fen}
              orientation={bottom}
              onSquarePress={chess.onSquarePress}
              selectedSquare={chess.selectedSquare}
              legalTargets={chess.legalTargets}
              lastMove={chess.lastMove}
              checkSquare={chess.checkSquare}
              previewMove={pendingMove}
              disabled={!isPlayer || !myTurn || !isActive}
            />
          </div>
          <PlayerBar
            player={bottomPlayer}
            colour={bottom}
            fen={fen}
            active={isActive && game.turn === bottom}
          />
        </div>
        <div className="contents min-w-0 flex-col gap-3 lying:flex lg:mt-15.5 lg:low:mt-12.5 lg:flex">
          <div className="sticky top-0 bottom-0 z-1 -my-1 grid cramped:static gap-2 bg-canvas py-1">
            <PendingMoveBar
              game={game}
              pendingSan={pendingMove?.san ?? null}
              isSending={syncState === 'sending'}
              isQueued={isQueued}
              onConfirm={answered(chess.confirmMove)}
              onCancel={answered(chess.cancelPendingMove)}
            >
              <Turn game={game} uid={uid} myColor={myColor} />
            </PendingMoveBar>
            {chess.moveError && (
              <p role="alert" className="px-4 font-medium text-danger text-sm">
                {chess.moveError}
              </p>
            )}
          </div>
          <GamePanel game={game} moves={moves} uid={uid} myColor={myColor} />
        </div>
      </div>
      <PromotionDialog
        visible={chess.promotionRequest !== null}
        color={bottom}
        onSelect={chess.selectPromotion}
        onCancel={chess.cancelPendingMove}
      />
    </main>
  );
}
