import { type DocumentSnapshot, FieldValue, type Transaction } from 'firebase-admin/firestore';
import type { ChessPlayer } from '@/services/chess/chessGame';
import type { ChessProfile } from '@/services/chess/chessProfile';
import type { DocumentChange } from '@/services/storedDocument';
import { NEW_CHESS_RECORD } from '@/utils/chess/newChessRecord';
import { db } from '../shared/backend';
import { playersOf } from './playersOf';

interface StoredProfile {
  stored: DocumentSnapshot;
  /** Of who was only ever invited: the account's card, because the one in the game comes from whoever invited. */
  newcomer: ChessPlayer | undefined;
}

/** The chess profiles of these accounts, in their order. */
export async function readProfiles(
  transaction: Transaction,
  uids: readonly string[],
): Promise<StoredProfile[]> {
  if (!uids.length) return [];
  const profiles = await transaction.getAll(...uids.map((uid) => db.doc(`chessProfiles/${uid}`)));
  const newcomers = await playersOf(profiles.filter(({ exists }) => !exists).map(({ id }) => id));
  return profiles.map((stored) => ({ stored, newcomer: newcomers.find(({ uid }) => uid === stored.id) }));
}

/** Changes a profile; a newcomer gets one, and whose account is gone gets none. */
export function changeProfile(
  transaction: Transaction,
  { stored, newcomer }: StoredProfile,
  change: DocumentChange<ChessProfile>,
): void {
  if (!stored.exists && !newcomer) return;
  const now = FieldValue.serverTimestamp();
  const beginning = newcomer && { ...newcomer, ...NEW_CHESS_RECORD, createdAt: now };
  transaction.set(stored.ref, { ...beginning, ...change, updatedAt: now }, { merge: true });
}
