import { ChessBoard } from '@/components/chess/board/ChessBoard';
import type { useChessGame } from '@/components/chess/useChessGame';
import { useBreakpoints, useWindowHeight } from '@/components/core/useBreakpoints';
import { useOnline } from '@/components/ui/lists/useOnline';
import type { ChessGame } from '@/services/chess/chessGame';
import { otherColour } from '@/utils/chess/chessRules';
import { GameHeader } from './GameHeader';
import { GamePanel } from './GamePanel';
import { PendingMoveBar } from './PendingMoveBar';
import { PlayerBar } from './PlayerBar';
import { PromotionDialog } from './PromotionDialog';

type GameViewProps = { chess: ReturnType<typeof useChessGame>; game: ChessGame; uid: string | null };

const LARGEST_BOARD = 480;
const MARGINS = 24;

/** Drawn anew with every press on the board: what else needs hooks has them further inside. */
export function GameView({ chess, game, uid }: GameViewProps) {
  const { width } = useBreakpoints();
  const height = useWindowHeight();
  const isOnline = useOnline();
  const { myColor, myTurn, pendingMove } = chess;
  const isPlayer = myColor !== null;
  const bottom = myColor ?? 'w';
  const [topPlayer, bottomPlayer] = bottom === 'w' ? [game.black, game.white] : [game.white, game.black];
  const isActive = game.status === 'active';
  const { fen = game.fen, moves = game.moves } = chess;

  return (
    <main className="mx-(--bleed,0px) min-h-full bg-canvas text-ink">
      <GameHeader game={game} spectating={!isPlayer} isOnline={isOnline} />
      <div className="mx-auto max-w-[504px] gap-8 px-3 pb-[max(40px,env(safe-area-inset-bottom))] lg:grid lg:max-w-[928px] lg:grid-cols-[480px_minmax(0,1fr)]">
        <div>
          <PlayerBar
            player={topPlayer}
            colour={otherColour(bottom)}
            fen={fen}
            active={isActive && game.turn !== bottom}
          />
          <div className="my-1.5">
            <ChessBoard
              fen={fen}
              orientation={bottom}
              size={Math.min(LARGEST_BOARD, width - MARGINS, height - MARGINS)}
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
        <div className="mt-3 flex min-w-0 flex-col gap-3 lg:mt-15.5">
          <PendingMoveBar
            pendingSan={pendingMove?.san ?? null}
            syncState={chess.syncState}
            isUnsent={game.lastMoveAt === null && game.moveCount > 0 && myColor === otherColour(game.turn)}
            onConfirm={chess.confirmMove}
            onCancel={chess.cancelPendingMove}
          />
          {chess.moveError && (
            <p role="alert" className="px-4 font-medium text-danger text-sm">
              {chess.moveError}
            </p>
          )}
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
