/*
 * Tests the section of running games and the single row by what they put on the screen: headings,
 * folding, waiting invitations, the load state, the clock and the state line. The games are
 * variations of one active game in which the viewer, 'me', plays white and is to move; a test
 * names only the fields that matter to it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { ChessGame } from '@/services/chess/chessGame';
import type { LoadStatus } from '@/utils/loading';
import { GameRow } from './GameRow';
import { RunningGames } from './RunningGames';

const HOUR = 3_600_000;

/**
 * The cast is needed because only some of the fields are given. The overrides are spread last and
 * so replace any default, lastMoveAt included.
 */
const game = (fields: Partial<ChessGame> = {}) =>
  ({
    ...{ id: 'g', type: 'casual', status: 'active', turn: 'w', createdBy: 'me', moveTimeLimitHours: 1 },
    ...{ white: { uid: 'me', name: 'Ada' }, black: { uid: 'other', name: 'Bora' } },
    lastMoveAt: null,
    ...fields,
  }) as ChessGame;

/**
 * Gives back the element without rendering it, so that a test can pass it to rerender and change
 * the props of a section that is already mounted.
 */
const lobby = (items: ChessGame[], outgoing: ChessGame[] = [], status: LoadStatus = 'ready') => (
  <RunningGames myUid="me" running={{ items, status }} outgoing={outgoing} onOpenGame={() => {}} />
);
const show = (...games: Parameters<typeof lobby>) => render(lobby(...games));

test('one game stands alone; of several the others unfold', () => {
  const { unmount } = show([game()]);
  screen.getByRole('heading', { name: 'OYUNUM' });
  expect(screen.queryByText(/^Diğer/)).toBeNull();
  // Must go before the next render, or the queries below would search two sections at once.
  unmount();

  show(['a', 'b', 'c'].map((id) => game({ id })));
  screen.getByRole('heading', { name: 'SIRADAKİ OYUNUN' });
  fireEvent.click(screen.getByText('Diğer 2 oyunu göster'));
  // Three games, two matches: the first is on the large card, whose strip has a longer text that
  // the exact match does not find.
  expect(screen.getAllByText('Sıra sende!')).toHaveLength(2);
  fireEvent.click(screen.getByText('Diğer oyunları gizle'));
  expect(screen.queryByText('Sıra sende!')).toBeNull();
});

test('an invitation that waits is no empty section', () => {
  // A sixtieth of an hour is one minute, hence the '1 dk' in the text.
  show([], [game({ status: 'pending', lastMoveAt: null, moveTimeLimitHours: 1 / 60 })]);
  screen.getByText('Davetin yanıt bekliyor · hamle başına 1 dk');
  expect(screen.queryByText(/^Aktif oyunun yok/)).toBeNull();
});

test('nobody hears of an empty list before the backend has said so', () => {
  const { rerender } = show([], [], 'loading');
  expect(screen.queryByText(/^Aktif oyunun yok/)).toBeNull();
  // Still the same empty list; only the status has changed, from loading to ready.
  rerender(lobby([]));
  screen.getByText(/^Aktif oyunun yok/);
});

test('the clock counts from the server’s time of the last move, and runs only once that is known', () => {
  // The last move was two hours ago and the limit is one hour, so the time ran out an hour ago and
  // the clock is red.
  const { rerender } = show([
    game({ lastMoveAt: { seconds: (Date.now() - 2 * HOUR) / 1000, nanoseconds: 0 } }),
  ]);
  expect(screen.getByText('süre doldu').className).toContain('text-danger');
  rerender(lobby([game({ lastMoveAt: null })]));
  expect(screen.queryByText('süre doldu')).toBeNull();
});

// The draw names the opponent as winner and must still read as a draw. The empty override leaves
// white, the viewer, to move.
test.each<[string, Partial<ChessGame>]>([
  ['Beraberlik', { status: 'finished', result: '1/2-1/2', winnerUid: 'other' }],
  ['Kazandın', { status: 'finished', result: '1-0', winnerUid: 'me' }],
  ['Kaybettin', { status: 'finished', result: '0-1', winnerUid: 'other' }],
  ['Sıra sende!', {}],
  ['Rakip düşünüyor', { turn: 'b' }],
])('a row says: %s', (state, fields) => {
  render(<GameRow game={game(fields)} myUid="me" onPress={() => {}} />);
  screen.getByText(state);
});
