import { doc, getDoc, serverTimestamp, Timestamp, updateDoc } from 'firebase/firestore';
import { Timestamp as AdminTimestamp } from 'firebase-admin/firestore';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import type { ChessGame } from '../services/chess/chessGame';
import type { Tournament, TournamentParticipant, TournamentRound } from '../services/chess/tournament';
import type { Client, LocalBackend } from '../tests/support/localBackend';
import { addressOf, startWithPeople } from '../tests/support/people';
import { CHESS_START_FEN } from '../utils/chess/chessConstants';
import { replayGame } from '../utils/chess/chessRules';
import { endedGame } from '../utils/chess/gameEnd';
import { callFunction } from './testing/callFunction';

let backend: LocalBackend;
const clients = {} as Record<'seafarer' | 'colleague' | 'company' | 'rival' | 'staff', Client>;

beforeAll(async () => {
  backend = await startWithPeople();
  for (const person of ['seafarer', 'colleague', 'company', 'rival', 'staff'] as const)
    clients[person] = await backend.signIn(addressOf(person));
});
afterAll(() => backend?.stop());

const inTime = { timeout: 25_000, interval: 50 };
const read = async <Document>(path: string) => (await backend.admin.db.doc(path).get()).data() as Document;

const card = (uid: string) => ({
  ...{ uid, name: `Oyuncu ${uid}`, photoURL: null, rank: null, vessel: null, companyUid: null, rating: 1200 },
});
const START = { fen: CHESS_START_FEN, moves: [], moveCount: 0, turn: 'w', lastMoveSan: null };
async function startGame(id: string, more: object = {}) {
  const now = AdminTimestamp.now();
  await backend.admin.db.doc(`games/${id}`).set({
    ...{ type: 'casual', tournamentId: null, roundNumber: null, createdBy: 'seafarer', ...START },
    ...{ players: ['seafarer', 'colleague'], white: card('seafarer'), black: card('colleague') },
    ...{ status: 'active', moveTimeLimitHours: 1 / 30, moveDeadline: now, lastMoveAt: now, drawOffer: null },
    ...{
      result: null,
      resultReason: null,
      winnerUid: null,
      createdAt: now,
      updatedAt: now,
      finishedAt: null,
    },
    ...more,
  });
  return `games/${id}`;
}

const WINS = {
  '1-0': 'e2e4 e7e5 f1c4 b8c6 d1h5 g8f6 h5f7',
  '0-1': 'f2f3 e7e5 g2g4 d8h4',
  '1/2-1/2': 'g1f3 g8f6 f3g1 f6g8 g1f3 g8f6 f3g1 f6g8',
};
const playedTo = (players: readonly string[], result: keyof typeof WINS) => {
  const { end, ...position } = replayGame(WINS[result].split(' '));
  return {
    ...position,
    ...endedGame(players, end!.result, end!.resultReason),
    finishedAt: AdminTimestamp.now(),
  };
};

it('a finished game counts once, and the invited player gets a profile of the own account', async () => {
  const game = await startGame('mate');
  await backend.admin.db.doc(game).update(playedTo(['seafarer', 'colleague'], '1-0'));
  await vi.waitFor(async () => expect((await read<ChessGame>(game)).countedAt).toBeTruthy(), inTime);
  await backend.admin.db.doc(game).update({ status: 'active' });
  await backend.admin.db.doc(game).update({ status: 'finished' }); // as if the event came again
  const drawn = await startGame('drawn');
  await backend.admin.db.doc(drawn).update(playedTo(['seafarer', 'colleague'], '1/2-1/2'));
  await vi.waitFor(async () => expect((await read<ChessGame>(drawn)).countedAt).toBeTruthy(), inTime);
  expect(await read('chessProfiles/seafarer')).toMatchObject({
    ...{ gamesPlayed: 2, wins: 1, draws: 1, losses: 0, rating: 1215 },
  });
  const { name } = await read<{ name: string }>('users/colleague');
  expect(await read('chessProfiles/colleague')).toMatchObject({
    ...{ name, gamesPlayed: 2, losses: 1, draws: 1, rating: 1185, championships: [] },
  });
});

it('a challenge that is withdrawn leaves no notice', async () => {
  const game = await startGame('withdrawn', { status: 'pending' });
  const notice = backend.admin.db.doc('users/colleague/notifications/chess_challenge-withdrawn');
  await notice.set({ type: 'chess_challenge', gameId: 'withdrawn' });
  await backend.admin.db.doc(game).update({ status: 'cancelled' });
  await vi.waitFor(async () => expect((await notice.get()).exists).toBe(false), inTime);
});

it('a game that one side never played leaves the ratings alone', async () => {
  const before = await read<{ rating: number; losses: number }>('chessProfiles/colleague');
  const game = await startGame('empty');
  const { db } = clients.colleague;
  await updateDoc(doc(db, game), {
    ...endedGame(['seafarer', 'colleague'], '1-0', 'resignation'),
    ...{ finishedAt: serverTimestamp(), updatedAt: serverTimestamp() },
  });
  await vi.waitFor(async () => expect((await read<ChessGame>(game)).countedAt).toBeTruthy(), inTime);
  expect(await read('chessProfiles/colleague')).toMatchObject({
    rating: before.rating,
    losses: before.losses + 1,
  });
});

const MATED = 'rnb1kbnr/pppp1ppp/8/4p3/6Pq/5P2/PPPPP2P/RNBQKBNR b KQkq - 0 3';
const written = (uci: string, fen: string, more: object = {}) => ({
  ...{ fen, moves: [uci], moveCount: 1, turn: 'b', lastMoveSan: uci.slice(2, 4), drawOffer: null },
  ...{ lastMoveAt: serverTimestamp(), moveDeadline: Timestamp.now(), updatedAt: serverTimestamp(), ...more },
});

it.each([
  ['an impossible move', 'e2e5', { moveCount: 0, turn: 'w', fen: CHESS_START_FEN }],
  [
    'a mate that is none',
    'e2e4',
    { moveCount: 1, turn: 'b', fen: 'rnbqkbnr/pppppppp/8/8/4P3/8/PPPP1PPP/RNBQKBNR b KQkq - 0 1' },
  ],
])('%s, written past the interface, is taken back', async (_, uci, expected) => {
  const game = await startGame(`false-${uci}`);
  const { gamesPlayed } = await read<{ gamesPlayed: number }>('chessProfiles/seafarer');
  const mate = { ...endedGame(['seafarer', 'colleague'], '1-0', 'checkmate'), finishedAt: serverTimestamp() };
  await updateDoc(doc(clients.seafarer.db, game), written(uci, MATED, mate));
  await vi.waitFor(async () => {
    const stored = await getDoc(doc(clients.colleague.db, game));
    expect(stored.data()).toMatchObject({ ...expected, status: 'active', result: null, winnerUid: null });
  }, inTime);
  expect((await read<{ gamesPlayed: number }>('chessProfiles/seafarer')).gamesPlayed).toBe(gamesPlayed);
});

// ---- Tournaments ----

const announced = (more: Partial<Tournament> = {}) => ({
  ...{ name: 'Kış Kupası', description: '', prizeText: '', prizeImageUrl: null, companyUid: 'company' },
  ...{ organizerName: 'Mavi Ufuk', organizerLogo: null, scope: 'global', vessel: null, createdBy: 'company' },
  ...{ status: 'registration', roundCount: 5, currentRound: 0, moveTimeLimitHours: 1 / 30 },
  ...{ roundDurationDays: 1 / 24, registrationDeadline: null, autoStart: false, maxParticipants: 64 },
  ...{ participantCount: 0, standings: [], winner: null, startedAt: null, finishedAt: null },
  ...{ createdAt: AdminTimestamp.now(), updatedAt: AdminTimestamp.now(), ...more },
});
async function open(id: string, players: number, more: Partial<Tournament> = {}) {
  const batch = backend.admin.db.batch();
  const path = `tournaments/${id}`;
  batch.set(backend.admin.db.doc(path), announced({ participantCount: players, ...more }));
  for (let index = 0; index < players; index++) {
    const uid = `${id}-${index}`;
    batch.set(backend.admin.db.doc(`users/${uid}`), { uid, name: `Denizci ${index}`, role: 'candidate' });
    batch.set(backend.admin.db.doc(`${path}/participants/${uid}`), {
      ...{ uid, name: `Denizci ${index}`, photoURL: null, rank: 'Kaptan', companyName: 'Mavi Ufuk' },
      ...{ ratingAtJoin: 1200 + index, joinedAt: AdminTimestamp.fromMillis(index) },
    } satisfies TournamentParticipant);
  }
  await batch.commit();
  return path;
}
const roundsOf = async (path: string) =>
  (await backend.admin.db.collection(`${path}/rounds`).orderBy('roundNumber').get()).docs.map(
    (stored) => stored.data() as TournamentRound,
  );

const RESULTS = ['1-0', '0-1', '1/2-1/2'] as const;

it.each([
  [5, 4],
  [8, 5],
  [33, 5],
])('%d players: from registration to the champion, nobody meets twice', async (players, roundCount) => {
  const id = `cup${players}`;
  const path = await open(id, players);
  expect(await callFunction(clients.rival, 'startTournament', { tournamentId: id })).toMatch(
    'permission-denied',
  );
  expect(await callFunction(clients.staff, 'startTournament', { tournamentId: id })).toBeNull();
  expect(await callFunction(clients.company, 'startTournament', { tournamentId: id })).toMatch(
    'precondition',
  );

  for (let round = 1; round <= roundCount; round++) {
    await vi.waitFor(async () => expect((await read<Tournament>(path)).currentRound).toBe(round), inTime);
    const { pairings } = (await roundsOf(path)).at(-1)!;
    await Promise.all(
      pairings.map(({ gameId, whiteUid, blackUid }, board) =>
        backend.admin.db
          .doc(`games/${gameId}`)
          .update(playedTo([whiteUid, blackUid], RESULTS[(board + round) % 3]!)),
      ),
    );
  }
  await vi.waitFor(async () => expect((await read<Tournament>(path)).status).toBe('finished'), inTime);

  const [tournament, rounds] = [await read<Tournament>(path), await roundsOf(path)];
  const games = rounds.flatMap(({ pairings }) => pairings);
  const pairs = games.map(({ whiteUid, blackUid }) => [whiteUid, blackUid].sort().join());
  expect(new Set(pairs).size).toBe(pairs.length);
  expect(games.every(({ result }) => result)).toBe(true);
  expect(tournament).toMatchObject({ roundCount, currentRound: roundCount, participantCount: players });
  expect(tournament.standings).toHaveLength(players);
  const points = tournament.standings.reduce((sum, { score }) => sum + score, 0);
  expect(points).toBe(roundCount * Math.ceil(players / 2));

  const champion = tournament.standings[0]!.uid;
  expect(tournament.winner?.uid).toBe(champion);
  expect(await read(`chessProfiles/${champion}`)).toMatchObject({
    ...{ tournamentsPlayed: 1, tournamentsWon: 1, championships: [{ tournamentId: id, name: 'Kış Kupası' }] },
  });
  expect(await read(`users/${champion}/xp/main`)).toMatchObject({ totalXP: 650 });
  expect(await read(`users/${champion}/achievements/global_champion`)).toMatchObject({
    isNew: true,
    progress: 100,
  });
  const notices = await backend.admin.db.collection(`users/${champion}/notifications`).get();
  const types = notices.docs.map((notice) => notice.get('type'));
  expect(types.filter((type) => type === 'tournament_round_paired')).toHaveLength(roundCount);
  expect(types.filter((type) => type === 'tournament_won')).toHaveLength(1);
});

const call = (person: keyof typeof clients, name: string, tournamentId: string) =>
  callFunction(clients[person], name, { tournamentId });

it('who may join is decided by the crew record, and nobody is counted twice', async () => {
  const { db } = backend.admin;
  await db.doc('crew/c1').update({ vessel: 'Mavi Yıldız' });
  await db.doc('crew/leave').set({ companyUid: 'company', userUid: 'colleague', vessel: '' });
  await db.doc('users/colleague').update({ companyUid: 'company', vessel: 'Mavi Yıldız' });
  const tournaments: [string, Partial<Tournament>, unknown, unknown][] = [
    ['ship', { scope: 'ship', vessel: 'Mavi Yıldız' }, null, 'functions/permission-denied'],
    [
      'othership',
      { scope: 'ship', vessel: 'Yakamoz' },
      'functions/permission-denied',
      'functions/permission-denied',
    ],
    ['fleet', { scope: 'fleet' }, null, 'functions/permission-denied'],
    ['company', { scope: 'company' }, null, null],
    [
      'foreign',
      { scope: 'company', companyUid: 'rival' },
      'functions/permission-denied',
      'functions/permission-denied',
    ],
    [
      'full',
      { maxParticipants: 4, participantCount: 4 },
      'functions/failed-precondition',
      'functions/failed-precondition',
    ],
    [
      'late',
      { registrationDeadline: AdminTimestamp.fromMillis(1) },
      'functions/failed-precondition',
      'functions/failed-precondition',
    ],
  ];
  for (const [id, more, aboard, onLeave] of tournaments) {
    await open(id, 0, more);
    expect(await call('seafarer', 'joinTournament', id), id).toBe(aboard);
    expect(await call('colleague', 'joinTournament', id), id).toBe(onLeave);
  }
  expect(await call('company', 'joinTournament', 'company')).toBe('functions/permission-denied');

  const path = await open('rush', 0);
  const joining = (['seafarer', 'colleague', 'seafarer', 'colleague'] as const).map((person) =>
    call(person, 'joinTournament', 'rush'),
  );
  expect(await Promise.all(joining)).toEqual([null, null, null, null]);
  expect(await read(path)).toMatchObject({ participantCount: 2 });
  expect(await read(`${path}/participants/seafarer`)).toMatchObject({
    ...{ name: 'Deniz Akıntı', companyName: 'Mavi Ufuk', ratingAtJoin: expect.any(Number) },
  });
  await Promise.all([
    call('seafarer', 'leaveTournament', 'rush'),
    call('seafarer', 'leaveTournament', 'rush'),
  ]);
  expect(await read(path)).toMatchObject({ participantCount: 1 });
});

const playRound = async (path: string) => {
  const { pairings } = (await roundsOf(path)).at(-1)!;
  for (const { gameId, whiteUid, blackUid } of pairings) {
    const game = backend.admin.db.doc(`games/${gameId}`);
    if ((await game.get()).get('status') === 'active')
      await game.update(playedTo([whiteUid, blackUid], '1-0'));
  }
};

it('whoever leaves a running tournament loses there and is not paired again', async () => {
  const path = await open('leaving', 5);
  await call('seafarer', 'joinTournament', 'leaving');
  await call('company', 'startTournament', 'leaving');
  expect(await call('seafarer', 'leaveTournament', 'leaving')).toBeNull();
  const [first] = await roundsOf(path);
  const lost = first!.pairings.find(({ whiteUid, blackUid }) => [whiteUid, blackUid].includes('seafarer'))!;
  expect(await read(`games/${lost.gameId}`)).toMatchObject({
    ...{ status: 'finished', resultReason: 'resignation' },
    winnerUid: lost.whiteUid === 'seafarer' ? lost.blackUid : lost.whiteUid,
  });
  await playRound(path);
  await vi.waitFor(async () => expect((await read<Tournament>(path)).currentRound).toBe(2), inTime);
  const { participantCount, standings } = await read<Tournament>(path);
  expect([participantCount, standings.length]).toEqual([5, 5]);
  expect(JSON.stringify((await roundsOf(path))[1])).not.toContain('seafarer');

  expect(await call('company', 'endTournamentNow', 'leaving')).toBeNull();
  const ended = await read<Tournament>(path);
  const { winnerUid } = await read<ChessGame>(`games/${lost.gameId}`); // without a move
  const winner = { uid: standings.find(({ uid }) => uid !== winnerUid)!.uid };
  expect(ended).toMatchObject({ status: 'finished', currentRound: 1, winner });
  const open2 = backend.admin.db.collection('games').where('tournamentId', '==', 'leaving');
  expect((await open2.where('status', '==', 'active').get()).size).toBe(0);
});

it('a cancelled tournament ends its games and tells everybody', async () => {
  const path = await open('storm', 4);
  expect(await call('company', 'startTournament', 'storm')).toBeNull();
  expect(await call('rival', 'cancelTournament', 'storm')).toBe('functions/permission-denied');
  expect(await call('company', 'cancelTournament', 'storm')).toBeNull();
  expect(await call('company', 'cancelTournament', 'storm')).toBe('functions/failed-precondition');
  expect(await read(path)).toMatchObject({ status: 'cancelled', winner: null });
  const [round] = await roundsOf(path);
  for (const { gameId } of round!.pairings)
    expect(await read(`games/${gameId}`)).toMatchObject({ status: 'cancelled', result: null });
  const notices = await backend.admin.db.collection('users/storm-0/notifications').get();
  expect(notices.docs.map((notice) => notice.get('title'))).toContain('Turnuva İptal Edildi');
});

it('what became due while nobody looked is done when somebody does', async () => {
  const registrationDeadline = AdminTimestamp.fromMillis(Date.now() - 1000);
  const [small, ready, manual] = [
    await open('small', 3, { registrationDeadline, autoStart: true, participantCount: 4 }),
    await open('ready', 4, { registrationDeadline, autoStart: true }),
    await open('manual', 4, { registrationDeadline }),
  ];
  const left = await startGame('left', { lastMoveAt: AdminTimestamp.fromMillis(Date.now() - 200_000) });
  const old = await startGame('old', { moveTimeLimitHours: 72, lastMoveAt: AdminTimestamp.fromMillis(1) });
  await backend.runSchedule('keepTournaments');
  await vi.waitFor(async () => {
    expect(await read(left)).toMatchObject({ resultReason: 'timeout', result: '0-1' });
    expect(await read(old)).toMatchObject({ resultReason: 'timeout' });
    expect(await read(small)).toMatchObject({ status: 'cancelled', finishNote: expect.any(String) });
    expect(await read(ready)).toMatchObject({ status: 'running', currentRound: 1, roundCount: 3 });
  }, inTime);
  expect(await read(manual)).toMatchObject({ status: 'registration' });

  // One clock has run out; the other game was played a little and nobody went on.
  const [round] = await roundsOf(ready);
  const [late, slow] = round!.pairings.map(({ gameId }) => `games/${gameId}`) as [string, string];
  await backend.admin.db.doc(late).update({ lastMoveAt: AdminTimestamp.fromMillis(Date.now() - 200_000) });
  await backend.runSchedule('keepTournaments');
  await vi.waitFor(async () => expect(await read(late)).toMatchObject({ status: 'finished' }), inTime);
  expect(await read(late)).toMatchObject({ resultReason: 'timeout', result: '0-1' });
  expect(await read(slow)).toMatchObject({ status: 'active' });

  const { end: _, ...opening } = replayGame(['e2e4', 'e7e5']);
  await backend.admin.db.doc(slow).update({ ...opening, lastMoveAt: AdminTimestamp.now() });
  await backend.admin.db.doc(`${ready}/rounds/1`).update({ startedAt: AdminTimestamp.fromMillis(1) });
  await backend.runSchedule('keepTournaments');
  await vi.waitFor(async () => expect(await read(ready)).toMatchObject({ currentRound: 2 }), inTime);
  expect(await read(slow)).toMatchObject({ resultReason: 'abandoned', result: '1/2-1/2' });
  const [, second] = await roundsOf(ready);
  expect(second!.startedAt.seconds).toBeGreaterThan(Date.now() / 1000 - 30);
});

it('a tournament in which nobody plays has no champion', async () => {
  const path = await open('absent', 4, { roundCount: 1 });
  await call('company', 'startTournament', 'absent');
  const [round] = await roundsOf(path);
  for (const { gameId } of round!.pairings)
    await backend.admin.db.doc(`games/${gameId}`).update({ lastMoveAt: AdminTimestamp.fromMillis(1) });
  await backend.runSchedule('keepTournaments');
  await vi.waitFor(async () => expect((await read<Tournament>(path)).status).toBe('finished'), inTime);
  const { winner, standings } = await read<Tournament>(path);
  expect([winner, standings[0]!.score]).toEqual([null, 1]);
});

it('players are found by a part of the name, by a complete address or number, and never by a part of those', async () => {
  const { db } = backend.admin;
  await db.doc('users/colleague').update({ email: 'poyraz@keldo.example', phone: '+90 532 123 45 67' });
  await db.doc('users/banned').update({ name: 'Poyraz Yasaklı' });
  const search = async (q: string) => {
    const answer = await callFunction(clients.seafarer, 'searchChessOpponents', { q });
    return typeof answer === 'string' ? answer : answer.results.map(({ uid }: { uid: string }) => uid);
  };
  await db.doc('users/veteran').update({ name: 'Nil Yıldız-Sancak' });
  await vi.waitFor(async () => expect(await search('sancak')).toEqual(['veteran']), inTime);
  expect(await search('nil yıldız-san')).toEqual(['veteran']);
  await vi.waitFor(async () => expect(await search('POYRAZ@keldo.example')).toEqual(['colleague']), inTime);
  expect(await search('kum POY')).toEqual(['colleague']);
  expect(await search('0532 123 45 67')).toEqual(['colleague']);
  for (const text of ['poyraz@keldo', '0532 123', 'Deniz Akıntı', 'Mavi Ufuk'])
    expect(await search(text), text).toEqual([]);
  expect(await search(' p ')).toBe('functions/invalid-argument');
  const { results } = await callFunction(clients.seafarer, 'searchChessOpponents', { q: 'poyraz' });
  expect(Object.keys(results[0]).sort()).toEqual(
    ['companyUid', 'name', 'photoURL', 'rank', 'rating', 'uid', 'vessel'].sort(),
  );
});

it('crewmates are those aboard the same ship', async () => {
  const { db } = backend.admin;
  const crewmates = async (person: 'seafarer' | 'colleague') =>
    (await callFunction(clients[person], 'getCrewmates')).crewmates.map(({ uid }: { uid: string }) => uid);
  await db.doc('crew/c1').update({ vessel: 'Mavi Yıldız' });
  await db.doc('crew/mate').set({ companyUid: 'company', userUid: 'veteran', vessel: 'Mavi Yıldız' });
  await db.doc('crew/stranger').set({ companyUid: 'rival', userUid: 'newcomer', vessel: 'Mavi Yıldız' });
  expect(await crewmates('seafarer')).toEqual(['veteran']);
  expect(await crewmates('colleague')).toEqual([]);
});
