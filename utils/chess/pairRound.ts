import { type PlayedRound, rankPlayers } from './standings';

/** Somebody to be paired, or the empty seat of an odd field. */
type Seat = {
  uid: string;
  score: number;
  /** How many more games with white than with black. */
  whites: number;
};
type Pair = [Seat, Seat];
/** Who has met whom. The empty seat is one more opponent, so nobody gets it twice. */
type Met = (one: Seat, other: Seat) => boolean;

export type Pairing = { whiteUid: string; blackUid: string };
export type Round = { pairings: Pairing[]; byeUid: string | null };

const EMPTY_SEAT = '';
/** Beyond this field there are always opponents left for the rounds that a tournament may have. */
const LARGE_FIELD = 20;
const MOST_STEPS = 20_000;

const keyOf = (one: string, other: string) => (one < other ? `${one} ${other}` : `${other} ${one}`);

/** Equal scores meet, and nobody plays the same colour again and again. */
const unfitness = (one: Seat, other: Seat) =>
  100 * (one.score - other.score) ** 2 + 200 * Math.max(0, one.whites * other.whites) ** 2;

class Search {
  private steps = MOST_STEPS;

  get hasGivenUp() {
    return this.steps < 0;
  }

  /** Every way to pair the seats, good ones first. */
  *pairings([first, ...rest]: readonly Seat[], met: Met): Generator<Pair[]> {
    if (!first) return yield [];
    if (--this.steps < 0) return;
    const opponents = rest
      .filter((other) => !met(first, other))
      .sort((one, other) => unfitness(first, one) - unfitness(first, other));
    for (const opponent of opponents)
      for (const others of this.pairings(
        rest.filter((other) => other !== opponent),
        met,
      ))
        yield [[first, opponent], ...others];
  }

  /** Whether so many rounds can follow these pairs. */
  leavesRounds(seats: readonly Seat[], met: Met, pairs: readonly Pair[], rounds: number): boolean {
    if (rounds === 0) return true;
    const metThen: Met = (one, other) =>
      met(one, other) || pairs.some((pair) => pair.includes(one) && pair.includes(other));
    for (const next of this.pairings(seats, metThen))
      if (this.leavesRounds(seats, metThen, next, rounds - 1)) return true;
    return false;
  }
}

/** Where a search from the top of the table loses its way, one that begins elsewhere finds pairs at once. */
function findAnyPairs(seats: readonly Seat[], met: Met): Pair[] | null {
  for (let start = 1; start < seats.length; start++) {
    const [pairs] = new Search().pairings([...seats.slice(start), ...seats.slice(0, start)], met);
    if (pairs) return pairs;
  }
  return null;
}

function findPairs(seats: readonly Seat[], met: Met, laterRounds: number): Pair[] | null {
  for (let rounds = seats.length > LARGE_FIELD ? 0 : laterRounds; rounds >= 0; rounds--) {
    const search = new Search();
    for (const pairs of search.pairings(seats, met))
      if (search.leavesRounds(seats, met, pairs, rounds)) return pairs;
    if (rounds === 0 && search.hasGivenUp) return findAnyPairs(seats, met);
  }
  return null;
}

/**
 * Pairs the next round by the Swiss system. `laterRounds` are to follow it. Null when everybody has met everybody who is
 * still there.
 */
export function pairRound(
  players: readonly { uid: string; ratingAtJoin: number }[],
  played: readonly PlayedRound[],
  laterRounds: number,
): Round | null {
  if (players.length < 2) return null;
  const games = played.flatMap(({ pairings }) => pairings);
  const whites = new Map<string, number>();
  for (const { whiteUid, blackUid } of games) {
    whites.set(whiteUid, (whites.get(whiteUid) ?? 0) + 1);
    whites.set(blackUid, (whites.get(blackUid) ?? 0) - 1);
  }
  const seats: Seat[] = rankPlayers(players, played).map(({ player: { uid }, score }) => ({
    ...{ uid, score, whites: whites.get(uid) ?? 0 },
  }));
  if (seats.length % 2) seats.push({ uid: EMPTY_SEAT, score: -1, whites: 0 });

  const past = new Set([
    ...games.map(({ whiteUid, blackUid }) => keyOf(whiteUid, blackUid)),
    ...played.flatMap(({ byeUid }) => (byeUid ? [keyOf(byeUid, EMPTY_SEAT)] : [])),
  ]);
  const pairs = findPairs(seats, (one, other) => past.has(keyOf(one.uid, other.uid)), laterRounds);
  if (!pairs) return null;
  const bye = pairs.find((pair) => pair.some(({ uid }) => uid === EMPTY_SEAT));
  return {
    byeUid: bye?.find(({ uid }) => uid !== EMPTY_SEAT)?.uid ?? null,
    pairings: pairs
      .filter((pair) => pair !== bye)
      .map((pair, board) => withColours(pair, board + played.length)),
  };
}

function withColours([one, other]: Pair, turn: number): Pairing {
  const isOneWhite = one.whites === other.whites ? turn % 2 === 0 : one.whites < other.whites;
  return isOneWhite ? { whiteUid: one.uid, blackUid: other.uid } : { whiteUid: other.uid, blackUid: one.uid };
}
