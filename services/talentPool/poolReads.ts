import { collection, getDocs, limit, orderBy, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import { meterQuery } from '@/services/meters/readMeter';
import { HANDSHAKE_STATUSES } from '@/utils/applications/statusFacts';
import { readTime } from '@/utils/dates/readTime';

const NEWEST = 25;

const sentAt = ({ appliedAt }: Application) => readTime(appliedAt) ?? 0;

/** Applications that the company itself began, newest first: all that are under way and the latest of the others. */
export async function readPoolInvitations(companyUid: string): Promise<Application[]> {
  const sent = query(
    collection(db, 'applications'),
    where('companyUid', '==', companyUid),
    where('source', '==', 'pool_invite'),
  );
  const answers = await Promise.all([
    getDocs(query(sent, where('status', 'in', HANDSHAKE_STATUSES))),
    getDocs(query(sent, orderBy('appliedAt', 'desc'), limit(NEWEST))),
  ]);
  const found = answers.flatMap(({ docs }) => docs);
  meterQuery('Aday havuzu · applications', found);
  const invitations = new Map(found.map((one) => [one.id, { ...one.data(), id: one.id } as Application]));
  return [...invitations.values()].sort((one, other) => sentAt(other) - sentAt(one));
}
