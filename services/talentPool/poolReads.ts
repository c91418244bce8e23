import { collection, getDocs, limit, query, where } from 'firebase/firestore';
import type { Application } from '@/services/applications/application';
import { db } from '@/services/backend/db';
import type { SeafarerNote } from '@/services/crew/seafarerNote';
import type { JobPost } from '@/services/jobs/jobPost';
import { meterQuery } from '@/services/meters/readMeter';

/** Reads once, in the order of the ids. */
async function readSome<Document>(
  name: string,
  most: number,
  fields: Readonly<Record<string, string>>,
): Promise<Document[]> {
  const filters = Object.entries(fields).map(([field, value]) => where(field, '==', value));
  const { docs } = await getDocs(query(collection(db, name), ...filters, limit(most)));
  meterQuery(`Aday havuzu · ${name}`, docs);
  return docs.map((stored) => ({ ...stored.data(), id: stored.id }) as Document);
}

/** Applications that the company itself began. */
export const readPoolInvitations = (companyUid: string) =>
  readSome<Application>('applications', 25, { companyUid, source: 'pool_invite' });

export const readActivePosts = (companyUid: string) =>
  readSome<JobPost>('jobs', 50, { companyUid, status: 'active' });

/** Those of all companies. */
export const readNotesOn = (seafarerUid: string) =>
  readSome<SeafarerNote>('seafarerNotes', 20, { seafarerUid });
