import { FieldValue, Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { ChessGame } from '@/services/chess/chessGame';
import type { Tournament, TournamentRound } from '@/services/chess/tournament';
import type { DocumentChange } from '@/services/storedDocument';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { closeGame, endedGame } from '@/utils/chess/gameEnd';
import { CLAIM_GRACE } from '@/utils/chess/turnClock';
import { readTime } from '@/utils/dates/readTime';
import { db, REGION } from '../../shared/backend';
import { documentsOf } from '../../shared/documentsOf';
import { advanceTournament } from './advanceTournament';
import { cancel, start } from './steps';
import { openGames, PATIENT, readTournament, roundRef } from './tournamentField';

const DAY = 86_400_000;

/** Registration is over: too few players end a tournament; whether it starts by itself is the organiser's choice. */
async function closeRegistration({ id }: Tournament): Promise<void> {
  await db.runTransaction(async (transaction) => {
    const tournament = await readTournament(transaction, id);
    if (tournament?.status !== 'registration') return;
    if (tournament.participantCount < MIN_TOURNAMENT_PARTICIPANTS) await cancel(transaction, tournament);
    else if (tournament.autoStart) await start(transaction, tournament);
  }, PATIENT);
}

/** Ends what nobody plays or claims, so that the next round can begin. */
async function closeOverdueGames({ id, currentRound, roundDurationDays }: Tournament): Promise<void> {
  const round = (await roundRef(id, currentRound).get()).data() as TournamentRound | undefined;
  const isOver = (readTime(round?.startedAt) ?? 0) + roundDurationDays * DAY <= Date.now();
  const games = await openGames(id).get();
  await Promise.all(
    games.docs.map(({ ref }) =>
      db.runTransaction(async (transaction) => {
        const game = (await transaction.get(ref)).data() as ChessGame;
        const end = game.status === 'active' && closeGame(game, isOver, Date.now() - CLAIM_GRACE);
        if (!end) return;
        const now = FieldValue.serverTimestamp();
        transaction.update(ref, {
          ...endedGame(game.players, end.result, end.resultReason),
          ...{ finishedAt: now, updatedAt: now },
        } satisfies DocumentChange<ChessGame>);
      }),
    ),
  );
}

/** Looks at what is due now, however long nobody has looked: a backend that was off goes on where it stood. */
export const keepTournaments = onSchedule({ schedule: 'every 1 minutes', region: REGION }, async () => {
  const tournaments = db.collection('tournaments');
  const [closing, running] = await Promise.all([
    documentsOf<Tournament>(
      tournaments.where('status', '==', 'registration').where('registrationDeadline', '<=', Timestamp.now()),
    ),
    documentsOf<Tournament>(tournaments.where('status', '==', 'running')),
  ]);
  const steps = [
    ...closing.map(closeRegistration),
    ...running.map(async (tournament) => {
      await closeOverdueGames(tournament);
      await advanceTournament(tournament.id); // also when an earlier attempt broke off
    }),
  ];
  for (const step of await Promise.allSettled(steps))
    if (step.status === 'rejected') console.error('A tournament cannot go on:', step.reason);
});
