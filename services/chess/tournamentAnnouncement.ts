import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { readTime } from '@/utils/dates/readTime';
import type { StandingsEntry, Tournament, TournamentRound } from './tournament';

type Shared = { tournamentId: string; tournamentName: string; standings: StandingsEntry[] };

export type RoundAnnouncement = Shared & {
  kind: 'round';
  roundNumber: number;
  roundCount: number;
  /** The user sits this round out. */
  isBye: boolean;
  gameId: string | null;
  opponent: { uid: string; name: string; photoURL: string | null; rank: string | null } | null;
  myColor: 'w' | 'b' | null;
};

export type ResultAnnouncement = Shared & {
  kind: 'result';
  roundsPlayed: number;
  winner: Tournament['winner'];
  iAmChampion: boolean;
  myRank: number | null;
  myScore: number | null;
  prizeText: string;
  finishNote: string | null;
};

/** What the whole window tells a player: a new round, or the end of a tournament. */
export type TournamentAnnouncement = RoundAnnouncement | ResultAnnouncement;

export const ANNOUNCED = ['tournament_round_paired', 'tournament_won', 'tournament_finished'] as const;

const FRESH = 10 * 60 * 1000;

const keyOf = (tournamentId: string, roundNumber: number | null) =>
  `${tournamentId}:${roundNumber === null ? 'final' : `r${roundNumber}`}`;

/** One for each round and one for the end, whatever notices tell of it. */
export const announcementKey = (announcement: TournamentAnnouncement) =>
  keyOf(announcement.tournamentId, announcement.kind === 'round' ? announcement.roundNumber : null);

export type TournamentNotice = Pick<NotificationDocument, 'type' | 'tournamentId' | 'createdAt'> & {
  roundNumber?: number;
};

/** Which round, or with null the end of which tournament, is to be announced: the newest that is fresh and not yet seen. */
export function nextToAnnounce(
  newestFirst: readonly TournamentNotice[],
  isSeen: (key: string) => boolean,
  now: number,
): { tournamentId: string; roundNumber: number | null } | null {
  for (const { type, tournamentId, roundNumber, createdAt } of newestFirst) {
    const isResult = type !== 'tournament_round_paired';
    if (!tournamentId || (!isResult && !roundNumber)) continue;
    if (now - (readTime(createdAt) ?? now) > FRESH) continue;
    const subject = { tournamentId, roundNumber: isResult ? null : roundNumber! };
    if (!isSeen(keyOf(tournamentId, subject.roundNumber))) return subject;
  }
  return null;
}

const sharedOf = ({ id, name, standings }: Tournament): Shared => ({
  tournamentId: id,
  tournamentName: name,
  standings: Array.isArray(standings) ? standings : [],
});

/** Null when the round no longer matters, or not to this player: also once the own game has a result. */
export function announceRound(
  tournament: Tournament,
  { roundNumber, pairings, byeUid }: TournamentRound,
  uid: string,
): RoundAnnouncement | null {
  if (tournament.status !== 'running') return null;
  const shared = sharedOf(tournament);
  const round = { ...shared, kind: 'round', roundNumber, roundCount: tournament.roundCount } as const;
  const pairing = pairings.find(({ whiteUid, blackUid }) => whiteUid === uid || blackUid === uid);
  if (pairing?.result) return null;
  if (!pairing)
    return byeUid === uid ? { ...round, isBye: true, gameId: null, opponent: null, myColor: null } : null;
  const isWhite = pairing.whiteUid === uid;
  const [otherUid, name] = isWhite
    ? [pairing.blackUid, pairing.blackName]
    : [pairing.whiteUid, pairing.whiteName];
  const standing = shared.standings.find((entry) => entry.uid === otherUid);
  const photoURL = standing?.photoURL ?? null;
  return {
    ...round,
    isBye: false,
    gameId: pairing.gameId ?? null,
    opponent: otherUid && name ? { uid: otherUid, name, photoURL, rank: standing?.rank ?? null } : null,
    myColor: isWhite ? 'w' : 'b',
  };
}

/** Null while the tournament is not over. */
export function announceResult(tournament: Tournament, uid: string): ResultAnnouncement | null {
  if (tournament.status !== 'finished') return null;
  const shared = sharedOf(tournament);
  const place = shared.standings.findIndex((entry) => entry.uid === uid);
  const winner = tournament.winner ?? null;
  return {
    ...shared,
    kind: 'result',
    roundsPlayed: tournament.currentRound,
    winner,
    iAmChampion: winner?.uid === uid,
    myRank: place < 0 ? null : place + 1,
    myScore: shared.standings[place]?.score ?? null,
    prizeText: tournament.prizeText ?? '',
    finishNote: tournament.finishNote ?? null,
  };
}
