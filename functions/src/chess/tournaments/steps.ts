/*
 * Holds the steps that change a tournament's state: start, cancel and end. Each checks the status
 * first, then does its reads, and writes only afterwards, as a Firestore transaction demands.
 * Starting leads into playNextRound and ending into finishTournament, while cancelling writes its
 * own result and tells the participants. None of them checks who is asking; that is left to the
 * caller.
 */
import { FieldValue, type Transaction } from 'firebase-admin/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Tournament } from '@/services/chess/tournament';
import type { DocumentChange } from '@/services/storedDocument';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { finishTournament } from './finishTournament';
import { notify } from './notices';
import { playNextRound } from './playNextRound';
import { refuse, unfitting } from './refusals';
import { openGames, readField, tournamentRef } from './tournamentField';

/** What an organiser may do with a tournament, and what the clock does in their place. */
export type Step = (transaction: Transaction, tournament: Tournament) => Promise<void>;

export const start: Step = async (transaction, tournament) => {
  // Of two starts at once, the later one finds the status already "running" when its transaction
  // reads anew, and is refused.
  if (tournament.status !== 'registration') throw unfitting();
  const field = await readField(transaction, tournament.id);
  const players = field.participants.length;
  if (players < MIN_TOURNAMENT_PARTICIPANTS)
    throw refuse(`Turnuvanın başlaması için en az ${MIN_TOURNAMENT_PARTICIPANTS} katılımcı gerekiyor.`);
  // Pages count towards the rounds that can be played.
  const roundCount = Math.min(tournament.roundCount, players - 1);
  // With 4 players and 7 planned rounds the count falls to 3, as each player has only 3 others to
  // meet. It travels in a copy, and playNextRound saves it with the first round.
  await playNextRound(transaction, { ...tournament, roundCount }, field);
};

/**
 * Reads the open games at once but returns the writing as a function, so that callers can finish
 * their other reads before the first write.
 */
const closeGames = async (transaction: Transaction, { id }: Tournament) => {
  const { docs } = await transaction.get(openGames(id));
  return () => {
    for (const { ref } of docs)
      transaction.update(ref, {
        ...{ status: 'cancelled', drawOffer: null, updatedAt: FieldValue.serverTimestamp() },
      } satisfies DocumentChange<ChessGame>);
  };
};

export async function cancel(
  transaction: Transaction,
  tournament: Tournament,
  finishNote?: string,
): Promise<void> {
  // A tournament that is over or already cancelled cannot be cancelled again. During registration
  // there are no games yet, and closing them does nothing.
  if (tournament.status !== 'registration' && tournament.status !== 'running') throw unfitting();
  const [{ participants }, close] = await Promise.all([
    readField(transaction, tournament.id),
    closeGames(transaction, tournament),
  ]);
  close();
  transaction.update(tournamentRef(tournament.id), {
    ...{ status: 'cancelled', updatedAt: FieldValue.serverTimestamp() },
    ...(finishNote && { finishNote }),
  } satisfies DocumentChange<Tournament>);
  // The occasion "cancelled" becomes part of the notice's name, which keeps it apart from another
  // "tournament_announced" notice about the same tournament.
  for (const { uid } of participants)
    notify(
      transaction,
      tournament,
      uid,
      {
        type: 'tournament_announced', // one that tells of an end would be celebrated
        title: 'Turnuva İptal Edildi',
        body: [`${tournament.name} iptal edildi.`, finishNote].filter(Boolean).join(' '),
      },
      'cancelled',
    );
}

/** The table of the last complete round decides. */
export const end: Step = async (transaction, tournament) => {
  // Only a running tournament has a table and a current round to end on.
  if (tournament.status !== 'running') throw unfitting();
  const [{ participants }, close] = await Promise.all([
    readField(transaction, tournament.id),
    closeGames(transaction, tournament),
  ]);
  // The saved table dates from when the current round was paired, so somebody in it may have left
  // since; only those who still take part are ranked.
  const present = new Set(participants.map(({ uid }) => uid));
  // The saved table does not contain the current round, so that round is not counted: ending
  // during round 4 gives 3 rounds played.
  await finishTournament(transaction, tournament, {
    participants,
    standings: tournament.standings.filter(({ uid }) => present.has(uid)),
    roundsPlayed: tournament.currentRound - 1,
  });
  // The games are closed last, so that reads finishTournament may make still come before these
  // writes.
  close();
};
