import type { GameResult } from './chessRules';
import { whitePoints } from './eloRating';

type PlayedPairing = { whiteUid: string; blackUid: string; result?: GameResult | null };
export type PlayedRound = { pairings: readonly PlayedPairing[]; byeUid: string | null };
type Rated = { uid: string; ratingAtJoin: number };

type Score = { opponent: string; points: number };
type Ranked<Player> = { player: Player; score: number; buchholz: number };

/** Every finished game, from both sides. */
function scoresByPlayer(rounds: readonly PlayedRound[]) {
  const scores = new Map<string, Score[]>();
  const add = (uid: string, score: Score) => scores.set(uid, [...(scores.get(uid) ?? []), score]);
  for (const { whiteUid, blackUid, result } of rounds.flatMap(({ pairings }) => pairings)) {
    if (!result) continue;
    add(whiteUid, { opponent: blackUid, points: whitePoints(result) });
    add(blackUid, { opponent: whiteUid, points: 1 - whitePoints(result) });
  }
  return (uid: string) => scores.get(uid) ?? [];
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Players in their order: score, the opponents' scores, the games between equal players, rating. */
export function rankPlayers<Player extends Rated>(
  players: readonly Player[],
  rounds: readonly PlayedRound[],
): Ranked<Player>[] {
  const gamesOf = scoresByPlayer(rounds);
  const scoreOf = (uid: string) =>
    sum(gamesOf(uid).map(({ points }) => points)) + rounds.filter(({ byeUid }) => byeUid === uid).length;
  const ranked = players.map((player) => ({
    player,
    score: scoreOf(player.uid),
    buchholz: sum(gamesOf(player.uid).map(({ opponent }) => scoreOf(opponent))),
  }));
  const levels = new Map(ranked.map(({ player, score, buchholz }) => [player.uid, `${score} ${buchholz}`]));
  /** Above 0 for who has won against players of the same level. */
  const lead = new Map(
    players.map(({ uid }) => [
      uid,
      sum(
        gamesOf(uid)
          .filter(({ opponent }) => levels.get(opponent) === levels.get(uid))
          .map(({ points }) => points - 0.5),
      ),
    ]),
  );
  return ranked.sort(
    (one, other) =>
      other.score - one.score ||
      other.buchholz - one.buchholz ||
      lead.get(other.player.uid)! - lead.get(one.player.uid)! ||
      other.player.ratingAtJoin - one.player.ratingAtJoin,
  );
}
