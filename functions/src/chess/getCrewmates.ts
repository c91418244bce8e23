import type { CrewMember } from '@/services/crew/crewMember';
import { db } from '../shared/backend';
import { callable } from '../shared/callable';
import { documentsOf } from '../shared/documentsOf';
import { readNothing } from '../shared/input';
import { crewRecordsOf, playersOf } from './playersOf';

/** Who is aboard the caller's ship and has an account. */
export const getCrewmates = callable(readNothing, async (_, { uid }) => {
  const { companyUid, vessel } = (await crewRecordsOf([uid])).get(uid) ?? {};
  if (!companyUid || !vessel) return { crewmates: [] };
  const crew = await documentsOf<CrewMember>(
    db.collection('crew').where('companyUid', '==', companyUid).where('vessel', '==', vessel),
  );
  const uids = new Set(crew.flatMap(({ userUid }) => (userUid && userUid !== uid ? userUid : [])));
  return { crewmates: await playersOf([...uids]) };
});
