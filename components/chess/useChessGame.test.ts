// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { FirebaseError } from 'firebase/app';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AnnouncedMove, AnnouncedMoves } from '@/services/chess/announcedMoves';
import type { ChessGame } from '@/services/chess/chessGame';
import { CHESS_START_FEN } from '@/utils/chess/chessConstants';
import { useChessGame } from './useChessGame';

/**
 * Vitest moves `vi.mock` above the imports, so whatever its factories share with the tests has to
 * be hoisted as well. `deliver` and `announce` begin as empty functions and are replaced by the
 * hook's own listeners once it subscribes; from then on a test calls them to play the backend.
 */
const { service } = vi.hoisted(() => ({
  service: {
    deliver: (_game: object | null) => {},
    announce: (_moves: AnnouncedMoves) => {},
    makeMove: vi.fn(),
  },
}));
vi.mock('@/services/chess/announcedMoves', () => ({
  subscribeAnnouncedMoves: (_id: string, listener: typeof service.announce) => {
    service.announce = listener;
    return () => {};
  },
  // Comes back to the hook at once, keyed by the mover's uid, as if it had travelled through the
  // backend.
  announceMove: (_id: string, uid: string, move: AnnouncedMove) => service.announce({ [uid]: move }),
  withdrawMove: () => service.announce({}),
}));
vi.mock('@/services/chess/gameService', () => ({
  subscribeGame: (_id: string, listener: typeof service.deliver) => {
    service.deliver = listener;
    return () => {};
  },
  makeMove: service.makeMove,
}));

/**
 * White is to move from the start position and "me" plays white. The cast permits leaving out
 * fields that these tests don't need.
 */
const GAME = {
  ...{ id: 'g1', status: 'active', turn: 'w', fen: CHESS_START_FEN, moves: [] as string[], moveCount: 0 },
  ...{ white: { uid: 'me' }, black: { uid: 'other' } },
} as ChessGame;

/**
 * Renders the hook and delivers GAME with the given fields changed. `screen` is a function because
 * each render replaces the result; a value taken once would go stale after the next press.
 */
function openGame(game: Partial<ChessGame> = {}, uid = 'me') {
  const { result } = renderHook(() => useChessGame('g1', uid));
  act(() => service.deliver({ ...GAME, ...game }));
  return {
    screen: () => result.current,
    press: (...squares: string[]) => {
      // One `act` for each press, so that the hook renders in between and the second press finds
      // the square that the first selected.
      for (const square of squares) act(() => result.current.onSquarePress(square));
    },
    // `void` drops the promise of the move, so a test can look at the state while the sending is
    // still under way.
    confirm: () => act(async () => void result.current.confirmMove()),
  };
}
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

// The hook waits 2500 ms before "queued" and shows "synced" for 1500 ms; with fake timers the
// tests step through both without real waiting.
beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('two presses show a move, the third drops it', () => {
  const { screen, press } = openGame();
  press('e2');
  expect(screen().legalTargets.toSorted()).toEqual(['e3', 'e4']);
  press('e4');
  expect(screen()).toMatchObject({ selectedSquare: null, pendingMove: { san: 'e4', uci: 'e2e4' } });
  // The press that drops the move also counts as a new first press, so d2 is selected.
  press('d2');
  expect(screen()).toMatchObject({ selectedSquare: 'd2', pendingMove: null });
});

test('a pawn on the last rank waits for the choice of its piece', () => {
  // The white pawn on a7 is one step from the last rank, and a8 is empty.
  const { screen, press } = openGame({ fen: '7k/P7/8/8/8/8/8/K7 w - - 0 1' });
  press('a7', 'a8');
  expect(screen()).toMatchObject({ pendingMove: null, promotionRequest: { from: 'a7', to: 'a8' } });
  act(() => screen().selectPromotion('n'));
  expect(screen()).toMatchObject({ promotionRequest: null, pendingMove: { uci: 'a7a8n' } });
});

// Each case spoils one thing that a press needs: the turn, a running game, a seat at the board, a
// readable position.
test.each([
  ["on the opponent's turn", { turn: 'b' }, 'me'],
  ['before the game', { status: 'pending' }, 'me'],
  ['for a watcher', {}, 'somebody'],
  ['on a board that cannot be read', { fen: 'broken' }, 'me'],
] as const)('%s presses do nothing', (_, game, uid) => {
  const { screen, press } = openGame(game, uid);
  press('e2');
  expect(screen()).toMatchObject({ selectedSquare: null, legalTargets: [] });
});

test('what the last move was, and whose king is in check', () => {
  // The last move is read from the end of `moves`, the check from `fen`. With the pawn gone from
  // d7, the bishop on b5 attacks the king on e8 through c6 and d7.
  const { screen } = openGame({
    moves: ['e2e4', 'd7d5', 'f1b5'],
    fen: 'rnbqkbnr/ppp1pppp/8/1B1p4/4P3/8/PPPP1PPP/RNBQK1NR b KQkq - 1 2',
  });
  expect(screen()).toMatchObject({ lastMove: { from: 'f1', to: 'b5' }, checkSquare: 'e8' });
});

test('a move that the backend confirms at once', async () => {
  service.makeMove.mockResolvedValue(undefined);
  const { screen, press, confirm } = openGame();
  press('e2', 'e4');
  await confirm();
  expect(service.makeMove).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'g1' }), 'me', 'e2e4');
  expect(screen()).toMatchObject({ syncState: 'synced', pendingMove: null });
  await pass(1500);
  expect(screen().syncState).toBe('idle');
});

test('a move without a connection waits', async () => {
  // Keeps the resolver outside the promise, so that the test decides when the move arrives.
  let arrive = () => {};
  service.makeMove.mockReturnValue(new Promise<void>((resolve) => (arrive = resolve)));
  const { screen, press, confirm } = openGame();
  press('e2', 'e4');
  await confirm();
  expect(screen().syncState).toBe('sending');
  await pass(2500);
  expect(screen().syncState).toBe('queued');
  await act(async () => arrive());
  // A move that was shown as queued goes straight to "idle", without "synced" in between.
  expect(screen().syncState).toBe('idle');
});

test('a confirmed move stands on the board at once, and goes when it is refused', async () => {
  let refuse = (_error: Error) => {};
  service.makeMove.mockReturnValue(new Promise<void>((_, reject) => (refuse = reject)));
  const { screen, press, confirm } = openGame();
  press('e2', 'e4');
  await confirm();
  // No new game was delivered: the move on the board comes from the announcement alone. Refusing
  // it withdraws the announcement, and the board falls back to the delivered game.
  expect(screen()).toMatchObject({ moves: ['e2e4'], lastMove: { from: 'e2', to: 'e4' }, myTurn: false });
  await act(async () => refuse(new Error('Sıra sizde değil.')));
  expect(screen()).toMatchObject({ moves: [], lastMove: null, myTurn: true });
});

// The game holds one move and black is next, so only a legal move by "other" with `moveCount` 2
// fits. The other rows each miss by one thing: a pawn jumping three ranks, a count already
// reached, a uid that isn't black's.
test.each([
  ['the move of the side to move', { other: { uci: 'e7e5', moveCount: 2 } }, true],
  ['one that the rules forbid', { other: { uci: 'e7e4', moveCount: 2 } }, false],
  ['an old one', { other: { uci: 'e7e5', moveCount: 1 } }, false],
  ['one of somebody else', { watcher: { uci: 'e7e5', moveCount: 2 } }, false],
])('an announced move is shown before the game brings it: %s', (_, announced, isShown) => {
  const { screen } = openGame({
    ...{ turn: 'b', moves: ['e2e4'], moveCount: 1 },
    fen: 'rnbqkbnr/pppppppp/8/8/4P3/8/PPPP1PPP/RNBQKBNR b KQkq - 0 1',
  });
  act(() => service.announce(announced));
  expect(screen().moves).toEqual(isShown ? ['e2e4', 'e7e5'] : ['e2e4']);
  // Nothing else believes it: the clock of the other side runs on.
  expect(screen()).toMatchObject({ myTurn: false, game: { turn: 'b', moveCount: 1 } });
});

// The first error carries a text meant for players and is shown as it is; the English one from
// Firebase gives way to the hook's own fallback.
test.each([
  [new Error('Sıra sizde değil.'), 'Sıra sizde değil.'],
  [new FirebaseError('permission-denied', 'Missing or insufficient permissions.'), 'Hamle gönderilemedi'],
])('a refused move says why, in Turkish: %s', async (error, text) => {
  service.makeMove.mockRejectedValue(error);
  const { screen, press, confirm } = openGame();
  press('e2', 'e4');
  await confirm();
  expect(screen()).toMatchObject({ syncState: 'failed', moveError: text });
  press('e2');
  expect(screen().moveError).toBeNull();
});
