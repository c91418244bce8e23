import { render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AuthDataContext, AuthUserContext } from '@/components/core/useAuth';
import { Router, RouterContext } from '@/router';
import type { Profile, SessionUser } from '@/services/account/accountDocument';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import type { Tournament, TournamentParticipant, TournamentRound } from '@/services/chess/tournament';
import { TournamentScreen } from './TournamentScreen';

const { stored, tell, tellNobody } = vi.hoisted(() => {
  const stored: Record<'tournament' | 'rounds' | 'participants', unknown> = {
    ...{ tournament: null, rounds: [], participants: [] },
  };
  const tell = (part: keyof typeof stored) => (_: string, listener: (value: unknown) => void) => {
    listener(stored[part]);
    return () => {};
  };
  const tellNobody: Watch<LiveItems<unknown>> = (_, publish) => {
    publish({ items: [] }, 'ready');
    return () => {};
  };
  return { stored, tell, tellNobody };
});
vi.mock('@/services/chess/tournamentService', () => ({
  subscribeTournament: tell('tournament'),
  subscribeTournamentRounds: tell('rounds'),
  subscribeTournamentParticipants: tell('participants'),
  isParticipant: async (_: string, uid: string) => uid === 'ada',
}));
vi.mock('@/router', async (load) => ({
  ...(await load<typeof import('@/router')>()),
  useParams: () => ({ id: 't' }),
}));
vi.mock('@/services/friends/friendSources', async () => {
  const { listSource } = await import('@/services/backend/useLive');
  const nobody = listSource(async () => tellNobody);
  return { friendsSource: nobody, askedPeopleSource: nobody };
});

const TOURNAMENT = {
  ...{ id: 't', name: 'Kış Kupası', companyUid: 'ufuk', scope: 'global', status: 'registration' },
  ...{ participantCount: 3, maxParticipants: 32, roundCount: 5, currentRound: 0, moveTimeLimitHours: 1 / 30 },
  ...{ standings: [], winner: null, registrationDeadline: null },
} as unknown as Tournament;
const ADA = { uid: 'ada', name: 'Ada Kıyı', rank: '', companyName: '' } as TournamentParticipant;
const ROUND = { roundNumber: 1, byeUid: 'ada', pairings: [] } as unknown as TournamentRound;

const ACCOUNTS: Record<string, Partial<Profile>> = {
  ada: { role: 'candidate', name: 'Ada Kıyı' },
  bora: { role: 'candidate', name: 'Bora Çapa' },
  ufuk: { role: 'company' },
  staff: { role: 'sub-user', companyUid: 'ufuk' },
  rival: { role: 'company' },
};

async function show(uid: string, change: Partial<Tournament>, rounds: TournamentRound[] = []) {
  Object.assign(stored, { tournament: { ...TOURNAMENT, ...change }, rounds, participants: [ADA] });
  const userData = { uid, ...ACCOUNTS[uid] } as Profile;
  render(
    <RouterContext value={new Router('/chess/tournament/t', false)}>
      <AuthUserContext value={{ uid } as SessionUser}>
        <AuthDataContext value={{ userData, loading: false, authError: null }}>
          <TournamentScreen />
        </AuthDataContext>
      </AuthUserContext>
    </RouterContext>,
  );
  await screen.findByRole('heading', { name: 'Kış Kupası' });
}
const buttons = () =>
  screen.getAllByRole('button').map((button) => button.getAttribute('aria-label') ?? button.textContent);

const COMMON = ['Geri', 'Turnuva nasıl işler?'];
const ASK = 'Ada Kıyı adlı kişiyi arkadaş ekle';
const WRITE = 'Ada Kıyı adlı kişiye mesaj yaz';

test.each<[string, Partial<Tournament>, string[]]>([
  ['ada', {}, ['Kaydını Sil']],
  ['bora', {}, ['Turnuvaya Katıl', ASK, WRITE]],
  ['ada', { status: 'running' }, ['Turnuvadan Çekil']],
  ['bora', { status: 'running' }, [ASK, WRITE]],
  ['ufuk', {}, ['Başlat (1 kişi eksik)', 'İptal Et', WRITE]],
  ['staff', { participantCount: 4 }, ['Başlat', 'İptal Et', WRITE]],
  ['staff', { status: 'running' }, ['Bitir & Şampiyonu İlan Et', 'İptal Et', WRITE]],
  ['ufuk', { status: 'finished' }, [WRITE]],
  ['rival', {}, [WRITE]],
])('what %s may do with %o', async (uid, change, actions) => {
  await show(uid, change);
  await waitFor(() => expect(buttons()).toEqual([...COMMON, ...actions]));
});

test('until the first round is over the participants stand beside the empty table, and name who sits out', async () => {
  await show('bora', { status: 'running', currentRound: 1 }, [ROUND]);
  screen.getByText('KATILIMCILAR (3/32)');
  screen.getByText('Puan tablosu ilk tur tamamlanınca oluşur');
  expect(screen.getByText(/^Bye/).textContent).toBe('Bye (bu tur maçsız +1 puan): Ada Kıyı');
});
