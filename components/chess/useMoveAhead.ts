import { useEffect, useMemo, useState } from 'react';
import { type AnnouncedMoves, subscribeAnnouncedMoves } from '@/services/chess/announcedMoves';
import type { ChessGame } from '@/services/chess/chessGame';
import { type PlayedPosition, playMove } from '@/utils/chess/chessRules';

const NOTHING: AnnouncedMoves = {};

/** The position after a move that is still on its way into the game; null when there is none. */
export function useMoveAhead(game: ChessGame | null): PlayedPosition | null {
  const [announced, setAnnounced] = useState(NOTHING);
  const id = game?.id;
  useEffect(() => {
    if (!id) return; // the Realtime Database refuses whoever asks before the sign-in is restored
    const stop = subscribeAnnouncedMoves(id, setAnnounced);
    return () => {
      stop();
      setAnnounced(NOTHING);
    };
  }, [id]);

  return useMemo(() => {
    if (game?.status !== 'active') return null;
    const move = announced[(game.turn === 'w' ? game.white : game.black).uid];
    return move?.moveCount === game.moveCount + 1 ? playMove(game, move.uci) : null;
  }, [game, announced]);
}
