import { FieldValue, Timestamp, type Transaction } from 'firebase-admin/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Championship } from '@/services/chess/chessProfile';
import type { StandingsEntry, Tournament, TournamentParticipant } from '@/services/chess/tournament';
import type { DocumentChange } from '@/services/storedDocument';
import { db } from '../../shared/backend';
import { documentsOf } from '../../shared/documentsOf';
import { changeProfile, readProfiles } from '../changeProfile';
import { notify } from './notices';
import { openChampionsReward } from './openChampionsReward';
import { tournamentRef } from './tournamentField';

interface Outcome {
  participants: readonly TournamentParticipant[];
  standings: StandingsEntry[];
  roundsPlayed: number;
  finishNote?: string;
}

/** The first in the table who has made a move: a title is not for staying away. */
async function championOf({ id }: Tournament, standings: readonly StandingsEntry[]) {
  const games = db.collection('games').where('tournamentId', '==', id);
  for (const { uid, name, photoURL } of standings) {
    const played = await documentsOf<ChessGame>(games.where('players', 'array-contains', uid));
    if (played.some(({ players, moveCount }) => moveCount > players.indexOf(uid)))
      return { uid, name, photoURL };
  }
  return null;
}

/** Names the champion and gives everybody what is due; all of it or nothing, and only once. */
export async function finishTournament(
  transaction: Transaction,
  tournament: Tournament,
  { participants, standings, roundsPlayed, finishNote }: Outcome,
): Promise<void> {
  const winner = await championOf(tournament, standings);
  const [profiles, reward] = await Promise.all([
    readProfiles(
      transaction,
      participants.map(({ uid }) => uid),
    ),
    winner && openChampionsReward(transaction, winner.uid, tournament),
  ]);

  const now = FieldValue.serverTimestamp();
  transaction.update(tournamentRef(tournament.id), {
    ...{ status: 'finished', standings, winner, currentRound: roundsPlayed, finishedAt: now, updatedAt: now },
    ...(finishNote && { finishNote }),
  } satisfies DocumentChange<Tournament>);
  reward?.();
  for (const [index, { uid }] of participants.entries()) {
    const isChampion = uid === winner?.uid;
    changeProfile(transaction, profiles[index]!, {
      tournamentsPlayed: FieldValue.increment(1),
      ...(isChampion && {
        tournamentsWon: FieldValue.increment(1),
        championships: FieldValue.arrayUnion(titleOf(tournament)),
      }),
    });
    notify(
      transaction,
      tournament,
      uid,
      isChampion
        ? {
            type: 'tournament_won',
            title: 'Şampiyon Sensin! 🏆',
            body: `${tournament.name} turnuvasını kazandın. Tebrikler!`,
          }
        : {
            type: 'tournament_finished',
            title: 'Turnuva Bitti 🏁',
            body: winner ? `${tournament.name}: şampiyon ${winner.name}.` : `${tournament.name} tamamlandı.`,
          },
    );
  }
}

const titleOf = ({ id, name, scope, organizerName }: Tournament): Championship => ({
  ...{ tournamentId: id, name, scope, organizerName, wonAt: Timestamp.now() },
});
