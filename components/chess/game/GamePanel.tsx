import { memo } from 'react';
import { useAuthData } from '@/components/core/useAuth';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Colour } from '@/utils/chess/chessRules';
import { AfterGame } from './AfterGame';
import { DrawAnswer, InvitationAnswer, PlayButtons } from './GameButtons';
import { GameStatusBar } from './GameStatusBar';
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

/** How the game stands, and what can be done besides moving. A press on the board changes nothing here. */
export const GamePanel = memo(function GamePanel({ game, moves, uid, myColor }: GamePanelProps) {
  const { userData } = useAuthData();
  useTimeoutClaim(game, uid);
  useResultReport(game, uid, userData);
  const deeds = useGameDeeds(game, uid);
  const { status, drawOffer } = game;
  const opponent = myColor && (myColor === 'w' ? game.black : game.white);
  return (
    <>
      {status === 'pending' && myColor && game.createdBy !== uid && <InvitationAnswer deeds={deeds} />}
      <GameStatusBar game={game} myUid={uid ?? ''} spectating={!myColor} />
      {status === 'active' && myColor && (
        <>
          {drawOffer && drawOffer !== myColor && <DrawAnswer deeds={deeds} />}
          <PlayButtons deeds={deeds} drawOffer={drawOffer} myColor={myColor} />
        </>
      )}
      {status === 'finished' && <AfterGame game={game} opponent={opponent} />}
      <MoveList moves={moves} />
    </>
  );
});
