import { FieldValue } from 'firebase-admin/firestore';
import { HttpsError } from 'firebase-functions/https';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { Tournament, TournamentParticipant } from '@/services/chess/tournament';
import type { CrewMember } from '@/services/crew/crewMember';
import type { DocumentChange, NewDocument } from '@/services/storedDocument';
import { readTime } from '@/utils/dates/readTime';
import { db } from '../../shared/backend';
import { callable } from '../../shared/callable';
import { crewRecordsOf, playersOf } from '../playersOf';
import { readTournamentId, refuse } from './refusals';
import { PATIENT, readTournament, tournamentRef } from './tournamentField';

/** By the crew record: account and chess profile are the seafarer's own to write. */
export function isInScope(
  { scope, companyUid, vessel }: Tournament,
  member: CrewMember | undefined,
): boolean {
  if (scope === 'global') return true;
  if (!member || member.companyUid !== companyUid) return false;
  if (scope === 'ship') return Boolean(vessel) && member.vessel === vessel;
  return scope === 'company' || Boolean(member.vessel);
}

function refusalOf(tournament: Tournament | null, member: CrewMember | undefined) {
  const deadline = readTime(tournament?.registrationDeadline);
  if (tournament?.status !== 'registration' || (deadline !== null && deadline <= Date.now()))
    return refuse('Bu turnuvanın kayıtları kapandı.');
  if (tournament.participantCount >= tournament.maxParticipants) return refuse('Kontenjan doldu.');
  if (!isInScope(tournament, member))
    return new HttpsError('permission-denied', 'Bu turnuva yalnızca düzenleyen şirketin personeline açık.');
  return null;
}

export const joinTournament = callable(readTournamentId, async (id, { uid, role }) => {
  if (role !== 'candidate')
    throw new HttpsError('permission-denied', 'Şirket hesapları turnuvaya katılamaz.');
  const [crew, players] = await Promise.all([crewRecordsOf([uid]), playersOf([uid])]);
  const [member, player] = [crew.get(uid), players[0]];
  if (!player) throw refuse('Önce profilinizi oluşturun.');
  const company: AccountDocument | undefined = member?.companyUid
    ? (await db.doc(`users/${member.companyUid}`).get()).data()
    : undefined;
  await db.runTransaction(async (transaction) => {
    const participant = tournamentRef(id).collection('participants').doc(uid);
    const tournament = await readTournament(transaction, id);
    if ((await transaction.get(participant)).exists) return;
    const refusal = refusalOf(tournament, member);
    if (refusal) throw refusal;
    transaction.create(participant, {
      ...{ uid, name: player.name, photoURL: player.photoURL, rank: player.rank ?? '' },
      ...{ companyName: company?.companyName ?? '', ratingAtJoin: player.rating },
      joinedAt: FieldValue.serverTimestamp(),
    } satisfies NewDocument<TournamentParticipant>);
    transaction.update(tournamentRef(id), {
      ...{ participantCount: FieldValue.increment(1), updatedAt: FieldValue.serverTimestamp() },
    } satisfies DocumentChange<Tournament>);
  }, PATIENT);
});
