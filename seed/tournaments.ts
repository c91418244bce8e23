/*
 * Turns hand-written plans into the documents of tournaments, their participants, rounds and
 * games. A plan holds names, results and an age in days; documentsOf derives the rest. It makes
 * the participants first, then walks through the rounds, collecting a game for each pairing as it
 * goes, and at last ranks the players by the rounds that are complete. Since the table is
 * calculated, a changed result also changes the standings and perhaps the winner. Times are
 * counted in days before now, so larger numbers lie further back.
 */
import type { ChessGame } from '@/services/chess/chessGame';
import type {
  Tournament,
  TournamentPairing,
  TournamentParticipant,
  TournamentRound,
} from '@/services/chess/tournament';
import type { NewDocument } from '@/services/storedDocument';
import type { GameResult } from '@/utils/chess/chessRules';
import { rankPlayers } from '@/utils/chess/standings';
import { gameOf, playerOf } from './chess';
import { COMPANIES } from './companies';
import { daysAgo, timeInDays } from './dates';
import type { Document } from './document';
import { pictureAddress } from './pictures/pictureAddress';
import { SEAFARERS } from './seafarers';

/**
 * The first company in COMPANIES runs all the tournaments. Its uid is part of their paths, so
 * another order there moves them.
 */
const ORGANISER = COMPANIES[0]!;
/**
 * In hours. documentsOf compares with exactly this value to tell a slow tournament, with 14 days
 * for a round, from a quick one with an hour; a plan with 48 hours would count as quick.
 */
const THREE_DAYS = 72;

/** Null while the game is being played. */
type Row = [white: string, black: string, result: GameResult | null];
/**
 * With an odd number of players one sits out, and bye is that player's uid: seven players make
 * three games and a bye.
 */
type Round = { games: Row[]; bye?: string };

/**
 * Taking these fields from Tournament lets the compiler complain here when the stored shape
 * changes.
 */
type Plan = Pick<Tournament, 'name' | 'description' | 'prizeText' | 'status' | 'roundCount'> & {
  id: string;
  /**
   * Left out, it stands for no picture, and prizeImageUrl becomes null.
   */
  hasPicture?: boolean;
  /**
   * Uids in the order of joining, each an hour after the one before. Everybody named in the rounds
   * belongs in here.
   */
  players: string[];
  /** Since its announcement; a round lasts two days. */
  days: number;
  /**
   * May be a fraction: 1 / 20 of an hour is three minutes.
   */
  hoursPerMove: number;
  /**
   * Those begun so far, not those planned: the running league has three here and a roundCount of
   * five. Empty while players can still register.
   */
  rounds: Round[];
};

/**
 * One plan for each stage: open for registration, running and finished. The league's third round
 * has two open games and a decided one, which shows how an unfinished round is treated.
 */
const PLANS: Plan[] = [
  {
    ...{ id: 'yeniYilKupasi', name: 'Yeni Yıl Satranç Kupası', status: 'registration', roundCount: 5 },
    description: 'Vardiya dışındaki herkes davetli. Turlar akşam 20.00’de başlıyor.',
    ...{ prizeText: 'Dürbün ve bir hafta ek izin', hasPicture: true },
    players: ['boracapa', 'deryamercan', 'gokceufuk'],
    ...{ days: 1, hoursPerMove: 1 / 20, rounds: [] },
  },
  {
    ...{ id: 'acikDenizLigi', name: 'Açık Deniz Satranç Ligi', status: 'running', roundCount: 5 },
    description: 'Bağlantı buldukça oynayın: her hamle için üç gününüz var.',
    prizeText: 'Şampiyona el yapımı satranç takımı',
    players: ['adakiyi', 'boracapa', 'deryamercan', 'gokceufuk', 'kaanfener', 'selinyelken', 'egehalat'],
    ...{ days: 9, hoursPerMove: THREE_DAYS },
    rounds: [
      {
        games: [
          ['adakiyi', 'kaanfener', '1-0'],
          ['boracapa', 'selinyelken', '1-0'],
          ['deryamercan', 'egehalat', '1/2-1/2'],
        ],
        bye: 'gokceufuk',
      },
      {
        games: [
          ['gokceufuk', 'adakiyi', '1/2-1/2'],
          ['egehalat', 'boracapa', '0-1'],
          ['kaanfener', 'deryamercan', '0-1'],
        ],
        bye: 'selinyelken',
      },
      {
        games: [
          ['adakiyi', 'boracapa', null],
          ['deryamercan', 'gokceufuk', null],
          ['selinyelken', 'egehalat', '1-0'],
        ],
        bye: 'kaanfener',
      },
    ],
  },
  {
    ...{ id: 'guzTurnuvasi', name: 'Güz Satranç Turnuvası', status: 'finished', roundCount: 3 },
    ...{ description: '', prizeText: 'Kupa ve denizci saati', days: 60, hoursPerMove: 1 / 20 },
    players: ['adakiyi', 'deryamercan', 'egehalat', 'selinyelken'],
    rounds: [
      {
        games: [
          ['adakiyi', 'deryamercan', '0-1'],
          ['egehalat', 'selinyelken', '1-0'],
        ],
      },
      {
        games: [
          ['deryamercan', 'egehalat', '1-0'],
          ['selinyelken', 'adakiyi', '0-1'],
        ],
      },
      {
        games: [
          ['adakiyi', 'egehalat', '1-0'],
          ['deryamercan', 'selinyelken', '1/2-1/2'],
        ],
      },
    ],
  },
];

/** Games that end on the board as the table says. */
const MOVES: Record<GameResult | 'open', string> = {
  '1-0': 'e2e4 e7e5 g1f3 d7d6 f1c4 c8g4 b1c3 g7g6 f3e5 g4d1 c4f7 e8e7 c3d5',
  '0-1': 'e2e4 e7e5 g1f3 b8c6 f1c4 c6d4 f3e5 d8g5 e5f7 g5g2 h1f1 g2e4 c4e2 d4f3',
  '1/2-1/2': 'e2e4 e7e5 g1f3 b8c6 b1c3 g8f6 c3b1 f6g8 b1c3 g8f6 c3b1 f6g8',
  open: 'd2d4 d7d5 c2c4 e7e6 b1c3 g8f6 c1g5 f8e7 e2e3 e8g8 g1f3 b8d7',
};

function participantOf(uid: string, joinedAgo: number) {
  const { name, photoURL, rank, rating } = playerOf(uid);
  // The first value of the first service entry; empty for somebody without service or not among
  // the seafarers.
  const companyName = SEAFARERS.find((one) => one.uid === uid)?.service[0]?.[0] ?? '';
  return {
    ...{ uid, name, photoURL, rank: rank ?? '', companyName, ratingAtJoin: rating },
    joinedAt: daysAgo(joinedAgo),
  } satisfies TournamentParticipant;
}

function documentsOf(plan: Plan): Document[] {
  const { hasPicture, players, days, hoursPerMove, rounds, status, ...facts } = plan;
  const id = `${ORGANISER.uid}-${plan.id}`;
  const path = `tournaments/${id}`;
  // Subtracting makes it later: in a plan of 9 days the first player joined 9 days less one hour
  // ago, the seventh 9 days less seven hours.
  const participants = players.map((uid, place) => participantOf(uid, days - (place + 1) / 24));
  // In days before now. The first round starts two days after the announcement, so the league's 9
  // days give 7, 5 and 3 for its three rounds.
  const startOf = (index: number) => days - 2 - index * 2;

  const games: Document[] = [];
  // This map also fills games as a side effect, so it has to run before the documents are put
  // together below.
  const played = rounds.map(({ games: rows, bye }, index): TournamentRound => {
    const roundNumber = index + 1;
    const pairings = rows.map(([white, black, result], board): TournamentPairing => {
      // Plan, round and board: acikDenizLigi21 is the first board of round 2. Round and board have
      // no separator, so ids are unambiguous only while both stay below ten.
      const gameId = `${plan.id}${roundNumber}${board + 1}`;
      // A decided game is dated a day before its round's start, one still open 2.4 hours back,
      // well within the 72 hours that the league allows for a move.
      const since = result ? startOf(index) - 1 : 0.1;
      // The tournament's fields come after those of gameOf and win over them. A null result picks
      // the open moves, which end without a decision.
      games.push([
        `games/${gameId}`,
        {
          ...gameOf({ id: gameId, white, black, moves: MOVES[result ?? 'open'], days: since, hoursPerMove }),
          ...{ type: 'tournament', tournamentId: id, roundNumber, createdBy: ORGANISER.uid },
        } satisfies NewDocument<ChessGame>,
      ]);
      return {
        ...{ gameId, whiteUid: white, blackUid: black, result },
        ...{ whiteName: playerOf(white).name, blackName: playerOf(black).name },
      };
    });
    // Null and not undefined, which Firestore refuses by default.
    return { roundNumber, pairings, byeUid: bye ?? null, startedAt: daysAgo(startOf(index)) };
  });

  // A round counts once all its games have a result; null fails the test. Of the league's three
  // rounds two count, so the win of selinyelken in the third is not in the table yet.
  const complete = played.filter(({ pairings }) => pairings.every(({ result }) => result));
  // Before the first complete round the table is empty, not a list of players with zero points.
  const standings = complete.length
    ? rankPlayers(participants, complete).map(({ player, score, buchholz }) => {
        const { uid, name, photoURL, rank, companyName } = player;
        return { uid, name, photoURL, rank, companyName, score, buchholz };
      })
    : [];
  // Undefined when the table is empty, which is why winner checks for it besides the status.
  const [leader] = standings;
  const isOver = status === 'finished';
  // The short id is taken out so that it does not end up among the stored fields; the path has the
  // full one.
  const { id: _, ...texts } = facts;
  // Once play has begun, the deadline is the start of the first round: 2 − 9 days is 7 days ago
  // for the league. A finished tournament ends when its next round would have started: with 60
  // days and three rounds that is 60 − 2 − 6 = 52 days ago.
  return [
    [
      path,
      {
        ...texts,
        ...{ status, prizeImageUrl: hasPicture ? pictureAddress('prize') : null },
        ...{ companyUid: ORGANISER.uid, createdBy: ORGANISER.uid, organizerName: ORGANISER.name },
        ...{ organizerLogo: pictureAddress(`logo-${ORGANISER.uid}`), scope: 'global', vessel: null },
        ...{ currentRound: rounds.length, moveTimeLimitHours: hoursPerMove },
        ...{ roundDurationDays: hoursPerMove === THREE_DAYS ? 14 : 1 / 24, autoStart: true },
        registrationDeadline: timeInDays(status === 'registration' ? 6 : 2 - days),
        ...{ maxParticipants: 32, participantCount: players.length, standings },
        winner: isOver && leader ? { uid: leader.uid, name: leader.name, photoURL: leader.photoURL } : null,
        ...{ createdAt: daysAgo(days), updatedAt: daysAgo(0) },
        startedAt: rounds.length ? daysAgo(startOf(0)) : null,
        finishedAt: isOver ? daysAgo(startOf(rounds.length)) : null,
      } satisfies NewDocument<Tournament>,
    ],
    ...participants.map((participant): Document => [`${path}/participants/${participant.uid}`, participant]),
    ...played.map((round): Document => [`${path}/rounds/${round.roundNumber}`, round]),
    ...games,
  ];
}

/**
 * A function, so that importing the module builds nothing yet.
 */
export const tournamentDocuments = (): Document[] => PLANS.flatMap(documentsOf);
