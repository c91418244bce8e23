import { readOpenDocument } from '@/services/backend/readOpenDocument';
import { fetchCompany } from '@/services/company/fetchCompany';
import type { Ship } from '@/services/ships/ship';
import type { JobPost } from './jobPost';
import { rememberPosts } from './knownPosts';
import { isWebAddress } from './withPictures';

export async function readJob(id: string): Promise<JobPost | null> {
  const job = await readOpenDocument(`jobs/${id}`);
  if (job) rememberPosts([job]);
  return job;
}

/** What the post itself doesn't tell of its company. */
export async function readCompany({ logo, companyUid }: JobPost) {
  if (isWebAddress(logo)) return { logo };
  if (!companyUid) return {};
  const company = await fetchCompany(companyUid);
  return { logo: [company?.logo].find(isWebAddress), companyText: company?.description };
}

export const readShip = async (id: string): Promise<Ship | undefined> =>
  (await readOpenDocument(`ships/${id}`)) ?? undefined;
