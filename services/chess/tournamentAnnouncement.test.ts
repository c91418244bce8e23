import { expect, test } from 'vitest';
import type { Tournament, TournamentRound } from './tournament';
import {
  announceResult,
  announceRound,
  nextToAnnounce,
  type TournamentNotice,
} from './tournamentAnnouncement';

const MINUTE = 60_000;
const NOW = 1_800_000_000_000;

const round = (
  roundNumber: number | undefined,
  minutesAgo?: number,
  tournamentId: string | undefined = 'cup',
) =>
  ({
    ...{ type: 'tournament_round_paired', tournamentId, roundNumber },
    createdAt: minutesAgo === undefined ? null : new Date(NOW - minutesAgo * MINUTE),
  }) as TournamentNotice;
const end = (type: 'tournament_won' | 'tournament_finished') =>
  ({ type, tournamentId: 'cup', createdAt: null }) as TournamentNotice;

test.each<[string, TournamentNotice[], string[], string | null]>([
  ['a fresh round', [round(2, 9)], [], 'cup 2'],
  ['an old one', [round(2, 11)], [], null],
  ['one that is just being written', [round(2)], [], 'cup 2'],
  ['only the newest', [round(3, 1), round(2, 2)], [], 'cup 3'],
  ['what was not seen before', [round(3, 1), round(2, 2)], ['cup:r3'], 'cup 2'],
  [
    'past what is incomplete',
    [round(undefined, 1), { ...round(4, 1), tournamentId: undefined }, round(2, 2)],
    [],
    'cup 2',
  ],
  ['an end', [end('tournament_won'), end('tournament_finished')], [], 'cup null'],
  [
    'an end once, whatever tells of it',
    [end('tournament_won'), end('tournament_finished')],
    ['cup:final'],
    null,
  ],
])('announces %s', (_, notices, seen, expected) => {
  const next = nextToAnnounce(notices, (key) => seen.includes(key), NOW);
  expect(next && `${next.tournamentId} ${next.roundNumber}`).toBe(expected);
});

const CUP = {
  ...{
    id: 'cup',
    name: 'Kış Kupası',
    status: 'running',
    roundCount: 5,
    currentRound: 3,
    prizeText: 'Dürbün',
  },
  standings: [
    { uid: 'ada', name: 'Ada', photoURL: 'ada.webp', rank: 'Kaptan', score: 2.5 },
    { uid: 'bora', name: 'Bora', photoURL: null, rank: '', score: 2 },
  ],
  winner: { uid: 'ada', name: 'Ada', photoURL: null },
} as Tournament;
const ROUND = {
  roundNumber: 3,
  pairings: [{ gameId: 'g1', whiteUid: 'ada', whiteName: 'Ada', blackUid: 'bora', blackName: 'Bora' }],
  byeUid: 'can',
} as TournamentRound;

test('a round for each of its players, and for nobody else', () => {
  expect(announceRound(CUP, ROUND, 'bora')).toMatchObject({
    ...{ isBye: false, gameId: 'g1', myColor: 'b', roundNumber: 3, roundCount: 5 },
    opponent: { uid: 'ada', name: 'Ada', photoURL: 'ada.webp', rank: 'Kaptan' },
  });
  expect(announceRound(CUP, ROUND, 'can')).toMatchObject({ isBye: true, gameId: null, opponent: null });
  expect(announceRound(CUP, ROUND, 'deniz')).toBeNull();
  const [pairing] = ROUND.pairings;
  expect(announceRound(CUP, { ...ROUND, pairings: [{ ...pairing!, result: '1-0' }] }, 'bora')).toBeNull();
  expect(announceRound({ ...CUP, status: 'finished' }, ROUND, 'bora')).toBeNull();
});

test('an end tells everybody the own place', () => {
  const ended: Tournament = { ...CUP, status: 'finished' };
  expect(announceResult(CUP, 'ada')).toBeNull();
  expect(announceResult(ended, 'ada')).toMatchObject({ iAmChampion: true, myRank: 1, roundsPlayed: 3 });
  expect(announceResult(ended, 'bora')).toMatchObject({ iAmChampion: false, myRank: 2, myScore: 2 });
  expect(announceResult(ended, 'deniz')).toMatchObject({ myRank: null, myScore: null, prizeText: 'Dürbün' });
});
