/*
 * Writes one notification into a user's own subcollection through the writer it is handed, which
 * is the running transaction in the tournament code. The document's name is derived from the
 * notice itself, so writing the same notice again replaces the first and adds no second.
 */
import { type DocumentData, type DocumentReference, FieldValue } from 'firebase-admin/firestore';
import type { Tournament } from '@/services/chess/tournament';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import type { NewDocument } from '@/services/storedDocument';
import { db } from '../../shared/backend';

type TournamentNotice = {
  type: 'tournament_announced' | 'tournament_round_paired' | 'tournament_won' | 'tournament_finished';
  title: string;
  body: string;
  roundNumber?: number;
};

/** In the same transaction as what it tells of: a page that hears of a round reads it at once. */
export function notify(
  writer: { set(document: DocumentReference, data: DocumentData): unknown },
  { id, companyUid }: Pick<Tournament, 'id' | 'companyUid'>,
  uid: string,
  notice: TournamentNotice,
  occasion = '',
): unknown {
  // Round 3 of a tournament "abc" gives "tournament_round_paired-abc-3", and a notice with the
  // occasion "cancelled" gives "tournament_announced-abc-cancelled". An empty occasion is filtered
  // out and leaves no trailing dash.
  const name = [notice.type, id, notice.roundNumber ?? occasion].filter(Boolean).join('-');
  return writer.set(db.doc(`users/${uid}/notifications/${name}`), {
    ...{ userId: uid, ...notice, tournamentId: id, senderUid: companyUid },
    ...{ createdAt: FieldValue.serverTimestamp(), read: false },
  } satisfies NewDocument<NotificationDocument> & TournamentNotice);
}
