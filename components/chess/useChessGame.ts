/*
 * Follows one game and turns presses on its board into a move that is previewed first and sent
 * after confirmation. Presses select a square, then lead to a pending move or a request for a
 * promotion piece; `confirmMove` announces and sends the move while `syncState` tells how far it
 * is. The board is drawn from the delivered game or, where an announced move fits, from the
 * position after it. Losing the turn drops whatever was selected or pending.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { announceMove, withdrawMove } from '@/services/chess/announcedMoves';
import { type ChessGame, colorOf, isMyTurn } from '@/services/chess/chessGame';
import { makeMove, subscribeGame } from '@/services/chess/gameService';
import { failureText } from '@/services/logging/failureText';
import { checkedKing, loadPosition, targetsOf } from '@/utils/chess/chessRules';
import {
  type PendingMove,
  type PromotionPiece,
  type PromotionRequest,
  pressSquare,
  previewMove,
} from '@/utils/chess/pressSquare';
import { useMoveAhead } from './useMoveAhead';

/** How far the last confirmed move has come. "queued": it waits on this device for the connection. */
type SyncState = 'idle' | 'sending' | 'synced' | 'queued' | 'failed';

/**
 * Milliseconds a sending may take before it is shown as queued.
 */
const PATIENCE = 2500;
const SHOW_SYNCED = 1500;
const NOT_SENT = 'Hamle gönderilemedi';

/** A live game, and the way from presses on its board to a sent move. */
export function useChessGame(gameId: string | null, uid: string | null) {
  // Kept with its id, so that after a change of `gameId` the former game counts as loading instead
  // of being shown under the new id.
  const [delivered, setDelivered] = useState<{ id: string; game: ChessGame | null } | null>(null);
  const latestGame = useRef<ChessGame | null>(null);
  const [selectedSquare, setSelectedSquare] = useState<string | null>(null);
  const [pendingMove, setPendingMove] = useState<PendingMove | null>(null);
  const [promotionRequest, setPromotionRequest] = useState<PromotionRequest | null>(null);
  const [syncState, setSyncState] = useState<SyncState>('idle');
  const [moveError, setMoveError] = useState<string | null>(null);
  // The number of the newest sending; an older one finds that its own no longer matches and leaves
  // the state alone.
  const lastSending = useRef(0);

  function cancelPendingMove() {
    setPendingMove(null);
    setSelectedSquare(null);
    setPromotionRequest(null);
  }

  useEffect(() => {
    if (!gameId) return;
    const stop = subscribeGame(gameId, (game) => {
      latestGame.current = game;
      setDelivered({ id: gameId, game });
    });
    return () => {
      stop();
      latestGame.current = null;
      // Outdates a sending still under way, so that its outcome isn't shown on the next game.
      lastSending.current++;
      setPendingMove(null);
      setSelectedSquare(null);
      setPromotionRequest(null);
      setSyncState('idle');
      setMoveError(null);
    };
  }, [gameId]);

  // A delivered null ends the loading too: the answer has come, and there is no game.
  const loading = !gameId || delivered?.id !== gameId;
  const game = loading ? null : delivered.game;
  const ahead = useMoveAhead(game);
  const { fen, moves } = ahead ?? game ?? {};
  const position = useMemo(() => (fen ? loadPosition(fen) : null), [fen]);
  const myColor = game && uid ? colorOf(game, uid) : null;
  // A move ahead closes the board, because the delivered `game` may still name this player as the
  // side to move.
  const myTurn = game !== null && uid !== null && !ahead && isMyTurn(game, uid);
  // Setting state while rendering is allowed here because the reset makes the condition false,
  // which ends the repetition.
  if (!myTurn && (pendingMove || selectedSquare || promotionRequest)) cancelPendingMove();
  const legalTargets = useMemo(
    () => (position && selectedSquare ? targetsOf(position, selectedSquare) : []),
    [position, selectedSquare],
  );
  const lastUci = moves?.at(-1);
  // A promotion such as "a7a8n" gives a7 and a8; the fifth letter is left out.
  const lastMove = useMemo(
    () => (lastUci ? { from: lastUci.slice(0, 2), to: lastUci.slice(2, 4) } : null),
    [lastUci],
  );
  const checkSquare = useMemo(() => position && checkedKing(position), [position]);

  function preview(from: string, to: string, promotion?: PromotionPiece) {
    const move = fen && previewMove(fen, from, to, promotion);
    if (!move) return;
    setPendingMove(move);
    setSelectedSquare(null);
  }

  function onSquarePress(square: string) {
    if (!position || !myColor || !myTurn) return;
    setMoveError(null);
    setPendingMove(null);
    const press = pressSquare(position, myColor, selectedSquare, square);
    if (press.does === 'move') preview(press.from, press.to);
    else if (press.does === 'promote') setPromotionRequest({ from: press.from, to: press.to });
    else setSelectedSquare(press.square);
  }

  function selectPromotion(piece: PromotionPiece) {
    if (!promotionRequest) return;
    preview(promotionRequest.from, promotionRequest.to, piece);
    setPromotionRequest(null);
  }

  async function confirmMove() {
    const current = latestGame.current;
    if (!current || !pendingMove || !uid) return;
    // `pendingMove` keeps this render's value, so the lines below can still send it.
    setPendingMove(null);
    setSelectedSquare(null);
    setSyncState('sending');
    const sending = ++lastSending.current;
    // A queued move may be confirmed while a later one is on its way.
    const show = (state: SyncState) => lastSending.current === sending && setSyncState(state);
    let isQueued = false;
    const patience = setTimeout(() => {
      isQueued = true;
      show('queued');
    }, PATIENCE);
    // Numbered as the move after those already played: with a `moveCount` of 0 it is announced as
    // 1, the number `useMoveAhead` compares with.
    announceMove(current.id, uid, { uci: pendingMove.uci, moveCount: current.moveCount + 1 });
    try {
      await makeMove(current, uid, pendingMove.uci);
      show(isQueued ? 'idle' : 'synced');
      if (!isQueued) setTimeout(() => show('idle'), SHOW_SYNCED);
    } catch (error) {
      withdrawMove(current.id, uid);
      // `show` gives false only when another sending or game has taken over; then the error text
      // is held back as well.
      if (show('failed') !== false) setMoveError(failureText(error, NOT_SENT));
    } finally {
      // Left running, the timer would turn "synced" or "failed" into "queued".
      clearTimeout(patience);
    }
  }

  return {
    ...{ game, fen, moves, loading, myColor, myTurn, selectedSquare, legalTargets, lastMove, checkSquare },
    ...{ pendingMove, promotionRequest, syncState, moveError },
    ...{ onSquarePress, selectPromotion, confirmMove, cancelPendingMove },
  };
}
