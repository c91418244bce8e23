import { type DocumentData, type DocumentReference, FieldValue } from 'firebase-admin/firestore';
import { db } from '../../shared/backend';
import { NOBODY, withoutPerson } from './nobody';
import type { Person } from './person';
import { untilNone } from './untilNone';

/** Who goes loses what is being played; the other side keeps its games. */
export const forgetGames = ({ uid }: Person) =>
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
    status: 'finished',
    result: players[0] === winner ? '1-0' : '0-1',
    resultReason: 'resignation',
    winnerUid: winner,
    drawOffer: null,
    finishedAt: FieldValue.serverTimestamp(),
    updatedAt: FieldValue.serverTimestamp(),
  };

/** Leaves tournaments that have not begun; in the tables of others somebody without a name has played. */
export const forgetTournaments = ({ uid }: Person) =>
  untilNone(db.collectionGroup('participants').where('uid', '==', uid), async (participant) => {
    const tournament = participant.ref.parent.parent!;
    const rounds = await tournament.collection('rounds').listDocuments();
    for (const table of [...rounds, tournament]) await forgetIn(table, uid);
    await db.runTransaction(async (transaction) => {
      const stored = await transaction.get(participant.ref);
      const isOpen = (await transaction.get(tournament)).get('status') === 'registration';
      if (!stored.exists) return;
      if (isOpen) transaction.update(tournament, { participantCount: FieldValue.increment(-1) });
      transaction.delete(participant.ref);
    });
  });

const forgetIn = (table: DocumentReference, uid: string) =>
  db.runTransaction(async (transaction) => {
    const stored = (await transaction.get(table)).data();
    if (stored) transaction.update(table, withoutPerson(stored, uid));
  });
