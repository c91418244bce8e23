/*
 * Gathers how tournaments are found and read: the paths of a tournament and its rounds, the
 * reading of both inside a transaction, and the table worked out from them. A tournament is its
 * own document, with participants and rounds in collections beneath it. Steps read the tournament
 * first, then its field, and pass both on, so that later code computes from one consistent state.
 */
import type { DocumentSnapshot, Transaction } from 'firebase-admin/firestore';
import type {
  StandingsEntry,
  Tournament,
  TournamentParticipant,
  TournamentRound,
} from '@/services/chess/tournament';
import { rankPlayers } from '@/utils/chess/standings';
import { asName } from '@/utils/text/asName';
import { db } from '../../shared/backend';
import { withId } from '../../shared/documentsOf';

export const tournamentRef = (id: string) => db.doc(`tournaments/${id}`);
/**
 * Round numbers are turned into text for the document's id, so round 3 is stored as "3".
 */
export const roundRef = (id: string, roundNumber: number) =>
  tournamentRef(id).collection('rounds').doc(String(roundNumber));

/** With names that notices can say. */
export function tournamentIn(stored: DocumentSnapshot): Tournament {
  // Names pass through asName, and one that comes out empty is replaced by a general word, so that
  // a notice never has a gap where the name belongs.
  const tournament = withId<Tournament>(stored);
  const { name, organizerName } = tournament;
  return {
    ...tournament,
    name: asName(name) || 'Turnuva',
    organizerName: asName(organizerName) || 'Şirket',
  };
}

/** Tournaments whose games end at the same moment wait for one another. */
export const PATIENT = { maxAttempts: 20 };

/**
 * Gives null for a tournament that does not exist and leaves it to the caller what that means.
 */
export async function readTournament(transaction: Transaction, id: string): Promise<Tournament | null> {
  const stored = await transaction.get(tournamentRef(id));
  return stored.exists ? tournamentIn(stored) : null;
}

/** Who takes part, in the order in which they came, and what was played. */
export interface Field {
  participants: TournamentParticipant[];
  rounds: TournamentRound[];
}

/**
 * Both queries belong to the transaction, so a player who joins or a round that is stored
 * meanwhile makes it run again. Ordering by a field also leaves out documents that lack it: a
 * participant without joinedAt would not appear.
 */
export async function readField(transaction: Transaction, id: string): Promise<Field> {
  const [participants, rounds] = await Promise.all([
    transaction.get(tournamentRef(id).collection('participants').orderBy('joinedAt')),
    transaction.get(tournamentRef(id).collection('rounds').orderBy('roundNumber')),
  ]);
  return {
    participants: participants.docs.map((stored) => stored.data() as TournamentParticipant),
    rounds: rounds.docs.map((stored) => stored.data() as TournamentRound),
  };
}

/**
 * Ranks the participants by the rounds given and flattens each result into one row. Only the named
 * fields of a player are copied, so whatever else a participant's entry holds stays out of the
 * table saved in the tournament.
 */
export const standingsOf = ({ participants, rounds }: Field): StandingsEntry[] =>
  rankPlayers(participants, rounds).map(({ player, score, buchholz }) => {
    const { uid, name, photoURL, rank, companyName } = player;
    return { uid, name, photoURL, rank, companyName, score, buchholz };
  });

/** Its games that are still being played. */
export const openGames = (id: string) =>
  db.collection('games').where('tournamentId', '==', id).where('status', '==', 'active');
