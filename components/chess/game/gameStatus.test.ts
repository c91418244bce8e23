/*
 * Checks the status text of one game from three sides: Ada with White, Bora with Black, and an
 * onlooker without a uid. Each row names only what differs from a running casual game with White
 * to move.
 */
import { expect, test } from 'vitest';
import type { ChessGame } from '@/services/chess/chessGame';
import { gameStatus } from './gameStatus';

const GAME = {
  ...{ type: 'casual', status: 'active', turn: 'w', result: null, resultReason: null, winnerUid: null },
  ...{ white: { uid: 'ada', name: 'Ada' }, black: { uid: 'bora', name: 'Bora' } },
} as ChessGame;
/**
 * Keeps the three fields of an ending together, so that a row cannot set a result and forget its
 * winner.
 */
const over = (
  result: ChessGame['result'],
  resultReason: ChessGame['resultReason'],
  winnerUid: string | null,
) => ({
  ...{ status: 'finished' as const, result, resultReason, winnerUid },
});

// A winner 'gone' matches neither player: both read that they lost, and the onlooker gets a dash.
// A limit of 1 / 30 hour is 60 / 30 = 2 minutes, hence '2 dk'.
test.each<[Partial<ChessGame>, ada: string, bora: string, onlooker: string]>([
  [{}, 'Sıra sende!', 'Ada düşünüyor…', 'Sıra: Ada'],
  [{ turn: 'b' }, 'Bora düşünüyor…', 'Sıra sende!', 'Sıra: Bora'],
  [
    over('1-0', 'timeout', 'ada'),
    'Kazandın! · Süre aşımı · 1-0',
    'Kaybettin · Süre aşımı · 1-0',
    'Kazanan: Ada · Süre aşımı · 1-0',
  ],
  [over('0-1', null, 'gone'), 'Kaybettin · 0-1', 'Kaybettin · 0-1', 'Kazanan: — · 0-1'],
  [over('1/2-1/2', 'stalemate', null), ...alike('Beraberlik · Pat · 1/2-1/2')],
  [
    { status: 'pending', createdBy: 'ada', moveTimeLimitHours: 1 / 30 },
    'Davet yanıtı bekleniyor',
    'Hamle başına 2 dk',
    'Davet yanıtı bekleniyor',
  ],
  [over('1/2-1/2', 'abandoned', null), ...alike('Beraberlik · 1/2-1/2')],
  [{ status: 'declined' }, ...alike('Davet reddedildi')],
  [{ status: 'cancelled' }, ...alike('Davet geri çekildi')],
  [{ status: 'cancelled', type: 'tournament' }, ...alike('Oyun iptal edildi')],
])('%o', (change, ada, bora, onlooker) => {
  const game = { ...GAME, ...change };
  expect([
    gameStatus(game, 'ada', false).text,
    gameStatus(game, 'bora', false).text,
    gameStatus(game, '', true).text,
  ]).toEqual([ada, bora, onlooker]);
});

/**
 * For rows in which all three read the same.
 */
function alike(text: string): [string, string, string] {
  return [text, text, text];
}
