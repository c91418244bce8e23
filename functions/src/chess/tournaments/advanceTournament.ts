import type { ChessGame } from '@/services/chess/chessGame';
import type { TournamentRound } from '@/services/chess/tournament';
import type { DocumentChange } from '@/services/storedDocument';
import { db } from '../../shared/backend';
import { documentsOf } from '../../shared/documentsOf';
import { playNextRound } from './playNextRound';
import { PATIENT, readField, readTournament, roundRef, tournamentRef } from './tournamentField';

/** Results that stand: a game is counted after its moves were checked. */
async function resultsOf(tournamentId: string, roundNumber: number) {
  const games = await documentsOf<ChessGame>(
    db.collection('games').where('tournamentId', '==', tournamentId).where('roundNumber', '==', roundNumber),
  );
  return new Map(games.flatMap(({ id, countedAt, result }) => (countedAt ? [[id, result]] : [])));
}

/** Carries results into the round in play; after its last game the next one begins. May run at any time, and again. */
export async function advanceTournament(id: string): Promise<void> {
  const currentRound: number | undefined = (await tournamentRef(id).get()).get('currentRound');
  if (!currentRound) return;
  const results = await resultsOf(id, currentRound);
  await db.runTransaction(async (transaction) => {
    const tournament = await readTournament(transaction, id);
    if (tournament?.status !== 'running' || tournament.currentRound !== currentRound) return;
    const ref = roundRef(id, currentRound);
    const stored = (await transaction.get(ref)).data() as TournamentRound;
    const pairings = stored.pairings.map((pairing) => ({
      ...pairing,
      result: pairing.result ?? results.get(pairing.gameId) ?? null,
    }));
    if (pairings.every(({ result }) => result)) {
      const { participants, rounds } = await readField(transaction, id);
      await playNextRound(transaction, tournament, {
        participants,
        rounds: [...rounds.slice(0, -1), { ...stored, pairings }],
      });
    }
    const isNew = pairings.some(({ result }, board) => result !== stored.pairings[board]!.result);
    if (isNew) transaction.update(ref, { pairings } satisfies DocumentChange<TournamentRound>);
  }, PATIENT);
}
