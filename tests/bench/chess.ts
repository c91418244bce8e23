import { FieldValue } from 'firebase-admin/firestore';
import { callFunction } from '../../functions/testing/callFunction';
import { pairRound } from '../../utils/chess/pairRound';
import type { PlayedRound } from '../../utils/chess/standings';
import { addressOf, startWithPeople } from '../support/people';
import { measureChessBoard } from './chessBoard';
import { figure } from './figure';

const PLAYERS = Array.from({ length: 200 }, (_, index) => ({
  uid: `player${index}`,
  ratingAtJoin: 1000 + index,
}));
const MOST_ROUNDS = 9;

/** The slowest of all rounds that a tournament may have; white always wins. */
function slowestPairing(): number {
  const played: PlayedRound[] = [];
  return Math.max(
    ...Array.from({ length: MOST_ROUNDS }, (_, index) => {
      const start = performance.now();
      const { byeUid, pairings } = pairRound(PLAYERS, played, MOST_ROUNDS - 1 - index)!;
      const time = performance.now() - start;
      played.push({ byeUid, pairings: pairings.map((pairing) => ({ ...pairing, result: '1-0' })) });
      return time;
    }),
  );
}

/** From the organiser's press until all games and notices stand. */
async function timeToStart(): Promise<number> {
  const backend = await startWithPeople();
  const { db } = backend.admin;
  const tournament = db.doc('tournaments/large');
  const batch = db.batch();
  for (const player of PLAYERS) {
    const person = { ...player, name: player.uid, photoURL: null, rank: '', companyName: '' };
    batch.set(tournament.collection('participants').doc(player.uid), {
      ...person,
      joinedAt: FieldValue.serverTimestamp(),
    });
  }
  batch.set(tournament, {
    ...{
      name: 'Kış Kupası',
      companyUid: 'company',
      createdBy: 'company',
      scope: 'global',
      status: 'registration',
    },
    ...{ roundCount: 7, moveTimeLimitHours: 1 / 30, roundDurationDays: 1, participantCount: PLAYERS.length },
  });
  await batch.commit();
  const organiser = await backend.signIn(addressOf('company'));
  await callFunction(organiser, 'getCrewmates'); // the functions are loaded on their first call
  const start = performance.now();
  const refusal = await callFunction(organiser, 'startTournament', { tournamentId: 'large' });
  const time = performance.now() - start;
  await backend.stop();
  if (refusal) throw new Error(`The tournament did not start: ${refusal}`);
  return time;
}

export async function measureChess() {
  figure('pairing 200 players, slowest of nine rounds', slowestPairing(), 'ms', 100);
  figure(
    'tournament of 200 players: from the press until its first round stands',
    await timeToStart(),
    'ms',
    1000,
  );
  await measureChessBoard();
}
