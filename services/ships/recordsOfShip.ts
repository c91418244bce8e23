import { collection, doc, getDocFromServer, getDocsFromServer, query, where } from 'firebase/firestore';
import { db } from '@/services/backend/db';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';
import type { Ship } from './ship';

export const shipAt = (id: string) => doc(db, 'ships', id);

/**
 * What belongs to a stored ship: its crew, its posts, its tournaments, and the applications of those whom it has called on
 * board. All but posts with an id know their ship by its name: they belong to nobody while another ship of the company has
 * the same one. Read from the server: what the device remembers may be a part only.
 */
export async function recordsOfShip(companyUid: string, id: string) {
  const name: Ship['name'] = (await getDocFromServer(shipAt(id))).get('name');
  const having = async (
    list: 'ships' | 'crew' | 'jobs' | 'applications' | 'tournaments',
    field: string,
    value: string | undefined,
  ) => {
    if (!value) return []; // people on leave and posts without a ship have an empty name
    const { docs } = await getDocsFromServer(
      query(collection(db, list), where('companyUid', '==', companyUid), where(field, '==', value)),
    );
    meterQuery('Gemiye bağlı kayıtlar', docs);
    return docs;
  };
  const [namesakes, crew, called, tournaments, posts, postsByName] = await Promise.all([
    having('ships', 'name', name),
    having('crew', 'vessel', name),
    having('applications', 'opShip', name),
    having('tournaments', 'vessel', name),
    having('jobs', 'vesselId', id),
    having('jobs', 'vesselName', name),
  ]);
  const hasNamesake = namesakes.some((ship) => ship.id !== id);
  const postsWithoutId = postsByName.filter((post) => !(post.data() as JobPost).vesselId);
  return hasNamesake
    ? { hasNamesake, crew: [], called: [], tournaments: [], posts }
    : { hasNamesake, crew, called, tournaments, posts: [...posts, ...postsWithoutId] };
}
