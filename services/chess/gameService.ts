import {
  collection,
  doc,
  limit,
  onSnapshot,
  orderBy,
  query,
  serverTimestamp,
  setDoc,
  Timestamp,
  type Transaction,
  updateDoc,
  where,
} from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { passOnLostConnection } from '@/services/backend/passOnLostConnection';
import { serverNow } from '@/services/backend/serverTime';
import { transact } from '@/services/backend/transact';
import type { LiveItems, Watch } from '@/services/backend/useLive';
import { watchList } from '@/services/backend/watchList';
import { meterPointRead } from '@/services/meters/readMeter';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { CHESS_START_FEN } from '@/utils/chess/chessConstants';
import { type GameResult, otherColour, playMove, winFor } from '@/utils/chess/chessRules';
import { endedGame, type ResultReason } from '@/utils/chess/gameEnd';
import { formatMoveTime } from '@/utils/chess/tempo';
import { turnEndsAt } from '@/utils/chess/turnClock';
import { quietly } from '@/utils/quietly';
import { type ChessGame, type ChessPlayer, colorOf, isMyTurn, opponentOf } from './chessGame';

const MOST_GAMES = 50;
const HOUR = 3_600_000;

export class IllegalMoveError extends Error {
  override name = 'IllegalMoveError';
  constructor(uci: string) {
    super(`Geçersiz hamle: ${uci}`);
  }
}

const games = collection(db, 'games');
const gameOf = (id: string) => doc(games, id);

const change = (id: string, fields: DocumentChange<ChessGame>) =>
  updateDoc(gameOf(id), { ...fields, updatedAt: serverTimestamp() });

const deadlineAfter = (hours: number) => Timestamp.fromMillis(serverNow() + hours * HOUR);

const endedBy = ({ players }: ChessGame, result: GameResult, reason: ResultReason) => ({
  ...endedGame(players, result, reason),
  finishedAt: serverTimestamp(),
});

type ChessNotice = Pick<NotificationDocument, 'type' | 'title' | 'body' | 'gameId'>;

/** The game stands whether or not the other side can be told, and nobody waits for it. */
function tell(userId: string, notice: ChessNotice) {
  setDoc(doc(db, 'users', userId, 'notifications', `${notice.type}-${notice.gameId}`), {
    ...{ userId, ...notice, createdAt: serverTimestamp(), read: false },
  } satisfies NewDocument<NotificationDocument>).catch(quietly);
}

/** What the invited side changes; white has the whole time for the first move. */
const acceptance = (hours: number) =>
  ({
    ...{ status: 'active', moveDeadline: deadlineAfter(hours) },
    ...{ lastMoveAt: serverTimestamp(), updatedAt: serverTimestamp() },
  }) satisfies DocumentChange<ChessGame>;

function tellAccepted(game: ChessGame, uid: string) {
  const colour = colorOf(game, uid);
  if (!colour) return;
  const { name } = colour === 'w' ? game.white : game.black;
  tell(opponentOf(game, uid)!.uid, {
    type: 'chess_challenge_accepted',
    title: 'Davet Kabul Edildi ♟\uFE0F',
    body: `${name} satranç davetini kabul etti. Oyun başladı!`,
    gameId: game.id,
  });
}

/** Who plays white is drawn. */
function newChallenge(challenger: ChessPlayer, opponent: ChessPlayer, moveTimeLimitHours: number) {
  const [white, black] = Math.random() < 0.5 ? [challenger, opponent] : [opponent, challenger];
  const now = serverTimestamp();
  return {
    ...{ type: 'casual', tournamentId: null, roundNumber: null },
    ...{ players: [white.uid, black.uid], white, black },
    ...{ status: 'pending', createdBy: challenger.uid },
    ...{ turn: 'w', fen: CHESS_START_FEN, moves: [], moveCount: 0 },
    ...{ lastMoveAt: null, lastMoveSan: null, moveTimeLimitHours, moveDeadline: null, drawOffer: null },
    ...{ result: null, resultReason: null, winnerUid: null },
    ...{ createdAt: now, updatedAt: now, finishedAt: null },
  } satisfies NewDocument<ChessGame>;
}

/**
 * Sends an invitation and returns the id of the game. While an earlier one between the two is open, a further one leads
 * there, and accepts it when the other side has sent it with the same time for a move.
 */
export async function createChallenge(
  challenger: ChessPlayer,
  opponent: ChessPlayer,
  moveTimeLimitHours: number,
): Promise<string> {
  const game = doc(games);
  const players = [challenger.uid, opponent.uid].sort();
  const newest = doc(db, 'challenges', players.join('_'));
  let accepted: ChessGame | undefined;
  const attempt = async (transaction: Transaction): Promise<string> => {
    const known: string | undefined = (await transaction.get(newest)).data()?.gameId;
    const last = known && ({ ...(await transaction.get(gameOf(known))).data(), id: known } as ChessGame);
    if (last && last.status === 'pending') {
      if (last.createdBy === opponent.uid && last.moveTimeLimitHours === moveTimeLimitHours) {
        transaction.update(gameOf(last.id), acceptance(moveTimeLimitHours));
        accepted = last;
      }
      return last.id;
    }
    // Only the answer to an earlier attempt got lost.
    if (last && last.status === 'active' && (last.id === game.id || last.id === accepted?.id)) return last.id;
    return invite(transaction);
  };
  const invite = async (transaction: Transaction) => {
    transaction.set(game, newChallenge(challenger, opponent, moveTimeLimitHours));
    transaction.set(newest, { players, gameId: game.id });
    return game.id;
  };
  const id = await transact(invite, { maxAttempts: 2 })
    // Refused while an invitation is open. To ask for one first would cost everybody two more answers of a slow line.
    .catch((error) =>
      error.code === 'permission-denied' ? transact(attempt, { maxAttempts: 2 }) : Promise.reject(error),
    )
    .catch(async (error) => {
      throw await passOnLostConnection(error);
    });
  if (accepted?.id === id) tellAccepted(accepted, challenger.uid);
  if (id === game.id)
    tell(opponent.uid, {
      type: 'chess_challenge',
      title: 'Satranç Daveti ♟\uFE0F',
      body: `${challenger.name} seni satranç oyununa davet etti. Süre: hamle başına ${formatMoveTime(moveTimeLimitHours)}.`,
      gameId: id,
    });
  return id;
}

export async function respondToChallenge(game: ChessGame, uid: string, accept: boolean): Promise<void> {
  if (!accept) return change(game.id, { status: 'declined' });
  // One request, which fails without a line: an answer that waits on the device would begin the game much later.
  let isRepeated = false;
  await transact(async (transaction) => {
    // Maybe only the answer to the first attempt got lost.
    if (isRepeated && (await transaction.get(gameOf(game.id))).data()?.status === 'active') return;
    isRepeated = true;
    transaction.update(gameOf(game.id), acceptance(game.moveTimeLimitHours));
  });
  tellAccepted(game, uid);
}

export const cancelChallenge = (id: string) => change(id, { status: 'cancelled' });

/** Plain writes: without a connection a move waits on the device. */
export async function makeMove(game: ChessGame, uid: string, uci: string): Promise<void> {
  if (!isMyTurn(game, uid)) throw new Error('Sıra sizde değil.');
  const played = playMove(game, uci);
  if (!played) throw new IllegalMoveError(uci);
  const { end, ...position } = played;
  await change(game.id, {
    ...position,
    lastMoveAt: serverTimestamp(),
    moveDeadline: deadlineAfter(game.moveTimeLimitHours),
    drawOffer: null,
    ...(end && endedBy(game, end.result, end.resultReason)),
  });
}

const isOverdue = (game: ChessGame, uid: string) => {
  const colour = colorOf(game, uid);
  const end = turnEndsAt(game);
  return (
    colour !== null && game.status === 'active' && game.turn !== colour && end !== null && end <= serverNow()
  );
};

/**
 * Wins the game when the opponent's time is over, else does nothing. In a transaction, because a claim must never show
 * before the server agrees: the opponent's move may be on its way.
 */
export async function claimTimeout(game: ChessGame, uid: string): Promise<void> {
  if (!isOverdue(game, uid)) return;
  await transact(async (transaction) => {
    const stored = { ...(await transaction.get(gameOf(game.id))).data(), id: game.id } as ChessGame;
    if (!isOverdue(stored, uid)) return;
    transaction.update(gameOf(game.id), {
      ...endedBy(stored, winFor(otherColour(stored.turn)), 'timeout'),
      updatedAt: serverTimestamp(),
    } satisfies DocumentChange<ChessGame>);
  });
}

/** The colour of somebody who plays a running game. */
function colourInPlay(game: ChessGame, uid: string, refusal: string) {
  const colour = colorOf(game, uid);
  if (!colour || game.status !== 'active') throw new Error(refusal);
  return colour;
}

export async function resign(game: ChessGame, uid: string): Promise<void> {
  const colour = colourInPlay(game, uid, 'Bu oyunda terk edemezsiniz.');
  await change(game.id, endedBy(game, winFor(otherColour(colour)), 'resignation'));
}

export async function offerDraw(game: ChessGame, uid: string): Promise<void> {
  await change(game.id, { drawOffer: colourInPlay(game, uid, 'Beraberlik teklif edilemez.') });
}

export async function respondToDraw(game: ChessGame, uid: string, accept: boolean): Promise<void> {
  const colour = colourInPlay(game, uid, 'Geçersiz işlem.');
  if (!game.drawOffer || game.drawOffer === colour) throw new Error('Bekleyen teklif yok.');
  await change(game.id, accept ? endedBy(game, '1/2-1/2', 'draw_agreement') : { drawOffer: null });
}

/** Also tells when the server has confirmed a write that stood in the copy before. Null: there is no such game. */
export const subscribeGame = (id: string, listener: (game: ChessGame | null) => void) =>
  onSnapshot(
    gameOf(id),
    { includeMetadataChanges: true },
    (stored) => {
      if (!stored.exists() && stored.metadata.fromCache) return; // the device does not know all that there are
      meterPointRead('Satranç oyunu', stored);
      listener(stored.exists() ? ({ ...stored.data(), id } as ChessGame) : null);
    },
    quietly, // the last known state stays
  );

const gamesOf = (uid: string) =>
  query(games, where('players', 'array-contains', uid), orderBy('updatedAt', 'desc'));

/** The newest changed games of a player. */
export const watchMyGames: Watch<LiveItems<ChessGame>> = (uid, ...answers) =>
  watchList('Satranç oyunlarım', query(gamesOf(uid), limit(MOST_GAMES)), ...answers);

/** Those that wait for an answer, of either side. */
export const watchInvitations: Watch<LiveItems<ChessGame>> = (uid, ...answers) =>
  watchList('Açık davetlerim', query(gamesOf(uid), where('status', '==', 'pending')), ...answers);

/** All of them: their clocks run, however many others have changed since. */
export const watchRunningGames: Watch<LiveItems<ChessGame>> = (uid, ...answers) =>
  watchList('Süren oyunlarım', query(gamesOf(uid), where('status', '==', 'active')), ...answers);
