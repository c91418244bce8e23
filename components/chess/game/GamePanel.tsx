/*
 * Draws what belongs to a game apart from the board, and hosts two hooks that work without any
 * press: one claims a win on time, the other reports the result. They run in every status and
 * decide for themselves whether there is something to do. The buttons depend on the status and on
 * having a colour, while the move list is there in all cases.
 */
import { memo } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Colour } from '@/utils/chess/chessRules';
import { AfterGame } from './AfterGame';
import { PlayButtons } from './GameButtons';
import { MoveList } from './MoveList';
import { useGameDeeds } from './useGameDeeds';
import { useResultReport } from './useResultReport';
import { useTimeoutClaim } from './useTimeoutClaim';

type GamePanelProps = {
  game: ChessGame;
  moves: readonly string[];
  uid: string | null;
  /** None for onlookers. */
  myColor: Colour | null;
};

/** What can be done besides moving. A press on the board changes nothing here. */
export const GamePanel = memo(function GamePanel({ game, moves, uid, myColor }: GamePanelProps) {
  const { userData } = useAuthData();
  useTimeoutClaim(game, uid);
  useResultReport(game, uid, userData);
  const deeds = useGameDeeds(game, uid);
  const { status, drawOffer } = game;
  // Stays null for onlookers; for 'w' it is game.black.
  const opponent = myColor && (myColor === 'w' ? game.black : game.white);
  return (
    <>
      {status === 'active' && myColor && (
        <PlayButtons deeds={deeds} drawOffer={drawOffer} myColor={myColor} />
      )}
      {status === 'finished' && <AfterGame game={game} opponent={opponent} />}
      <MoveList moves={moves} />
    </>
  );
});
