import type { GameResult } from '@/utils/chess/chessRules';
import type { StoredTime } from '@/utils/dates/readTime';

export type TournamentScope = 'ship' | 'fleet' | 'company' | 'global';
export type TournamentStatus = 'draft' | 'registration' | 'running' | 'finished' | 'cancelled';

/** A place in the table: the first is the best. */
export type StandingsEntry = {
  uid: string;
  name: string;
  photoURL: string | null;
  rank: string;
  companyName: string;
  score: number;
  /** The opponents' scores together. */
  buchholz: number;
};

/** `tournaments/{id}`: created by the organiser; from then on the backend runs it. */
export type Tournament = {
  id: string;
  name: string;
  description: string;
  prizeText: string;
  prizeImageUrl: string | null;
  companyUid: string;
  organizerName: string;
  organizerLogo: string | null;
  scope: TournamentScope;
  /** The ship of a tournament on board. */
  vessel: string | null;
  status: TournamentStatus;
  roundCount: number;
  /** The one in play; in the end how many were played. */
  currentRound: number;
  moveTimeLimitHours: number;
  roundDurationDays: number;
  registrationDeadline: StoredTime | null;
  /** Starts by itself when registration ends. */
  autoStart: boolean;
  maxParticipants: number;
  participantCount: number;
  standings: StandingsEntry[];
  winner: { uid: string; name: string; photoURL: string | null } | null;
  createdBy: string;
  createdAt: StoredTime | null;
  updatedAt: StoredTime | null;
  startedAt: StoredTime | null;
  finishedAt: StoredTime | null;
  finishNote?: string;
};

export type TournamentPairing = {
  gameId: string;
  whiteUid: string;
  blackUid: string;
  whiteName: string;
  blackName: string;
  /** Null while the game is being played. */
  result: GameResult | null;
};

/** `tournaments/{id}/rounds/{number}` */
export type TournamentRound = {
  roundNumber: number;
  pairings: TournamentPairing[];
  byeUid: string | null;
  startedAt: StoredTime;
};

/** `tournaments/{id}/participants/{uid}` */
export type TournamentParticipant = {
  uid: string;
  name: string;
  photoURL: string | null;
  rank: string;
  companyName: string;
  ratingAtJoin: number;
  joinedAt: StoredTime;
};

/** Somebody to challenge. */
export type ChessOpponent = {
  uid: string;
  name: string;
  photoURL?: string | null;
  rank?: string | null;
  vessel?: string | null;
  companyUid?: string | null;
  rating?: number;
};
