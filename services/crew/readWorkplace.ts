import { collection, getDocs, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import { readTime } from '@/utils/dates/readTime';
import type { CrewMember } from './crewMember';

export type Workplace = { companyUid: string | null; vessel: string | null };

const createdAt = (member: CrewMember) => readTime(member.createdAt) ?? 0;

/**
 * The company and the ship of a seafarer: the newest crew record tells, and without one the account. An empty ship there
 * means on leave.
 */
export async function readWorkplace(
  uid: string,
  account: { companyUid?: string | null; vessel?: string | null } | null,
): Promise<Workplace> {
  const known = { companyUid: account?.companyUid ?? null, vessel: account?.vessel ?? null };
  const found = await getDocs(query(collection(db, 'crew'), where('userUid', '==', uid))).catch(() => null);
  if (!found) return known;
  meterQuery('Gemiadamının gemisi', found.docs);
  const [newest] = found.docs
    .map((stored) => stored.data() as CrewMember)
    .sort((one, other) => createdAt(other) - createdAt(one));
  return { companyUid: newest?.companyUid ?? known.companyUid, vessel: newest?.vessel ?? known.vessel };
}
