import { Timestamp } from 'firebase-admin/firestore';
import { onSchedule } from 'firebase-functions/scheduler';
import type { Tournament, TournamentRound } from '@/services/chess/tournament';
import { MIN_TOURNAMENT_PARTICIPANTS } from '@/utils/chess/chessConstants';
import { readTime } from '@/utils/dates/readTime';
import { db, REGION } from '../../shared/backend';
import { documentsOf } from '../../shared/documentsOf';
import { closeOpenGame, closeOverdueGames } from '../closeOverdueGames';
import { advanceTournament } from './advanceTournament';
import { cancel, start } from './steps';
import { openGames, PATIENT, readField, readTournament, roundRef } from './tournamentField';

const DAY = 86_400_000;
const TOO_FEW_PLAYERS = `Kayıtlar kapanana kadar ${MIN_TOURNAMENT_PARTICIPANTS} katılımcı toplanmadı.`;

/** Registration is over: too few players end a tournament; whether it starts by itself is the organiser's choice. */
async function closeRegistration({ id }: Tournament): Promise<void> {
  await db.runTransaction(async (transaction) => {
    const tournament = await readTournament(transaction, id);
    if (tournament?.status !== 'registration') return;
    // Who is there counts, not the number that the tournament tells: it may have gone wrong.
    const { participants } = await readField(transaction, id);
    if (participants.length < MIN_TOURNAMENT_PARTICIPANTS)
      await cancel(transaction, tournament, TOO_FEW_PLAYERS);
    else if (tournament.autoStart) await start(transaction, tournament);
  }, PATIENT);
}

/** Ends what is still open when a round's time is over, and goes on where an earlier attempt broke off. */
async function keepRound({ id, currentRound, roundDurationDays }: Tournament): Promise<void> {
  const round = (await roundRef(id, currentRound).get()).data() as TournamentRound | undefined;
  const isOver = (readTime(round?.startedAt) ?? 0) + roundDurationDays * DAY <= Date.now();
  const open = await (isOver ? openGames(id) : openGames(id).limit(1)).get();
  if (open.empty) await advanceTournament(id);
  else if (isOver) await Promise.all(open.docs.map(({ ref }) => closeOpenGame(ref, true)));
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
  const steps = [...closing.map(closeRegistration), ...running.map(keepRound), closeOverdueGames()];
  for (const step of await Promise.allSettled(steps))
    if (step.status === 'rejected') console.error('A tournament or game cannot go on:', step.reason);
});
