import { type DocumentData, FieldValue } from 'firebase-admin/firestore';
import { endedGame } from '@/utils/chess/gameEnd';
import { NOBODY } from '@/utils/nobody';
import { PATIENT } from '../../chess/tournaments/tournamentField';
import { db } from '../../shared/backend';
import { withoutPerson } from './nobody';
import type { Person } from './person';
import { remove, untilNone } from './untilNone';

/** Who goes loses what is being played; the other side keeps its games. */
const forgetGames = ({ uid }: Person) =>
  untilNone(db.collection('games').where('players', 'array-contains', uid), async ({ ref }) => {
    const opponent = await db.runTransaction(async (transaction) => {
      const game = (await transaction.get(ref)).data();
      if (!game) return undefined;
      const [white, black]: string[] = game.players;
      const other = white === uid ? black! : white!;
      if (game.status === 'pending' || other === NOBODY.uid) transaction.delete(ref);
      else transaction.update(ref, withoutPerson({ ...game, ...endOf(game, other) }, uid));
      return other;
    });
    if (!opponent || opponent === NOBODY.uid) return;
    const notices = db.collection(`users/${opponent}/notifications`).where('gameId', '==', ref.id);
    await untilNone(notices, (notice) => notice.ref.delete());
  });

const endOf = ({ status, players }: DocumentData, winner: string) =>
  status === 'active' && {
    ...endedGame(players, players[0] === winner ? '1-0' : '0-1', 'resignation'),
    finishedAt: FieldValue.serverTimestamp(),
    updatedAt: FieldValue.serverTimestamp(),
  };

/** Leaves tournaments that are not over; in their tables somebody without a name has played. */
const forgetTournaments = ({ uid }: Person) =>
  untilNone(db.collectionGroup('participants').where('uid', '==', uid), (participant) =>
    db.runTransaction(async (transaction) => {
      const tournament = participant.ref.parent.parent!;
      const [stored, place, rounds] = await Promise.all([
        transaction.get(tournament),
        transaction.get(participant.ref),
        transaction.get(tournament.collection('rounds')),
      ]);
      if (!place.exists) return;
      transaction.delete(participant.ref);
      for (const round of rounds.docs) transaction.update(round.ref, withoutPerson(round.data(), uid));
      if (!stored.exists) return;
      const isOpen = ['registration', 'running'].includes(stored.get('status'));
      transaction.update(tournament, {
        ...withoutPerson(stored.data()!, uid),
        ...(isOpen && { participantCount: FieldValue.increment(-1) }),
      });
    }, PATIENT),
  );

/** In this order: whoever still takes part when a game ends is paired again, and the end of a game goes into profiles. */
export async function forgetChess(person: Person) {
  await forgetTournaments(person);
  await forgetGames(person);
  await remove(db.collection('challenges').where('players', 'array-contains', person.uid));
  await db.doc(`chessProfiles/${person.uid}`).delete();
}
