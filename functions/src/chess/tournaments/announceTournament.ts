import type { DocumentReference } from 'firebase-admin/firestore';
import { onDocumentCreated } from 'firebase-functions/firestore';
import type { CrewMember } from '@/services/crew/crewMember';
import { db, following } from '../../shared/backend';
import { createOnce } from '../../shared/createOnce';
import { documentsOf } from '../../shared/documentsOf';
import { writeAll } from '../../shared/writeAll';
import { crewRecordsOf } from '../playersOf';
import { isInScope } from './joinTournament';
import { notify } from './notices';
import { tournamentIn } from './tournamentField';

/** Tells the organiser's crew of a new tournament; others find it in the lobby. */
export const announceTournament = onDocumentCreated(following('tournaments/{id}'), async ({ data }) => {
  if (!data) return;
  const tournament = tournamentIn(data);
  const crew = await documentsOf<CrewMember>(
    db.collection('crew').where('companyUid', '==', tournament.companyUid),
  );
  const members = await crewRecordsOf([...new Set(crew.flatMap(({ userUid }) => userUid ?? []))]);
  const invited = [...members].filter(([, member]) => isInScope(tournament, member));
  await writeAll(invited, (writer, [uid]) => {
    // Who has read it already is not told anew.
    const once = { set: (document: DocumentReference, data: object) => createOnce(document, data, writer) };
    return notify(once, tournament, uid, {
      type: 'tournament_announced',
      title: 'Yeni Satranç Turnuvası ♟\uFE0F',
      body: `${tournament.organizerName}: ${tournament.name}. Kayıtlar açıldı!`,
    });
  });
});
