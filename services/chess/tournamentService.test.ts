// @vitest-environment jsdom
import { beforeAll, expect, it, vi } from 'vitest';
import type { LiveItems, Publish } from '@/services/backend/useLive';
import { signedInAs } from '@/tests/support/signedInPage';
import type { Tournament, TournamentParticipant, TournamentRound } from './tournament';
import type { TournamentForm } from './tournamentService';

const backend = signedInAs('company');
let service: typeof import('./tournamentService');
beforeAll(async () => {
  service = await import('./tournamentService');
});

const FORM: TournamentForm = {
  ...{ name: 'Kış Kupası', description: '', prizeText: '', scope: 'fleet', vessel: 'Yakamoz', roundCount: 5 },
  ...{ moveTimeLimitHours: 1 / 30, roundDurationDays: 1 / 24, registrationDeadline: new Date(9e12) },
  ...{ autoStart: true, maxParticipants: 600 },
};
const create = (form: Partial<TournamentForm> = {}) =>
  service.createTournament('company', 'company', 'Mavi Ufuk', null, { ...FORM, ...form });

/** The first delivery that holds something. */
const heard = async <Value>(
  subscribe: (listener: (value: Value) => void) => () => void,
  isIt: (value: Value) => boolean,
) => {
  const listener = vi.fn<(value: Value) => void>();
  const stop = subscribe(listener);
  const found = await vi.waitFor(() => {
    const value = listener.mock.calls.map(([delivered]) => delivered).find(isIt);
    if (value === undefined) throw new Error('not yet');
    return value;
  }, 20_000);
  stop();
  return found;
};

const itemsFor =
  (listener: (found: Tournament[]) => void): Publish<LiveItems<Tournament>> =>
  ({ items = [] }) =>
    listener([...items]);
const fail = () => {};

it('a company announces a tournament, and it appears in its lists', async () => {
  const id = await create();
  const ship = await create({ scope: 'ship' });
  const all = await create({ scope: 'global', maxParticipants: 8 });
  const stored = await heard<Tournament | null>(
    (listener) => service.subscribeTournament(id, listener),
    Boolean,
  );
  expect(stored).toMatchObject({
    id,
    vessel: null,
    maxParticipants: 512,
    status: 'registration',
    standings: [],
  });
  const own = await heard<Tournament[]>(
    (listener) => service.watchCompanyTournaments(['registration'])('company', itemsFor(listener), fail),
    (found) => found.length === 3,
  );
  expect(own.map((one) => [one.id, one.vessel])).toEqual([
    [all, null],
    [ship, 'Yakamoz'],
    [id, null],
  ]);
  const open = await heard<Tournament[]>(
    (listener) => service.watchGlobalTournaments('company', itemsFor(listener), fail),
    (found) => found.length > 0,
  );
  expect(open.map((one) => one.id)).toEqual([all]);

  const prizeImageUrl = `http://127.0.0.1:${backend().port}/v0/b/demo-keldo.appspot.com/o/tournaments%2F${id}%2Fprize.jpg?alt=media`;
  await service.updateTournamentDraft(id, { prizeImageUrl, name: undefined });
  expect((await backend().admin.db.doc(`tournaments/${id}`).get()).data()).toMatchObject({
    ...{ name: 'Kış Kupası', prizeImageUrl, maxParticipants: 512 },
  });
});

it('rounds come when they are complete, participants in the order of joining', async () => {
  const tournament = backend().admin.db.doc('tournaments/t1');
  await tournament.set({ companyUid: 'company', scope: 'fleet' });
  await tournament.collection('rounds').doc('2').set({ roundNumber: 2 });
  await tournament.collection('rounds').doc('1').set({ roundNumber: 1, pairings: [] });
  const joined = { late: new Date(2000), early: new Date(1000), unknown: null };
  for (const [uid, joinedAt] of Object.entries(joined))
    await tournament.collection('participants').doc(uid).set({ uid, joinedAt });

  const rounds = await heard<TournamentRound[]>(
    (listener) => service.subscribeTournamentRounds('t1', listener),
    (found) => found.length > 0,
  );
  expect(rounds.map(({ roundNumber }) => roundNumber)).toEqual([1]);
  const people = await heard<TournamentParticipant[]>(
    (listener) => service.subscribeTournamentParticipants('t1', listener),
    (found) => found.length === 3,
  );
  expect(people.map(({ uid }) => uid)).toEqual(['unknown', 'early', 'late']);
  expect([await service.isParticipant('t1', 'late'), await service.isParticipant('t1', 'nobody')]).toEqual([
    true,
    false,
  ]);
  expect(
    await heard<Tournament | null>(
      (listener) => service.subscribeTournament('none', listener),
      (found) => found === null,
    ),
  ).toBeNull();
});
