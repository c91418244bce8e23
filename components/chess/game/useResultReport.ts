import { useEffect, useRef } from 'react';
import type { Profile } from '@/services/account/accountDocument';
import { type ChessGame, colorOf } from '@/services/chess/chessGame';
import { trackEvent } from '@/services/gamification/trackEvent';

const eventOf = ({ result, winnerUid }: ChessGame, uid: string) =>
  result === '1/2-1/2' ? 'chess_game_draw' : winnerUid === uid ? 'chess_game_win' : 'chess_game_played';

/** Has a player rewarded for a finished game, once for each visit. */
export function useResultReport(game: ChessGame, uid: string | null, account: Profile | null) {
  const isReported = useRef(false);
  // Null until the server has confirmed the end: one that was played without a connection may not stand.
  const isOver = game.status === 'finished' && game.finishedAt !== null;
  useEffect(() => {
    if (!isOver || !uid || !colorOf(game, uid) || isReported.current) return;
    isReported.current = true;
    void trackEvent(uid, { type: eventOf(game, uid), metadata: { gameId: game.id } }, account);
  }, [isOver, game, uid, account]);
}
