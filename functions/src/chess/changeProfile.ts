import { type DocumentSnapshot, FieldValue, type Transaction } from 'firebase-admin/firestore';
import type { ChessPlayer } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { DocumentChange } from '@/services/storedDocument';
import { NEW_CHESS_RECORD } from '@/utils/chess/newChessRecord';

/** Changes a chess profile; whoever was only ever invited gets one. */
export function changeProfile(
  transaction: Transaction,
  stored: DocumentSnapshot,
  player: ChessPlayer,
  change: DocumentChange<ChessProfile>,
): void {
  const now = FieldValue.serverTimestamp();
  const beginning = stored.exists ? {} : { ...player, ...NEW_CHESS_RECORD, createdAt: now };
  transaction.set(stored.ref, { ...beginning, ...change, updatedAt: now }, { merge: true });
}
