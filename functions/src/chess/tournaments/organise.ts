/*
 * Offers an organiser three calls: to start, cancel or end a tournament. All of them read the id,
 * find the caller's company, and run one step inside a transaction once the tournament is known to
 * be that company's.
 */
import { HttpsError } from 'firebase-functions/https';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { companyOf } from '../../shared/companyOf';
import { readTournamentId } from './refusals';
import { cancel, end, type Step, start } from './steps';
import { PATIENT, readTournament } from './tournamentField';

/** For the company itself and everybody on its staff. */
const organisers = (step: Step) =>
  callable(readTournamentId, async (id, caller) => {
    const { companyUid } = await companyOf(caller, 'any');
    await db.runTransaction(async (transaction) => {
      const tournament = await readTournament(transaction, id);
      // A tournament that does not exist is refused like one of another company, so the step below
      // has a tournament to work on.
      if (tournament?.companyUid !== companyUid)
        throw new HttpsError(
          'permission-denied',
          'Bu işlemi yalnızca turnuvayı düzenleyen şirket yapabilir.',
        );
      // The transaction may run again after a conflict; the tournament is read anew each time, so
      // the step judges its present status.
      await step(transaction, tournament);
    }, PATIENT);
  });

export const startTournament = organisers(start);
export const cancelTournament = organisers(cancel);
export const endTournamentNow = organisers(end);
