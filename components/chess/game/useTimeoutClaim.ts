/*
 * Watches the opponent's deadline and calls claimTimeout once it has passed by more than
 * CLAIM_GRACE. Checks begin after the server's time has been asked for, then repeat every second
 * until the deadline changes or the component goes away.
 */
import { useEffect, useEffectEvent } from 'react';
import { askServerTime, serverNow } from '@/services/backend/serverTime';
import { type ChessGame, isMyTurn, opponentOf } from '@/services/chess/chessGame';
import { claimTimeout } from '@/services/chess/gameService';
import { CLAIM_GRACE, turnEndsAt } from '@/utils/chess/turnClock';

const BETWEEN_CHECKS = 1000;

/** Claims the win for a player whose opponent has let the time pass. */
export function useTimeoutClaim(game: ChessGame, uid: string | null) {
  const isWaiting =
    uid !== null && game.status === 'active' && opponentOf(game, uid) !== null && !isMyTurn(game, uid);
  const end = isWaiting ? turnEndsAt(game) : null;
  // Reads the latest game and uid, so a new delivery with the same deadline does not restart the
  // effect.
  const claim = useEffectEvent(async () => {
    if (uid) await claimTimeout(game, uid);
  });
  useEffect(() => {
    if (end === null) return;
    // Stays set after a successful claim, so none follows for this deadline; a failure clears it
    // and the next check tries again.
    let isClaiming = false;
    let timer: ReturnType<typeof setInterval> | undefined;
    let isOver = false;
    const check = () => {
      if (isClaiming || serverNow() <= end + CLAIM_GRACE) return;
      isClaiming = true;
      claim().catch(() => {
        isClaiming = false;
      });
    };
    void askServerTime().then(() => {
      // The cleanup may have run before the answer came; a timer started now would never be
      // cleared.
      if (isOver) return;
      check();
      timer = setInterval(check, BETWEEN_CHECKS);
    });
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [end]);
}
