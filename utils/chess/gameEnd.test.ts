/*
 * Covers two decisions about a stored game: whether its noted position and end agree with its
 * moves, and how a game left open is closed. The stored games come from replaying a move list and
 * laying an end or wrong values over it, so what is false in each is known.
 */
import { expect, test } from 'vitest';
import { replayGame } from './chessRules';
import { closeGame, correctedGame, endedGame } from './gameEnd';

const PLAYERS = ['white', 'black'];
const OPEN = { status: 'active', result: null, resultReason: null };
/**
 * Noted as open whatever the board says, so `after(MATE)` is a mate without a result.
 */
const after = (moves: string) => ({ ...replayGame(moves.split(' ').filter(Boolean)), ...OPEN });
const resigned = endedGame(PLAYERS, '1-0', 'resignation');
const mated = endedGame(PLAYERS, '0-1', 'checkmate');
const MATE = 'f2f3 e7e5 g2g4 d8h4';

test.each([
  ['a game in play', after('e2e4')],
  ['a mate', { ...after(MATE), ...mated }],
  ['a game that somebody gave up', { ...after('e2e4'), ...resigned }],
])('%s stays as it is', (_, game) => expect(correctedGame(game)).toBeNull());

// Only the named fields are compared. A resignation outlives a wrong FEN, but not a list cut from
// two moves to one: the game that was given up was another one, so `resultStands` is false.
test.each([
  [
    'an impossible move',
    { ...after('e2e4'), moves: ['e2e4', 'e7e2'], moveCount: 2 },
    { moveCount: 1, end: null },
  ],
  ['a false position', { ...after('e2e4'), fen: 'false' }, { fen: after('e2e4').fen, resultStands: false }],
  ['a false mate', { ...after('e2e4'), ...mated }, { end: null, resultStands: false }],
  ['a mate that nobody noted', after(MATE), { end: { result: '0-1', resultReason: 'checkmate' } }],
  [
    'a mate for the wrong side',
    { ...after(MATE), ...mated, result: '1-0' as const },
    { end: { result: '0-1' } },
  ],
  [
    'a false position in a game that somebody gave up',
    { ...after('e2e4'), ...resigned, fen: 'false' },
    { fen: after('e2e4').fen, resultStands: true },
  ],
  [
    'an impossible move before the end',
    { ...after('e2e4'), ...resigned, moves: ['e2e4', 'e7e2'], moveCount: 2 },
    { moveCount: 1, resultStands: false },
  ],
])('%s is corrected', (_, game, corrected) => expect(correctedGame(game)).toMatchObject(corrected));

const NOW = 1_000_000_000;
/**
 * 1/30 of an hour is 120 seconds: a turn begun 119 seconds ago still runs, one begun 120 seconds
 * ago is over.
 */
const open = (moveCount: number, secondsAgo: number) => ({
  ...{ moveCount, turn: moveCount % 2 ? ('b' as const) : ('w' as const), moveTimeLimitHours: 1 / 30 },
  lastMoveAt: { seconds: NOW / 1000 - secondsAgo, nanoseconds: 0 },
});
// The clock comes before the end of the round: with both run out, the reason is a timeout.
// Otherwise a count of 0 costs white the game, 1 costs black, and from 2 on it is a draw.
test.each([
  ['in time', open(4, 119), false, null],
  ['white too late', open(4, 120), false, { result: '0-1', resultReason: 'timeout' }],
  ['black too late', open(5, 120), true, { result: '1-0', resultReason: 'timeout' }],
  [
    'the round is over before white has moved',
    open(0, 5),
    true,
    { result: '0-1', resultReason: 'abandoned' },
  ],
  ['or before black has', open(1, 5), true, { result: '1-0', resultReason: 'abandoned' }],
  ['or in the middle', open(9, 5), true, { result: '1/2-1/2', resultReason: 'abandoned' }],
])('%s', (_, game, isRoundOver, end) => expect(closeGame(game, isRoundOver, NOW)).toEqual(end));
