/*
 * Checks that an announcement waits while an exam is on the page and comes once the exam is gone.
 * The faked service awaits the host's own `untilFree` before it tells its one bye, so the host's
 * real waiting is what gets tested.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AuthUserContext } from '@/components/core/useAuth';
import { Router, RouterContext } from '@/router';
import type { SessionUser } from '@/services/account/accountDocument';
import type { TournamentAnnouncement } from '@/services/chess/tournamentAnnouncement';
import { TournamentAnnouncementHost } from './TournamentAnnouncementHost';

const BYE: TournamentAnnouncement = {
  ...{ kind: 'round', tournamentId: 't', tournamentName: 'Kış Kupası', standings: [] },
  ...{ roundNumber: 2, roundCount: 5, isBye: true, gameId: null, opponent: null, myColor: null },
};
vi.mock('@/services/chess/watchAnnouncements', () => ({
  subscribeTournamentAnnouncements: (
    _: string,
    __: unknown,
    untilFree: () => Promise<void>,
    tell: (news: typeof BYE) => void,
  ) => {
    void untilFree().then(() => tell(BYE));
    return () => {};
  },
}));

test('a new round is announced over any screen, but not over an exam', async () => {
  const page = (isExam: boolean) => (
    <RouterContext value={new Router('/exams', false)}>
      <AuthUserContext value={{ uid: 'ada' } as SessionUser}>
        {isExam && <main data-exam />}
        <TournamentAnnouncementHost />
      </AuthUserContext>
    </RouterContext>
  );
  const { rerender } = render(page(true));
  // Longer than two looks of 250 ms, so a host that ignored the exam would have had time to speak.
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(screen.queryByRole('dialog')).toBeNull();
  // The host keeps its position in the tree, so the same waiting instance goes on.
  rerender(page(false));
  // The modal's code is imported on demand, hence the generous timeout.
  await screen.findByRole('dialog', { name: '2. TUR' }, { timeout: 10_000 });
});
