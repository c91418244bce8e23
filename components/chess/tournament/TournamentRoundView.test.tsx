import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { SpectatorEntry } from '@/services/chess/spectators';
import type { TournamentPairing, TournamentRound } from '@/services/chess/tournament';
import { TournamentRoundView } from './TournamentRoundView';

vi.mock('@/services/chess/spectators', async (load) => ({
  ...(await load<typeof import('@/services/chess/spectators')>()),
  subscribeSpectators: (gameId: string, listener: (entries: SpectatorEntry[]) => void) => {
    const entry = { uid: 'u', name: 'Ada', photoURL: null, joinedAt: 0 };
    listener([{ ...entry, isPlayer: true }, ...(gameId === 'g2' ? [{ ...entry, isPlayer: false }] : [])]);
    return () => {};
  },
}));

const roundOf = (results: TournamentPairing['result'][], byeUid: string | null = null) =>
  ({
    ...{ roundNumber: 1, byeUid, startedAt: { seconds: 0, nanoseconds: 0 } },
    pairings: results.map((result, board) => ({
      ...{ gameId: `g${board + 1}`, whiteUid: `w${board + 1}`, blackUid: `b${board + 1}`, result },
      ...{ whiteName: `Beyaz ${board + 1}`, blackName: `Siyah ${board + 1}` },
    })),
  }) satisfies TournamentRound;

test('own, watched and finished games, and who sits out', () => {
  const onOpenGame = vi.fn();
  render(
    <TournamentRoundView round={roundOf([null, null, '1-0'], 'x7')} myUid="b1" onOpenGame={onOpenGame} />,
  );
  const rows = screen.getAllByRole('listitem').map(({ textContent }) => textContent);
  expect(rows).toEqual([
    expect.stringMatching(/^Beyaz 1vsSiyah 1.*Senin maçın — oyna$/),
    expect.stringMatching(/^Beyaz 2vsSiyah 2.*İzle 1izleyici$/),
    'Beyaz 31-0Siyah 3Bitti · kaydı izle',
  ]);
  screen.getByText('x7');
  fireEvent.click(screen.getByRole('button', { name: 'Beyaz 3 – Siyah 3' }));
  expect(onOpenGame).toHaveBeenCalledWith('g3');
});

test.each([
  [13, 0],
  [12, 1],
])('of %i live games, %i shows its watchers', (live, badges) => {
  const games = Array.from({ length: 14 }, (_, board) => (board < live ? null : ('0-1' as const)));
  render(<TournamentRoundView round={roundOf(games)} onOpenGame={() => {}} />);
  expect(screen.queryAllByText('izleyici')).toHaveLength(badges);
});

test('what was not played until the end is no live game', () => {
  render(<TournamentRoundView round={roundOf([null, '1-0'])} onOpenGame={() => {}} isOver />);
  screen.getByText('Oyun iptal edildi');
  expect(screen.queryByText(/Canlı/)).toBeNull();
});
