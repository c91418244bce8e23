/*
 * Plays whole tournaments with fixed results and checks what must hold for every pairing: all
 * players have a place, and no pair or bye is repeated. Each round joins the history from which
 * the next is paired and ranked. Small histories written by hand then settle the order of equal
 * scores, and a last test the size of rating changes.
 */
import { expect, test } from 'vitest';
import type { GameResult } from './chessRules';
import { ratingChange } from './eloRating';
import { pairRound } from './pairRound';
import { type PlayedRound, rankPlayers } from './standings';

/**
 * Ratings are spread without chance, so each run pairs alike: p10 gets 1570, and p11 wraps round
 * to 1207.
 */
const field = (size: number) =>
  Array.from({ length: size }, (_, index) => ({
    uid: `p${index}`,
    ratingAtJoin: 1200 + ((index * 37) % 400),
  }));
const RESULTS: GameResult[] = ['1-0', '0-1', '1/2-1/2', '1-0', '0-1'];
const DRAWS: GameResult[] = ['1/2-1/2'];

/**
 * Returns the rounds played, fewer than asked for when no pairing is left. `leave` tells how many
 * players drop off the front of the list before a round.
 */
function playAll(
  size: number,
  rounds: number,
  leave: (round: number) => number = () => 0,
  results = RESULTS,
) {
  let players = field(size);
  const played: PlayedRound[] = [];
  for (let round = 1; round <= rounds; round++) {
    players = players.slice(leave(round));
    const next = pairRound(players, played, rounds - round);
    if (!next) break;
    const seated = next.pairings.flatMap(({ whiteUid, blackUid }) => [whiteUid, blackUid]);
    expect([...seated, ...(next.byeUid ? [next.byeUid] : [])].sort()).toEqual(
      players.map(({ uid }) => uid).sort(),
    );
    // The results shift by two each round: the first board is drawn in round 1 and won by black in
    // round 2.
    played.push({
      byeUid: next.byeUid,
      pairings: next.pairings.map((pair, board) => ({
        ...pair,
        result: results[(board + round * 2) % results.length],
      })),
    });
  }
  return played;
}

// An even field of n has n - 1 rounds without a repeat, so 4 with 3 or 10 with 9 leaves no slack,
// and an early round paired carelessly would block a later one. The last case keeps all scores
// equal.
test.each<[number, number, GameResult[]?]>([
  [4, 3],
  [5, 4],
  [6, 5],
  [7, 6],
  [8, 7],
  [10, 9],
  [11, 9],
  [16, 9],
  [21, 9],
  [33, 6],
  [200, 9],
  [24, 9, DRAWS],
])('%d players, %d rounds: no pair and no bye comes twice', (size, rounds, results) => {
  const played = playAll(size, rounds, undefined, results);
  expect(played).toHaveLength(rounds);
  const games = played.flatMap(({ pairings }) => pairings);
  // Sorted, so that a second game with the colours swapped counts as the same pair.
  const pairs = games.map(({ whiteUid, blackUid }) => [whiteUid, blackUid].sort().join());
  expect(new Set(pairs).size).toBe(pairs.length);
  const byes = played.flatMap(({ byeUid }) => byeUid ?? []);
  expect(byes).toHaveLength(size % 2 ? rounds : 0);
  expect(new Set(byes).size).toBe(byes.length);
  for (const { uid } of field(size)) {
    const whites = games.filter(({ whiteUid }) => whiteUid === uid).length;
    const blacks = games.filter(({ blackUid }) => blackUid === uid).length;
    // Colours only weigh in the choice of opponents and forbid none, so some imbalance is allowed.
    expect(Math.abs(whites - blacks), uid).toBeLessThanOrEqual(3);
  }
});

test('who leaves is not paired again, and the last two meet once', () => {
  // Two are left from round 2 on. If they met in round 1, the play ends there; if not, they meet
  // now and round 3 finds no pair.
  expect(playAll(4, 3, (round) => (round === 2 ? 2 : 0)).length).toBeLessThanOrEqual(2);
  expect(pairRound(field(1), [], 0)).toBeNull();
});

const game = (whiteUid: string, blackUid: string, result: GameResult) => ({ whiteUid, blackUid, result });

test('equal scores: first the opponents, then the game between them, then the rating', () => {
  const players = [
    ['weak', 1900],
    ['loser', 1800],
    ['winner', 1100],
    ['strong', 1000],
    ['idle', 1300],
  ].map(([uid, ratingAtJoin]) => ({ uid: uid as string, ratingAtJoin: ratingAtJoin as number }));
  const rounds: PlayedRound[] = [
    { pairings: [game('winner', 'loser', '1-0'), game('weak', 'strong', '1/2-1/2')], byeUid: 'idle' },
    { pairings: [game('loser', 'strong', '1-0'), game('winner', 'idle', '0-1')], byeUid: 'weak' },
  ];
  // The third number adds up the opponents' scores: "winner" met 1 and 2, which gives 3, and so
  // stands before "loser" with 1 + 0.5, who is rated 700 higher. A bye scores a point but adds no
  // opponent.
  expect(
    rankPlayers(players, rounds).map(({ player, score, buchholz }) => [player.uid, score, buchholz]),
  ).toEqual([
    ['idle', 2, 1],
    ['weak', 1.5, 0.5],
    ['winner', 1, 3],
    ['loser', 1, 1.5],
    ['strong', 0.5, 2.5],
  ]);
  const drawn: PlayedRound[] = [{ pairings: [game('winner', 'loser', '1/2-1/2')], byeUid: null }];
  expect(rankPlayers(players.slice(1, 3), drawn).map(({ player }) => player.uid)).toEqual([
    'loser',
    'winner',
  ]);
});

test('the winner between equals leads, whatever the ratings', () => {
  const players = ['b', 'a', 'c', 'd'].map((uid, index) => ({ uid, ratingAtJoin: 2000 - index * 100 }));
  // Everybody meets everybody, so a and b, with 1.5 each, also have equal opponents' sums of 4.5.
  // The game that a won decides, although b is rated 100 higher.
  const rounds: PlayedRound[] = [
    { pairings: [game('a', 'b', '1-0'), game('c', 'd', '1/2-1/2')], byeUid: null },
    { pairings: [game('a', 'c', '1/2-1/2'), game('b', 'd', '1/2-1/2')], byeUid: null },
    { pairings: [game('d', 'a', '1-0'), game('b', 'c', '1-0')], byeUid: null },
  ];
  expect(rankPlayers(players, rounds).map(({ player, score }) => `${player.uid} ${score}`)).toEqual([
    ...['d 2', 'a 1.5', 'b 1.5', 'c 1'],
  ]);
});

test('a win against a stronger player is worth more', () => {
  // Equals expect half a point, so a win brings 32 × 0.5 = 16. Against 400 points more the
  // expectation is 1/11 and a win brings 29; a draw from the stronger side costs 13.
  expect(ratingChange(1200, 1200, '1-0')).toBe(16);
  expect(ratingChange(1200, 1600, '1-0')).toBeGreaterThan(25);
  expect(ratingChange(1600, 1200, '1/2-1/2')).toBeLessThan(0);
});
