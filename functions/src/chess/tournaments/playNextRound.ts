/*
 * Moves a tournament on by one round. It counts the stored rounds, asks for pairings, and either
 * hands over to finishTournament or writes the games, the notices, the round and the new state of
 * the tournament in one transaction. The caller supplies the field already read, because writes
 * begin here and the transaction takes no reads after them. The standings saved with a round are
 * those from before it, and ending a tournament early relies on that.
 */
import { FieldValue, Timestamp, type Transaction } from 'firebase-admin/firestore';
import type { ChessGame, ChessPlayer } from '@/services/chess/chessGame';
import type { Tournament, TournamentPairing, TournamentRound } from '@/services/chess/tournament';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { CHESS_START_FEN } from '@/utils/chess/chessConstants';
import { pairRound } from '@/utils/chess/pairRound';
import { db } from '../../shared/backend';
import { playersOf } from '../playersOf';
import { finishTournament } from './finishTournament';
import { notify } from './notices';
import { type Field, roundRef, standingsOf, tournamentRef } from './tournamentField';

const HOUR = 3_600_000;

/** Pairs the next round and opens its games, or ends the tournament when none is left to play. */
export async function playNextRound(
  transaction: Transaction,
  tournament: Tournament,
  field: Field,
): Promise<void> {
  const { participants, rounds } = field;
  const { id, roundCount } = tournament;
  // Taken from the number of stored rounds and not from currentRound, so rounds must be stored
  // without gaps.
  const roundNumber = rounds.length + 1;
  const standings = rounds.length ? standingsOf(field) : [];
  // The last argument is how many rounds remain after this one: with 5 planned and 2 played, round
  // 3 is paired with 2 still to come. Null means either that the planned rounds are used up or
  // that no pairing was found.
  const next = roundNumber <= roundCount ? pairRound(participants, rounds, roundCount - roundNumber) : null;
  // The note is added only to an early end: 3 rounds played out of 5 get one, 5 out of 5 do not.
  if (!next)
    return finishTournament(transaction, tournament, {
      ...{ participants, standings, roundsPlayed: rounds.length },
      ...(rounds.length < roundCount && {
        finishNote: `Oynanacak yeni eşleşme kalmadığı için turnuva ${rounds.length}. turdan sonra bitti.`,
      }),
    });

  // Keyed by uid, so that a participant for whom no card came back is simply missing and gets the
  // fallbacks below.
  const known = new Map(
    (await playersOf(participants.map(({ uid }) => uid))).map((card) => [card.uid, card]),
  );
  const cards = new Map(
    participants.map(({ uid, name, photoURL, rank, ratingAtJoin }): [string, ChessPlayer] => {
      // Vessel, company and rating come from the card as it is now; name, photo and rank stay as
      // they are in the participant's entry. Without a card, the rating at joining is used.
      const { vessel = null, companyUid = null, rating = ratingAtJoin } = known.get(uid) ?? {};
      return [uid, { uid, name, photoURL, rank: rank || null, vessel, companyUid, rating }];
    }),
  );
  const now = FieldValue.serverTimestamp();
  const pairings = next.pairings.map(({ whiteUid, blackUid }): TournamentPairing => {
    const [white, black] = [cards.get(whiteUid)!, cards.get(blackUid)!];
    // The id is made here without asking the server, so the pairing can name its game before
    // anything is saved.
    const game = db.collection('games').doc();
    transaction.create(game, newGame(tournament, roundNumber, white, black));
    // Both players are told from their own side, each with the other's name and their own colour.
    for (const [player, opponent, colour] of [
      [white, black, 'Beyaz'],
      [black, white, 'Siyah'],
    ] as const)
      notify(transaction, tournament, player.uid, {
        ...{ type: 'tournament_round_paired', roundNumber },
        title: `${roundNumber}. Tur Eşleşti ♟\uFE0F`,
        body: `${tournament.name}: rakibin ${opponent.name}. ${colour} taşlarla oynuyorsun.`,
      });
    return {
      gameId: game.id,
      whiteUid,
      blackUid,
      whiteName: white.name,
      blackName: black.name,
      result: null,
    };
  });
  // Whoever has a bye is in no pairing, so the loop above has not told them.
  if (next.byeUid)
    notify(transaction, tournament, next.byeUid, {
      ...{ type: 'tournament_round_paired', roundNumber },
      title: `${roundNumber}. Tur Eşleşti ♟\uFE0F`,
      body: `${tournament.name}: bu turu maçsız geçiyorsun ve 1 puan aldın.`,
    });
  // Creating fails if the round's document already exists, so the same round cannot be opened
  // twice.
  transaction.create(roundRef(id, roundNumber), {
    ...{ roundNumber, pairings, byeUid: next.byeUid, startedAt: now },
  } satisfies NewDocument<TournamentRound>);
  // The round count is written too, because the start may have lowered it in the copy passed in.
  // The start time is set with round 1 and left alone afterwards.
  transaction.update(tournamentRef(id), {
    ...{ status: 'running', roundCount, currentRound: roundNumber, standings, updatedAt: now },
    ...(roundNumber === 1 && { startedAt: now }),
  } satisfies DocumentChange<Tournament>);
}

/**
 * Builds the stored form of a game at its first move, with white to play. The deadline is reckoned
 * from this machine's clock, since a server timestamp is only a placeholder until the write and
 * nothing can be added to it. A limit of 24 hours puts it 86,400,000 ms ahead.
 */
function newGame(
  { id, createdBy, moveTimeLimitHours }: Tournament,
  roundNumber: number,
  white: ChessPlayer,
  black: ChessPlayer,
) {
  const now = FieldValue.serverTimestamp();
  return {
    ...{ type: 'tournament', tournamentId: id, roundNumber, createdBy },
    ...{ players: [white.uid, black.uid], white, black },
    ...{ status: 'active', turn: 'w', fen: CHESS_START_FEN, moves: [], moveCount: 0 },
    ...{ lastMoveAt: now, lastMoveSan: null, moveTimeLimitHours, drawOffer: null },
    moveDeadline: Timestamp.fromMillis(Date.now() + moveTimeLimitHours * HOUR),
    ...{ result: null, resultReason: null, winnerUid: null },
    ...{ createdAt: now, updatedAt: now, finishedAt: null },
  } satisfies NewDocument<ChessGame>;
}
