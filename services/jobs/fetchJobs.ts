import {
  collection,
  doc,
  getDoc,
  getDocs,
  getDocsFromCache,
  type QueryDocumentSnapshot,
} from 'firebase/firestore';
import { checkConnection, isConnected } from '@/services/backend/connection';
import { db } from '@/services/backend/db';
import { fetchDocsByIds } from '@/services/backend/inQueries';
import { loadCompanyLogos, loadVesselPhotos } from '@/services/caches/loadPictures';
import { setCachedLogo } from '@/services/caches/logoCache';
import type { ActiveCompany } from './activeCompanies';
import { executeEnterpriseJobsSearch } from './executeEnterpriseJobsSearch';
import type { JobPost } from './jobPost';
import { buildJobsQuery, type JobsQueryFilter } from './jobsQuery';

export const PAGE_SIZE = 15;

export type Cursor = QueryDocumentSnapshot | null;
export type JobsPage = {
  jobs: JobPost[];
  cursor: Cursor;
  hasMore: boolean;
  /** The backend did not answer; this is what the device remembers. */
  isRemembered: boolean;
};

export async function fetchJobsPage(filter: JobsQueryFilter, after: Cursor): Promise<JobsPage> {
  const query = buildJobsQuery(db, filter, PAGE_SIZE, after);
  const { docs, metadata } = await (isConnected() ? getDocs(query) : getDocsFromCache(query));
  const isRemembered = metadata.fromCache;
  if (isRemembered && isConnected()) void checkConnection();
  // A device that remembers nothing does not know that there is nothing.
  if (isRemembered && docs.length === 0) throw new Error('network unavailable');
  return {
    isRemembered,
    jobs: docs.map((job) => ({ ...job.data(), id: job.id })),
    cursor: docs.at(-1) ?? null,
    hasMore: docs.length === PAGE_SIZE,
  };
}

/** All that a search finds: there are no further pages. */
export async function searchJobs(text: string, limit: number): Promise<JobsPage> {
  const jobs = (await executeEnterpriseJobsSearch(db, text, limit)) ?? [];
  return { jobs, cursor: null, hasMore: false, isRemembered: false };
}

/** Closed posts come too; deleted ones do not. */
export async function fetchJobsByIds(ids: readonly string[]): Promise<JobPost[]> {
  const found = await fetchDocsByIds('jobs', ids);
  return [...found].map(([id, job]) => ({ ...job, id }));
}

/** Puts the logos and photos that these posts lack into the caches. Never fails. */
export async function loadPicturesOf(jobs: readonly JobPost[]) {
  const companies = new Map(jobs.toReversed().map((job) => [job.companyUid, job.companyLogo]));
  const withoutLogo = [...companies].flatMap(([uid, logo]) => (uid && !logo ? [uid] : []));
  const withoutPhoto = jobs.flatMap(({ vesselId, vesselPhotoUrl, shipPhotoUrl, photoUrl }) =>
    vesselId && !vesselPhotoUrl && !shipPhotoUrl && !photoUrl ? [vesselId] : [],
  );
  await Promise.all([loadCompanyLogos(withoutLogo), loadVesselPhotos(withoutPhoto)]);
}

/** The companies that have published posts, kept by the backend. */
export async function fetchActiveCompanies(): Promise<ActiveCompany[]> {
  const listed: unknown = (await getDoc(doc(collection(db, 'metadata'), 'active_companies'))).get(
    'companies',
  );
  if (!Array.isArray(listed)) return [];
  const companies = listed.map(({ uid, name, logo }: Partial<ActiveCompany>) => ({
    uid: uid ?? '',
    name: name || 'Şirket',
    logo: logo || undefined,
  }));
  for (const { uid, logo } of companies) if (logo) setCachedLogo(uid, logo);
  return companies.sort((a, b) => a.name.localeCompare(b.name, 'tr'));
}
