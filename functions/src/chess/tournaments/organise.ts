import { HttpsError } from 'firebase-functions/https';
import type { Tournament } from '@/services/chess/tournament';
import { db } from '../../shared/backend';
import { type Caller, callable } from '../../shared/callable';
import { readTournamentId } from './refusals';
import { cancel, end, type Step, start } from './steps';
import { PATIENT, readTournament } from './tournamentField';

/** The company itself and everybody on its staff. */
const isOrganiser = ({ companyUid }: Tournament, { uid, role, account }: Caller) =>
  role === 'company' ? uid === companyUid : role === 'sub-user' && account.companyUid === companyUid;

const organisers = (step: Step) =>
  callable(readTournamentId, (id, caller) =>
    db.runTransaction(async (transaction) => {
      const tournament = await readTournament(transaction, id);
      if (!tournament || !isOrganiser(tournament, caller))
        throw new HttpsError(
          'permission-denied',
          'Bu işlemi yalnızca turnuvayı düzenleyen şirket yapabilir.',
        );
      await step(transaction, tournament);
    }, PATIENT),
  );

export const startTournament = organisers(start);
export const cancelTournament = organisers(cancel);
export const endTournamentNow = organisers(end);
