/*
 * Puts the state of the game on screen, and with it the buttons for a question that waits for this
 * player: an invitation or a draw offer. Without a question, or for an onlooker, the plain status
 * bar is all there is. The answers go through useGameDeeds, whose `busy` locks both buttons while
 * one is under way.
 */
import { memo } from 'react';
import { Button } from '@/components/ui/Button';
import { tx } from '@/i18n/tx';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Colour } from '@/utils/chess/chessRules';
import { GameStatusBar } from './GameStatusBar';
import { gameStatus } from './gameStatus';
import { TurnBar } from './TurnBar';
import { useGameDeeds } from './useGameDeeds';

type TurnProps = { game: ChessGame; uid: string | null; myColor: Colour | null };

/** How the game stands, and what the other side has asked. */
export const Turn = memo(function Turn({ game, uid, myColor }: TurnProps) {
  const { busy, accept, decline, answerDraw } = useGameDeeds(game, uid);
  const answers = (no: () => void, yes: () => void, label: string) => (
    <>
      <Button tone="plain" disabled={busy} className="px-3.5!" onClick={no}>
        {tx('Reddet')}
      </Button>
      <Button disabled={busy} className="px-3.5!" onClick={yes}>
        {label}
      </Button>
    </>
  );
  const status = <GameStatusBar game={game} myUid={uid ?? ''} spectating={!myColor} />;
  if (!myColor) return status;
  // The creator waits for the answer and gets the plain status; the one invited gets the buttons.
  if (game.status === 'pending' && game.createdBy !== uid)
    return (
      <TurnBar game={game} text={gameStatus(game, uid ?? '', false).text}>
        {answers(decline, accept, tx('Kabul Et'))}
      </TurnBar>
    );
  // Past this line the game is active and the offer is the opponent's. The status stays below it,
  // as the player may still have to move.
  if (game.status !== 'active' || !game.drawOffer || game.drawOffer === myColor) return status;
  return (
    <>
      <TurnBar game={game} text={tx('Rakip beraberlik teklif etti')}>
        {answers(
          () => answerDraw(false),
          () => answerDraw(true),
          tx('Kabul'),
        )}
      </TurnBar>
      {status}
    </>
  );
});
