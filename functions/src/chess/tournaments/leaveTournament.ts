import { FieldValue } from 'firebase-admin/firestore';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Tournament } from '@/services/chess/tournament';
import type { DocumentChange } from '@/services/storedDocument';
import { endedGame } from '@/utils/chess/gameEnd';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { readTournamentId, unfitting } from './refusals';
import { openGames, PATIENT, readTournament, tournamentRef } from './tournamentField';

/** Whoever leaves a running tournament loses what is still being played there, and its place in the table. */
export const leaveTournament = callable(readTournamentId, (id, { uid }) =>
  db.runTransaction(async (transaction) => {
    const ref = tournamentRef(id).collection('participants').doc(uid);
    const [tournament, participant, games] = await Promise.all([
      readTournament(transaction, id),
      transaction.get(ref),
      transaction.get(openGames(id)),
    ]);
    if (!tournament || !participant.exists) return;
    if (tournament.status !== 'registration' && tournament.status !== 'running') throw unfitting();
    const now = FieldValue.serverTimestamp();
    transaction.delete(ref);
    transaction.update(tournamentRef(id), {
      participantCount: FieldValue.increment(-1),
      standings: tournament.standings.filter((entry) => entry.uid !== uid),
      updatedAt: now,
    } satisfies DocumentChange<Tournament>);
    for (const game of games.docs) {
      const { players } = game.data() as ChessGame;
      if (!players.includes(uid)) continue;
      transaction.update(game.ref, {
        ...endedGame(players, players[0] === uid ? '0-1' : '1-0', 'resignation'),
        ...{ finishedAt: now, updatedAt: now },
      } satisfies DocumentChange<ChessGame>);
    }
  }, PATIENT),
);
